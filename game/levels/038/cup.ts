import { backOut, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { settle } from '../../gameform/items/feedback';
import { rise } from '../../gameform/level/changes';
import { level38PutItem } from './item';
import { SinkingCream } from './sinking-cream';

/** The cup to take away. Once the drink is shaken it can be put elsewhere, but only once. */
export class Cup extends level38PutItem {
  private wasMoved = false;

  protected override get isFree(): boolean {
    const { map } = this;
    return !this.wasMoved && ['茶杯2', '奶油', '碧根果'].some((step) => map.isTurnOf(step));
  }

  get mouth(): Node {
    return this.mTriggerNode;
  }
  get bottom(): Node {
    return this.node.need('bottom');
  }
  /** The tip of the cream. */
  get top(): Node {
    return this.node.need('奶油成品');
  }

  override onHoming(): void {
    Lite.audio?.playAudio('物品吸附音效');
    this.wasMoved = true;
    // Whatever it is put on can still be taken.
    this.initZindex = -1;
    this.stay();
    super.onHoming();
  }

  fill(seconds: number): void {
    rise(this.node.need('杯子奶茶'), seconds);
  }

  /** Cream on top. It is heavier than the tea. */
  crown(seconds: number): void {
    const { top } = this;
    Object.assign(top, { active: true, scale: 0.2 });
    top.run(to(seconds, { scale: 1 }, backOut));
    this.node.need('veils').getComponent(SinkingCream)!.sink();
  }

  addPecan(from: Node): void {
    const pecan = this.top.need('naiyouAndBi');
    pecan.active = true;
    settle(pecan, from.worldPosition);
  }
}
