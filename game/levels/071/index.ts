import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { level71 } from './scene';

const seeds = particleEffect('guazi', {
  shows: 'seed',
  rate: 40,
  life: [0.3, 0.5],
  speed: [120, 260],
  angle: -90,
  spread: 16,
  gravity: 300,
  area: [50, 10],
  size: [0.7, 1.1],
  spin: [-300, 300],
  opacity: [1, 1, 0],
});

export default {
  entities: [level71, seeds],
  sounds: pick('存钱', '挤大黑头', '磨砂纸', '倒瓜子 as 倒沙子', '刮瓜子', '铅笔涂', '涂抹保湿霜'),
} satisfies BundleContent;
