import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { level35 } from './scene';

export default {
  entities: [level35, shower('level35Jet', { from: [0, 0], to: [-176, -128] }, { strength: 2, width: 24 })],
  sounds: pick('水枪冲洗', '清洁剂', '抽水泵', '注水'),
} satisfies BundleContent;
