import { call, Component, Sprite, to, wait, type SpriteFrame } from '../../../engine';
import { platform } from '../../../host/platform';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';

const SWINGS = [30, -30, 30, -30];

/** Counts down the seconds of one question on its node. */
export class Countdown extends Component {
  /** From the last second to the first. */
  pictures: SpriteFrame[] = [];
  private left = 0;
  /** The hint is open. */
  private isPaused = false;
  private over = (): void => {};

  override onEnable(): void {
    events.on(FrameworkEvent.GAME_TO_PAUSE, this, () => (this.isPaused = true));
    events.on(FrameworkEvent.GAME_TO_START, this, () => (this.isPaused = false));
  }

  override onDisable(): void {
    events.offAll(this);
  }

  /** After `delay` seconds; `over` runs when none is left. */
  begin(delay: number, over: () => void): void {
    this.end();
    this.left = this.pictures.length;
    this.over = over;
    this.schedule(this.step, 1, Infinity, delay);
  }

  end(): void {
    this.unschedule(this.step);
    this.node.stopActions();
    this.node.scale = 0;
  }

  private readonly step = (): void => {
    if (this.isPaused || platform.isVideoPlaying) return;
    this.left -= 1;
    if (this.left >= 0) this.show(this.pictures[this.left]!);
    else {
      this.end();
      this.over();
    }
  };

  private show(picture: SpriteFrame): void {
    const { node } = this;
    node.getComponent(Sprite)!.frame = picture;
    node.stopActions();
    node.run(
      call(() => (node.angle = 0)),
      to(0.1, { scale: 1.2 }),
      ...SWINGS.map((angle, index) => to(index === 0 ? 0.05 : 0.1, { angle })),
      to(0.05, { angle: 0 }),
      to(0.1, { scale: 1 }),
      wait(0.2),
      to(0.1, { scale: 0 }),
    );
  }
}
