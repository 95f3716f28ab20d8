import { lies } from '../../../art/face/places';
import { screen } from '../../../engine';
import { Lite } from '../../core/lite';

interface Place {
  x: number;
  y: number;
  scale: number;
}

const { at, size } = lies('body');
/** From the middle of a face to where its picture ends, less the seam. */
const LENGTH = size[1] / 2 - at[1] - 12;

/** Shoulders run out of the screen: where that is high, somebody who is seen from afar stands lower. */
export const onStage = ({ x, y, scale }: Place): Place => ({
  x,
  y: Math.min(y, LENGTH * scale - screen.height / 2 / Lite.myGame.view_scale),
  scale,
});
