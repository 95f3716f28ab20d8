import { bilingual } from '../../core/windows/parts';
import { resultTexts } from '../../gameform/challenge/texts';

export const texts = {
  ...resultTexts,
  ...bilingual(
    { 'sharp-eyes': { en: 'Sharp eyes!', ft: '好眼力！' } },
    { size: 40, color: '#ffffff', rim: { color: '#b8483f', width: 3 }, maxWidth: 320 },
  ),
  ...bilingual({ 'find-it': { en: 'Which one is different?', ft: '找不同' } }, { size: 46, color: '#8a6cc4', maxWidth: 480 }),
  ...bilingual(
    {
      'tap-it': { en: 'Tap the odd colour out', ft: '點出顏色不一樣的方塊' },
      'better-than': { en: 'Sharper than ', ft: '超過了 ' },
      'of-people': { en: '% of humans', ft: '% 的人類' },
    },
    { size: 34, color: '#7a4a2a', maxWidth: 500 },
  ),
};
