import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { snips } from '../../gameform/care/snips';
import { level117 } from './scene';

export default {
  entities: [level117, snips('level117Bub')],
  sounds: pick('刮胡 as 刮', '梳子', '粉扑', '戴美瞳', '哭', '打板', '古装配乐'),
} satisfies BundleContent;
