import { call, easeIn, sineOut, to, wait, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Step } from '../../gameform/course/step';
import { gleamOver, land } from '../../gameform/items/feedback';
import { WorkTool } from '../../gameform/tools/work-tool';

/** How far above the powder it is let go, and where it goes when that is smooth. */
const ABOVE = { before: 40, after: 150 };
const SECONDS = { aims: 0.2, falls: 0.12, presses: 0.4, lifts: 0.5, shows: 0.4 };

/** Let go over loose powder it comes down on it, stays for a moment, and lifts: the powder is smooth, with a paw in it. */
export class levelItem58zhang extends WorkTool {
  private isPressing = false;

  /** On its tray it is smaller than the pans. */
  override onTouchStart(event: TouchEvent): void {
    if (this.isPressing) return;
    super.onTouchStart(event);
    if (this.isHeld) this.node.scale = 1;
  }

  /** Its light comes back with it, when it is small again. */
  protected override get isNext(): boolean {
    return !this.isPressing && super.isNext;
  }

  /** On its way it does nothing. */
  protected override work(): void {
    this.workedAt = this.workPoint;
  }

  override onHoming(): void {
    const [step] = this.due;
    const pans = step ? this.unfinished(step) : [];
    const pan = pans.find((one) => this.meets(one, [0, 0.5])) ?? pans.find((one) => one.holds(this.finger));
    if (step && pan && !this.erred) this.press(step, pan);
    else super.onHoming();
  }

  private press(step: Step, pan: Node): void {
    const { node, tip } = this;
    const { x, y } = node.parent!.toLocal(pan.worldPosition);
    const down = y - tip.y;
    this.isPressing = true;
    this.rest();
    node.scale = 1;
    node.position = { x: x - tip.x, y: down + ABOVE.before };
    const end = (): void => {
      this.isPressing = false;
      this.map.progress.finish(step, pan);
      land(node, () => super.onHoming());
    };
    node.run(
      wait(SECONDS.aims),
      to(SECONDS.falls, { y: down }, easeIn(2)),
      call(() => smooth(pan)),
      wait(SECONDS.presses),
      to(SECONDS.lifts, { y: down + ABOVE.after }, sineOut),
      call(() => gleam(pan)),
      wait(SECONDS.shows),
      call(end),
    );
  }
}

function gleam(pan: Node): void {
  gleamOver(pan.need('pressed'));
  Lite.entity.showEntity('particle', pan, {});
}

function smooth(pan: Node): void {
  Lite.audio?.playAudio('印章');
  pan.need('powder').active = false;
  pan.need('pressed').active = true;
  pan.need('dust').active = true;
  pan.run(to(0.06, { scaleY: 0.95 }), to(0.2, { scaleY: 1 }, sineOut));
}
