import { allLanguages, type Language } from '../../core/language/languages';
import { bilingual } from '../../core/windows/parts';

const BROWN = '#7a4a2a';
const TEAL = '#23808c';
const onTeal = { size: 34, color: '#ffffff', rim: { color: TEAL, width: 3 } };
const onBadge = { size: 24, color: '#ffffff', rim: { color: TEAL, width: 5 } };

/** The same in every language: whoever needs them may not read the one that runs. */
const languages: Record<Language, string> = { en: 'English', ft: '繁體中文' };
const marks: Record<Language, string> = { en: 'EN', ft: '繁' };

/** Each under its language's name, whatever language runs. */
const everywhere = (name: string, texts: Record<Language, string>): Record<string, Record<Language, string>> =>
  Object.fromEntries(allLanguages.map((one) => [`${name}-${one}`, { en: texts[one], ft: texts[one] }]));

/** What home says. */
export const homeTexts = {
  ...bilingual(
    { play: { en: 'Play', ft: '開始玩' } },
    { size: 48, color: ['#ffffff', '#fff1dc'], rim: { color: '#c2463f', width: 3 }, maxWidth: 220 },
  ),
  ...bilingual(
    { 'group-name-1': { en: 'Classics', ft: '經典關卡' }, 'group-name-2': { en: 'New levels', ft: '全新關卡' } },
    { size: 28, color: BROWN, maxWidth: 140 },
  ),
  ...bilingual(
    {
      'ui/catDialog1': { en: "Let's tidy up!", ft: '一起整理吧！' },
      'ui/catDialog2': { en: 'Meow!\nPlay with me!', ft: '喵～陪我玩！' },
      'ui/catDialog3': { en: 'So much\ndust here…', ft: '這裡好多灰塵…' },
      'ui/catDialog4': { en: "You've got\nmagic paws!", ft: '你的手好巧喔！' },
    },
    { size: 34, color: BROWN, maxWidth: 290 },
  ),
  ...bilingual(everywhere('language', languages), onTeal),
  ...bilingual(everywhere('language-mark', marks), onBadge),
};
