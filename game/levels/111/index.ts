import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { level111 } from './scene';

const bubbles = particleEffect('level111Bubbles', {
  shows: 'bubble',
  rate: 9,
  life: [2, 3],
  speed: [60, 110],
  angle: 90,
  spread: 8,
  area: [640, 10],
  size: [0.3, 1],
  opacity: [0, 1, 1, 0],
});

const splash = particleEffect('level111Splash', {
  shows: 'drop',
  burst: 24,
  duration: 0.05,
  life: [0.4, 0.7],
  speed: [160, 420],
  angle: 90,
  spread: 50,
  gravity: 1100,
  size: [0.6, 1.4],
  opacity: [1, 1, 0],
});

export default {
  entities: [level111, bubbles, splash],
  sounds: pick('清洁剂', '捕鱼', '擦玻璃', '抽水泵', '放水', '小刷子'),
} satisfies BundleContent;
