import { sineOut, to, toAndFro, type Node } from '../../../engine';
import { loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import type { levelMap127 } from './map';

const SECONDS = { flares: 0.8, glows: 3 };

/** It flares up, and the nets may come: the coals begin to glow meanwhile. */
export function kindle(coals: Node, _: Node, { fire, embers }: levelMap127): number {
  Lite.audio?.playAudio('喷火枪');
  loop(coals, '燃烧');
  Object.assign(fire, { active: true, scale: 0.2 });
  fire.run(to(SECONDS.flares, { scale: 1 }, sineOut));
  Object.assign(embers, { active: true, opacity: 0 });
  embers.run(to(SECONDS.glows, { opacity: 255 }), toAndFro(0.7, { opacity: 205 }, { opacity: 255 }));
  return SECONDS.flares;
}
