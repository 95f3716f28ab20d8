import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level97 } from './scene';
import { letters, texts } from './texts';

export default {
  entities: [level97],
  sounds: pick('选中音效', '成功', '小提琴', '貓頭鷹', '腳踏車', '機器人', '聖誕樹'),
  texts,
  letters,
} satisfies BundleContent;
