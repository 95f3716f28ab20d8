import type { BundleContent, TextPicture } from '../../../engine';

const name = { en: 'Tidy Up', ft: '一起整理' };
const style = {
  color: ['#ff9a7c', '#ee5d52'],
  rim: { color: '#fffaf0', width: 9 },
  shadow: 'rgba(122, 59, 30, 0.4)',
} satisfies Partial<TextPicture>;

/** The first bundle: what the loading screen shows, before anything else comes over the line. */
export default {
  texts: {
    'texture/game-name': { ...style, text: name.en, size: 128 },
    'texture_ft/game-name': { ...style, text: name.ft, size: 104 },
  },
} satisfies BundleContent;
