import { pick } from '../../../art/sounds';
import type { BundleContent, Emission } from '../../../engine';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { box, level96 } from './scene';
import { texts } from './texts';
import { windows } from './windows';

/** Where a tile has just been. */
const glints: Emission = {
  shows: ['sparkle', 'confetti-star'],
  burst: 7,
  rate: 0,
  duration: 0.1,
  life: [0.3, 0.55],
  speed: [90, 230],
  spread: 180,
  drag: 0.85,
  size: [0.35, 0.8],
  scale: [1, 0.7, 0],
  tint: [0xffffff, 0xffe27a],
};

export default {
  entities: [level96, box, particleEffect('Glow_914', glints), ...windows],
  sounds: pick('欢快bgm', '安键', '戴美瞳'),
  texts,
} satisfies BundleContent;
