import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { levelMap13 } from '../../gameform/quiz/map';
import { quizSounds } from '../../gameform/quiz/sounds';
import { quizTexts } from '../../gameform/quiz/texts';
import { view_main } from '../../gameform/quiz/view-main';
import { level13 } from './scene';

export default {
  entities: [level13],
  scripts: { levelMap13, view_main },
  sounds: pick(...quizSounds),
  texts: quizTexts,
} satisfies BundleContent;
