import { Component, Sprite, type Node, type SpriteFrame } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lids } from './lids';

const GLAD_SECONDS = 1.4;
const STARTLED_SECONDS = 0.8;
const BLINK_EVERY = 4.5;

/** A face that is cared for: it shows how that feels. */
export class Face extends Component {
  lids!: Lids;
  mouth!: Node;
  calm: SpriteFrame | null = null;
  glad: SpriteFrame | null = null;
  startled: SpriteFrame | null = null;
  /** When all is done. */
  delighted: SpriteFrame | null = null;

  override onEnable(): void {
    events.on(FrameworkEvent.SHOW_CAT_EMO, this, (isHappy) =>
      this.look(isHappy ? this.glad : this.startled, isHappy ? GLAD_SECONDS : STARTLED_SECONDS),
    );
    this.schedule(this.blink, BLINK_EVERY);
  }

  override onDisable(): void {
    events.offAll(this);
  }

  /** With closed eyes, and a smile. */
  enjoy(seconds: number): void {
    this.unschedule(this.blink);
    this.lids.close();
    this.look(this.glad, seconds);
    this.scheduleOnce(() => this.openEyes(), seconds);
  }

  /** Until it smiles, or has to open them. */
  closeEyes(): void {
    this.unschedule(this.blink);
    this.lids.close();
  }

  openEyes(): void {
    this.lids.blink();
    this.schedule(this.blink, BLINK_EVERY);
  }

  /** From now on. */
  smile(): void {
    this.unscheduleAll();
    events.offAll(this);
    this.wear(this.delighted);
  }

  private look(mouth: SpriteFrame | null, seconds: number): void {
    this.wear(mouth);
    this.scheduleOnce(this.relax, seconds);
  }

  private wear(mouth: SpriteFrame | null): void {
    this.mouth.getComponent(Sprite)!.frame = mouth;
  }

  private readonly blink = (): void => this.lids.blink();
  private readonly relax = (): void => this.wear(this.calm);
}
