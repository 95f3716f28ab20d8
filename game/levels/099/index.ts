import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { warmAir } from '../../gameform/tools/jets';
import { level99 } from './scene';

export default {
  entities: [level99, warmAir('level99Air', { from: [70, 0], to: [0, 0] })],
  sounds: pick('盒子打开', '盒子关上', '小刷子', '抠', '挤水'),
} satisfies BundleContent;
