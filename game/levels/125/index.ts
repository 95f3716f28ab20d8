import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { dust, warmAir } from '../../gameform/tools/jets';
import { level125 } from './scene';

export default {
  entities: [level125, dust('level125Saohui'), warmAir('level125Air', { from: [40, -40], to: [0, 0] })],
  sounds: pick('节奏', '低电量', '碰撞', '充电', '抠', '小刷子', '气', '清洁剂'),
} satisfies BundleContent;
