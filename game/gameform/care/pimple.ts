import type { levelMap } from '../level/level-map';
import type { Step } from '../course/step';
import { calmDown, open, soakIn } from './skin';

interface Care {
  needle: string;
  extractor: string;
  swab: string;
  /** The layers: what is red around it, and the cream on it. */
  swelling: string;
  dab: string;
  /** Of the layers, in their own units. */
  brush?: number;
}

/** A pimple is opened, pressed out and creamed. */
export const healPimple = <Map extends levelMap>({ needle, extractor, swab, swelling, dab, brush }: Care): Step<Map>[] => [
  { tool: needle, touches: '痘痘', share: 0.25, does: open },
  { tool: extractor, wipes: swelling, cells: 45, brush, ends: calmDown, guards: '痘痘' },
  { tool: swab, paints: dab, cells: 85, brush, ends: soakIn('痘痘') },
];
