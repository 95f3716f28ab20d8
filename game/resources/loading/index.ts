import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';

/** The first bundle: what the loading screen shows, before anything else comes over the line. */
export default {
  texts: bilingual(
    { 'game-name': { en: 'Tidy Up', ft: '一起整理' } },
    { size: 78, color: ['#ffffff', '#fff1dc'], rim: { color: '#c2463f', width: 5 }, maxWidth: 330 },
  ),
} satisfies BundleContent;
