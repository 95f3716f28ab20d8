import type { Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { shape, stroke } from '../../../../art/shapes';
import { paint } from '../../../../art/style';
import { turned } from '../../storage/turned';

/** The air beside the running shaver. */
const buzz = paint(26, 60, stroke('M22 10Q12 30 22 50M10 4Q-4 30 10 56', 4, '#3fb3b5', 'opacity=".85"'));

/** A lock of hair on its way to the floor. */
const tuft = paint(44, 40, shape('M4 10C12 0 30 2 40 14C34 12 30 14 28 18C34 20 38 26 38 36C30 24 10 30 4 10Z', '#f6d3a0') + stroke('M10 12C20 8 28 12 34 30', 2.5, '#dfa263', 'opacity=".7"'));

/** Its head to the lower left, as the running one in ../shaver.ts. */
export const shaverPictures: Pictures = { shaver: turned(art('shaver', 0.76), -90, 147, 147), buzz, tuft };
