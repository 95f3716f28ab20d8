import { node, picture } from '../../../engine';
import { words } from '../../core/windows/parts';
import { quizFigures } from '../../gameform/quiz/figures';
import { quizLevel } from '../../gameform/quiz/prefabs';

/** The same sums once more, but somebody changes their signs. */
export const level17 = quizLevel({
  id: 17,
  rules: { extraSeconds: 60, changesSigns: true, score: 'points' },
  notes: [node('tippss', { at: [0, -130] }, [picture('note'), words('paper-b', { at: [0, 34] }), words('signs-change', { at: [0, -34] })])],
  figures: quizFigures('points-each', 'points'),
});
