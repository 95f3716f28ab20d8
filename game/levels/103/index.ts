import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { level103 } from './scene';

/** Crumbs that a puff of air takes along. */
const crumbs = particleEffect('suixie', {
  shows: 'crumb',
  burst: 14,
  life: [0.4, 0.8],
  speed: [160, 420],
  spread: 180,
  drag: 0.7,
  gravity: 300,
  size: [0.5, 1.1],
  spin: [-300, 300],
  opacity: [1, 1, 0],
});

export default {
  entities: [level103, crumbs],
  sounds: pick('鸡毛掸子', '小刷子', '抹布', '刮刀', '拆键', '安键', '气', '戴美瞳'),
} satisfies BundleContent;
