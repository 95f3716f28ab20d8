import type { Node } from '../../../engine';
import type { levelMap } from '../level/level-map';
import { isHeldOver, Pouring, touchesWith, type Pour } from './pouring';
import { PouringItem } from './pouring-item';
import { streamIn } from './stream';

/** A bottle, a carton, a shaker in a level that takes orders: it is tilted over what it fills, and a stream runs out of its mouth "trigger". */
export abstract class BottleItem<Level extends levelMap = levelMap> extends PouringItem<Level> {
  private pouring: Pouring | null = null;

  protected isAt(place: Node): boolean {
    return touchesWith(this.mTriggerNode, this.node.need('look'), place);
  }

  protected isOver(place: Node): boolean {
    return isHeldOver(this.mTriggerNode, this.node.need('look'), place);
  }

  protected pour(pour: Pour): void {
    this.isPouring = true;
    this.pouring ??= new Pouring(this, this.mTriggerNode, streamIn(this.levelMap!.view));
    this.pouring.begin(pour, (seconds) => this.flows(seconds), this.end);
  }

  /** It comes out now, for so many seconds. */
  protected flows(_seconds: number): void {}

  protected override stopFlow(): void {
    this.pouring?.stop();
  }
}
