import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { levelMap13 } from '../../gameform/quiz/map';
import { quizSounds } from '../../gameform/quiz/sounds';
import { quizTexts } from '../../gameform/quiz/texts';
import { view_main } from '../../gameform/quiz/view-main';
import { level17 } from './scene';

export default {
  entities: [level17],
  scripts: { levelMap17: levelMap13, view_main16: view_main },
  sounds: pick(...quizSounds),
  texts: quizTexts,
} satisfies BundleContent;
