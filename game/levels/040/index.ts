import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { level40 } from './scene';

const endStyle = { size: 54, color: '#ffffff', rim: { color: '#b8483f', width: 4 }, maxWidth: 400 };

export default {
  entities: [level40],
  texts: bilingual({ 'off-we-go': { en: 'Off we go!', ft: '出發囉！' } }, endStyle),
  sounds: pick('拉链', '盒子打开', '盒子关上'),
} satisfies BundleContent;
