import { node, picture } from '../../../engine';
import { words } from '../../core/windows/parts';
import { quizFigures } from '../../gameform/quiz/figures';
import { quizLevel } from '../../gameform/quiz/prefabs';

/** Holidays, and the sums are not done yet. */
export const level13 = quizLevel({
  id: 13,
  rules: { extraSeconds: 30, changesSigns: false, score: 'time' },
  notes: [
    node('tipword', { at: [0, -130] }, [picture('note'), words('homework', { at: [0, 34] }), words('write-answers', { at: [0, -34] })]),
  ],
  figures: quizFigures('seconds-each', 'seconds'),
});
