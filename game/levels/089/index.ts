import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { level89 } from './scene';

/** Of meat, under the knife. */
const shreds = particleEffect('xiarou', {
  shows: 'shred',
  rate: 26,
  life: [0.35, 0.6],
  speed: [60, 170],
  angle: -90,
  spread: 60,
  gravity: 700,
  area: [50, 10],
  size: [0.7, 1.2],
  spin: [-300, 300],
  opacity: [1, 1, 0],
});

export default {
  entities: [level89, shreds],
  sounds: pick('锤螃蟹', '剪刀', '咀嚼', '镊子夹', '扎针1', '涂抹保湿霜'),
} satisfies BundleContent;
