import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { snips } from '../../gameform/care/snips';
import { level132 } from './scene';
import { texts } from './texts';

export default {
  entities: [level132, snips('level132Chalk')],
  texts,
  sounds: pick('戴美瞳', '咔嚓', '涂抹保湿霜', '两人的歌'),
} satisfies BundleContent;
