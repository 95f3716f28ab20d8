import type { BundleContent } from '../../../engine';
import { quizSounds } from '../../gameform/quiz/sounds';
import { quizTexts } from '../../gameform/quiz/texts';
import { level13 } from './scene';

export default {
  entities: [level13],
  sounds: quizSounds,
  texts: quizTexts,
} satisfies BundleContent;
