import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level78 } from './scene';

export default {
  entities: [level78],
  sounds: pick(
    '铲', '倒溶液', '叮', '关门', '挤清理液', '加热器', '开关', '开门', '毛巾擦', '镊子夹', '时钟', '小刷子', '戴美瞳', '刮黑头', '挤大黑头',
  ), // prettier-ignore
} satisfies BundleContent;
