import type { BundleContent, TextPicture } from '../../../engine';
import { allLanguages, languages, type Language } from '../../core/language/languages';

const name: Record<Language, string> = { en: 'Tidy Up', ft: '一起整理' };
const sizes: Record<Language, number> = { en: 128, ft: 104 };
const style = {
  color: ['#ff9a7c', '#ee5d52'],
  rim: { color: '#fffaf0', width: 9 },
  shadow: 'rgba(122, 59, 30, 0.4)',
} satisfies Partial<TextPicture>;

/** The first bundle: what the loading screen shows, before anything else comes over the line. */
export default {
  texts: Object.fromEntries(
    allLanguages.map((language) => [`${languages[language].folder}/game-name`, { ...style, text: name[language], size: sizes[language] }]),
  ),
} satisfies BundleContent;
