import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { level93 } from './scene';

/** What the scraper takes off falls past the chin. */
const stubble = particleEffect('huzi', {
  shows: 'stubble',
  rate: 34,
  life: [0.5, 0.8],
  speed: [60, 170],
  angle: 90,
  spread: 60,
  gravity: 900,
  area: [60, 20],
  size: [0.7, 1.2],
  spin: [-400, 400],
  opacity: [1, 1, 0],
});

export default {
  entities: [level93, stubble],
  sounds: pick('刮刀', '嘶皮', '刮黑头', '涂抹保湿霜', '毛巾擦', '挤大黑头'),
} satisfies BundleContent;
