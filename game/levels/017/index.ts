import type { BundleContent } from '../../../engine';
import { quizSounds } from '../../gameform/quiz/sounds';
import { quizTexts } from '../../gameform/quiz/texts';
import { level17 } from './scene';

export default {
  entities: [level17],
  sounds: quizSounds,
  texts: quizTexts,
} satisfies BundleContent;
