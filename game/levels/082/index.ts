import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { dust } from '../../gameform/tools/jets';
import { level82 } from './scene';

export default {
  entities: [level82, dust('level82Hui')],
  sounds: pick('苍蝇拍子', '鸡毛掸子', '老鼠叫', '涂抹保湿霜', '戴美瞳', '开关'),
} satisfies BundleContent;
