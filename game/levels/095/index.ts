import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { bubbles } from '../../gameform/tools/level-bub';
import { level95 } from './scene';

const style = { size: 50, color: '#ffffff', rim: { color: '#b8483f', width: 4 }, maxWidth: 380 };

export default {
  entities: [level95, bubbles('level95Bub', 0xffffff)],
  texts: bilingual({ 'as-new': { en: 'Like new!', ft: '跟新的一樣！' } }, style),
  sounds: pick('磨砂纸'),
} satisfies BundleContent;
