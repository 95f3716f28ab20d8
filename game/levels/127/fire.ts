import { sineOut, to, type Node } from '../../../engine';
import { loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { reveal } from '../../gameform/level/moves';
import type { levelMap127 } from './map';

const SECONDS = 3;

/** It flares up, and then the coals begin to glow. */
export function kindle(coals: Node, _: Node, { fire, embers }: levelMap127): number {
  Lite.audio?.playAudio('喷火枪');
  loop(coals, '燃烧');
  Object.assign(fire, { active: true, scale: 0.2 });
  fire.run(to(0.8, { scale: 1 }, sineOut));
  reveal(embers, SECONDS);
  return SECONDS;
}
