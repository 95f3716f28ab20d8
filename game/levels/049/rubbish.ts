import { backIn, call, to, type Node } from '../../../engine';
import { hop } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { level49Item1, RUBBISH_STEP } from './bin';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** A piece of rubbish is in the bin. */
    PROGRESSS_SHUA_49: ItemCount;
  }
}

/** The opening of the bin, from its middle. */
const MOUTH = 60;
const CALL = { every: 2, height: 12 };

/** Goes into the bin, once that stands in its place. */
export class level49PutItem extends levelPutItem {
  override goesHome = true;
  /** What shows that something else comes first. */
  tooEarly?: () => void;

  override start(): void {
    this.schedule(this.callOut, CALL.every, Infinity, (CALL.every * this.node.siblingIndex) / this.node.parent!.children.length);
  }

  override onHoming(): void {
    if (this.levelMap!.currentStep === RUBBISH_STEP) {
      super.onHoming();
      return;
    }
    events.send('GAME_END', {});
    this.tooEarly?.();
    // Where it was let go, the bin or a tool may come to lie on it, and nobody could take it out.
    this.goHome();
  }

  protected override isOn(bin: Node): boolean {
    return bin.getComponent(level49Item1)!.isPlace(this.node);
  }

  /** One bin takes them all. */
  protected override settleIn(bin: Node): void {
    const { node } = this;
    this.isPutOver = true;
    Lite.audio?.playAudio('物品吸附音效');
    node.moveInto(bin);
    node.run(
      to(0.15, { x: 0, y: MOUTH + 40 }),
      to(0.2, { y: MOUTH, scale: 0.3 }, backIn),
      call(() => node.destroy()),
    );
    events.send('PROGRESSS_SHUA_49', { isAdd: true, uuid: this.data!.uuid!, node });
  }

  protected override lean(): void {}

  private readonly callOut = (): void => {
    const bin = this.data?.targetNodeArr?.[0];
    if (bin?.getComponent(level49Item1)!.isUse && !this.isPutOver) hop(this.node, CALL.height);
  };
}
