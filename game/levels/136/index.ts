import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { dust } from '../../gameform/tools/jets';
import { level136 } from './scene';

export default {
  entities: [level136, dust('level136Saohui')],
  sounds: pick('吱吱', '鼠标点击', '安键', '挖', '小刷子', '大刷子', '电动剃须刀', '牙签'),
} satisfies BundleContent;
