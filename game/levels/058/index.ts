import { pick } from '../../../art/sounds';
import type { BundleContent, Emission } from '../../../engine';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { level58 } from './scene';

/** What a brush whirls up. */
const powder: Emission = {
  shows: 'puff',
  rate: 26,
  life: [0.4, 0.8],
  speed: [30, 110],
  spread: 180,
  area: [60, 40],
  size: [0.35, 0.8],
  scale: [0.4, 1.2],
  opacity: [0.7, 0],
  tint: [0xffe3ea, 0xfff0e2],
};

export default {
  entities: [level58, particleEffect('fen', powder)],
  sounds: pick('夹起来', '小刷子', '刮黑头', '挤清理液', '喷雾', '毛巾擦', '打碎器', '倒粉状', '印章', '挤胶水'),
} satisfies BundleContent;
