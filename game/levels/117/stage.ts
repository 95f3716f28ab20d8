import { lies } from '../../../art/face/places';
import { screen } from '../../../engine';
import { Lite } from '../../core/lite';

/** In the middle of the gate, and far enough away to show all that she wears. */
const STAGE = { x: 0, y: 36, scale: 0.66 };

const { at, size } = lies('body');
/** From the middle of a face to where its picture ends, less the seam. */
const LENGTH = size[1] / 2 - at[1] - 12;

/** Shoulders run out of the screen: where that is high, she stands lower. */
export const onStage = (): typeof STAGE => ({
  ...STAGE,
  y: Math.min(STAGE.y, LENGTH * STAGE.scale - screen.height / 2 / Lite.myGame.view_scale),
});
