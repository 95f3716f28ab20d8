import { within } from './fits';
import { levelPutItem } from './level-put-item';

/** A part of something bigger: it has to come close to its place, or to be let go anywhere on the whole (`anywhereOn`). */
export class levelDetectPutItem extends levelPutItem {
  override fits = within(50);
}
