import { bilingual } from '../../core/windows/parts';
import { resultTexts } from '../challenge/texts';

const HEADLINE = { size: 46, color: '#f2675c', maxWidth: 470 };
const LINE = { size: 34, color: '#7a4a2a', maxWidth: 500 };

export const quizTexts = {
  ...resultTexts,
  ...bilingual(
    { 'quiz-done': { en: 'All done!', ft: '寫完了！' } },
    { size: 40, color: '#ffffff', rim: { color: '#b8483f', width: 3 }, maxWidth: 320 },
  ),
  ...bilingual({ 'write-here': { en: 'Write here', ft: '寫在這裡' } }, { size: 56, color: '#a9cbe0', maxWidth: 420 }),
  ...bilingual(
    {
      homework: { en: 'Summer Homework', ft: '暑假作業' },
      'paper-b': { en: 'Tricky Test', ft: '搗蛋考卷' },
    },
    HEADLINE,
  ),
  ...bilingual(
    {
      'write-answers': { en: 'Write 30 answers in a minute!', ft: '一分鐘寫出30個答案！' },
      'signs-change': { en: 'Careful, I may change the signs!', ft: '小心，我會偷改符號！' },
      seconds: { en: 's', ft: '秒' },
      points: { en: 'pts', ft: '分' },
      'seconds-each': { en: '× 5 s =', ft: '× 5 秒 =' },
      'points-each': { en: '× 5 =', ft: '× 5 分 =' },
    },
    LINE,
  ),
};
