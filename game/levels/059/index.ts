import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { level59 } from './scene';

export default {
  entities: [level59],
  texts: bilingual({ 'dinner-time': { en: 'Dinner time!', ft: '開飯囉！' } }, { size: 42, color: '#e2573f', maxWidth: 250 }),
  sounds: pick('持续转动', '大刷子', '电风扇启动', '短路', '风扇开关', '鸡毛掸子', '螺丝刀', '喷雾', '清洁剂', '毛巾擦', '对着风扇喵'),
} satisfies BundleContent;
