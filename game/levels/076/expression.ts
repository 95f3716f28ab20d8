import { Component, random, sineInOut, to, type Node } from '../../../engine';
import { hop } from '../../gameform/items/feedback';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';

const BLINK_SECONDS = 0.2;
const LIPS = ['lips', '润唇ticket', '口红ticket'];

/** The life in a face: it blinks, smiles at what is done, and wears on its eyes what they have been given. */
export class Expression extends Component {
  private isRelaxed = false;
  /** On its lids. */
  private hasColours = false;

  override onEnable(): void {
    events.on(FrameworkEvent.SHOW_CAT_EMO, this, (isHappy) => {
      if (isHappy) this.smile();
      else this.blink();
    });
    this.blinkNow();
  }

  override onDisable(): void {
    events.offAll(this);
  }

  /** Until they are opened. */
  onCloseEys(): void {
    this.isRelaxed = true;
    this.show(false);
  }

  onOpenEys(): void {
    this.isRelaxed = false;
    this.show(true);
  }

  wearColours(): void {
    this.hasColours = true;
  }

  blink(): void {
    if (this.isRelaxed) return;
    this.show(false);
    this.scheduleOnce(this.look, BLINK_SECONDS);
  }

  private smile(): void {
    hop(this.node, 7);
    for (const lips of this.node.children)
      if (LIPS.includes(lips.name))
        lips.run(
          to(0.25, { scaleX: 1.12, scaleY: 1.06 }, sineInOut),
          to(0.7, { scaleX: 1.12 }),
          to(0.3, { scaleX: 1, scaleY: 1 }, sineInOut),
        );
  }

  private show(isOpen: boolean): void {
    const parts = this.node.children;
    const lashes = parts.filter(({ name }) => name === '睫毛');
    for (const part of parts) {
      if (/^(眼珠|无睫毛)/.test(part.name)) part.active = isOpen;
      // An empty place is shown by whoever holds what belongs there, and stays through every blink.
      if (['美瞳', '睫毛'].includes(part.name) && part.lock) part.active = isOpen;
    }
    for (const [index, lid] of parts.filter(({ name }) => name.startsWith('闭眼')).entries()) {
      lid.active = !isOpen;
      lid.child('睫毛')!.active = lashes[index]!.lock === true;
      lid.child('colours')!.active = this.hasColours;
    }
  }

  private readonly look = (): void => this.show(!this.isRelaxed);
  private readonly blinkNow = (): void => {
    this.blink();
    this.scheduleOnce(this.blinkNow, 2 + random() * 4);
  };
}

export const expressionOf = (face: Node): Expression => face.getComponent(Expression)!;
