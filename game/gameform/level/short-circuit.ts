import type { Node, Point } from '../../../engine';
import { Lite } from '../../core/lite';
import type { levelMap } from './level-map';

const SMOKE_AFTER = 0.5;

/** Sparks and then smoke over a machine that got its power too early, at a place of `parent`. They end by themselves. */
export function shortCircuit(map: levelMap, parent: Node, { x, y }: Point): void {
  Lite.audio?.playAudio('短路');
  Lite.entity.showEntity('dianhu', parent, { x, y });
  map.scheduleOnce(() => Lite.entity.showEntity('fx_dianyan', parent, { x, y }), SMOKE_AFTER);
}
