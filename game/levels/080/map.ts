import { backOut, to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Face } from '../../gameform/care/face';
import { Speech } from '../../gameform/care/speech';
import { refuse } from '../../gameform/items/feedback';
import type { WinEnding } from '../../gameform/level/ending';
import { BasketMap } from '../../gameform/storage/basket-map';

/** How far her arm comes up from behind the counter. */
const RAISED = 270;

export class levelMap80 extends BasketMap {
  girlNode!: Node;
  /** Her hand with a glass. */
  toast!: Node;
  milk!: Node;
  bubble!: Node;
  private isTalking = false;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.girlNode.events.on('touchend', this.talk, this);
    // It looks like one of the glasses, but it is the cat's.
    this.milk.events.on('touchstart', () => !this.isSettled && refuse(this.milk));
  }

  protected override get win(): WinEnding {
    return {
      scene: [{ after: 0.5, does: () => this.raiseGlass() }],
      cat: { plays: 'cheers', with: this.milk },
      sparkle: null,
      clips: ['变干净', '收纳成功'],
    };
  }

  private raiseGlass(): void {
    const { toast, girlNode } = this;
    toast.active = true;
    toast.run(to(0.5, { y: toast.y + RAISED }, backOut));
    girlNode.getComponent(Face)!.smile();
  }

  private talk(): void {
    if (this.isTalking || this.isSettled) return;
    this.isTalking = true;
    const speech = this.bubble.getComponent(Speech)!;
    speech.says('my-treat', 3, () => {
      speech.fallSilent();
      this.isTalking = false;
    });
  }
}
