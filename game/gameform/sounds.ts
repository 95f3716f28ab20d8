import { pick } from '../../art/sounds';

/** Played by the game screen itself, or by so many levels that they live here. */
export const sounds = pick(
  'calm as bgm',
  '弹出',
  '喵',
  '钟表',
  '收纳成功',
  '收纳失败',
  '清扫',
  '变干净',
  '拖动音效',
  '物品吸附音效',
  '毛巾擦',
  '喷雾',
  '烘干机',
  '刮黑头',
  '打磨机',
  '清洁刷',
  '高压水枪',
  '短路',
);
