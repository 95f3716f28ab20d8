import { pick } from '../../../art/sounds';
import type { BundleContent, Emission } from '../../../engine';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { shower } from '../../gameform/tools/jets';
import { level68 } from './scene';
import { JET } from './tools';

/** Fluff and crumbs, on their way into the cleaner. */
const sucked: Emission = {
  shows: 'lint',
  rate: 60,
  life: [0.2, 0.35],
  speed: [160, 320],
  angle: 0,
  spread: 24,
  area: [40, 130],
  size: [0.25, 0.7],
  scale: [1, 0.2],
  opacity: [0, 1, 1],
  spin: [-300, 300],
};

export default {
  entities: [
    level68,
    shower('level68Shui', { from: [0, 0], to: [-JET, 0] }, { strength: 2, width: 22 }),
    particleEffect('level68Xi', sucked),
  ],
  sounds: pick('水枪冲洗', '风扇开关'),
} satisfies BundleContent;
