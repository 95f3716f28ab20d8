import { levelPutItem } from './level-put-item';

/** A thing that its place shows for it: once it is let go there it is gone, and the place appears. */
export class levelSwapItem extends levelPutItem {
  override swaps = true;
}
