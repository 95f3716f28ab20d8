import { backOut, call, easeIn, hide, Label, sineInOut, to, toAndFro, wait, type Node } from '../../../engine';
import { platform } from '../../../host/platform';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import type { Step } from '../../gameform/course/step';
import { appear } from '../../gameform/items/appear';
import { hop } from '../../gameform/items/feedback';
import { streamIn, type Stream } from '../../gameform/kitchen/stream';
import type { WinEnding } from '../../gameform/level/ending';
import { course } from './course';
import { Mix, price } from './recipe';
import { tools } from './tools';

const COCOA = '可可粉';
const BROWN = 0xa9705a;
/** What a pour has cost is told when its package no longer hangs there. */
const TOAST = { after: 0.5, up: 116 };
/** The paw is up again, and the bar approved. */
const STAMPED = 1.8;
/** What the cat says after so many seconds, but not in a browser. */
const TIPS = [
  { after: 30, str: '配不出来就看答案吧，不丢人' },
  { after: 100, str: '拿这配料回家还能做呢，不亏的' },
];
/** From its feet to the middle of its bubble. */
const BUBBLE = { x: -50, y: 256 };

/** The cat approves of the ice cream, and takes it. */
export class levelMap32 extends courseMap {
  /** The recipe. */
  card!: Node;
  bowl!: Node;
  plateNode!: Node;
  /** The cat's paw, which comes down like a stamp. */
  sealAnim!: Node;
  imgEnd!: Node;
  labCostCoin!: Label;
  labNum!: Label;
  mix = new Mix();
  isChangeColor = false;

  override readonly course = course;
  override readonly toolRows = tools;

  get stream(): Stream {
    return streamIn(this.view);
  }

  protected override get win(): WinEnding {
    const { view, plateNode, imgEnd } = this;
    return {
      scene: [
        { does: () => this.stamp() },
        // There is one cat, and it has the ice cream now.
        { after: STAMPED, fades: [view.need('cat'), plateNode], shows: imgEnd },
      ],
      after: STAMPED,
      sparkle: null,
      clips: ['收纳成功'],
      result: 4,
    };
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    if (platform.name !== 'web') for (const { after, str } of TIPS) this.scheduleOnce(() => this.advise(str), after);
  }

  private advise(str: string): void {
    const { x, y } = this.view.need('cat');
    if (!this.isSettled) Lite.entity.showEntity('tips', this.view, { str, x: x + BUBBLE.x, y: y + BUBBLE.y, delayTime: 3 });
  }

  override calling(step: Step): readonly Node[] {
    const next = step.done === 'weighed' ? this.showItemNode.child(this.mix.next!) : null;
    return next ? [next] : super.calling(step);
  }

  /** One measure of an ingredient comes into the bowl. */
  onJoinGoods(name: string): void {
    if (this.isSettled) return;
    const cost = this.mix.pour(name);
    this.showMix(name);
    if (cost === null) {
      this.onErrorGameOver();
      return;
    }
    this.scheduleOnce(() => Lite.ui.showToast(price(cost), 1, TOAST.up * this.view.scale), TOAST.after);
    this.labCostCoin.text = price(this.mix.cost);
    this.labNum.text = String(Number(this.mix.joinData[name]!.toFixed(4)));
    this.card.need(`row-${name}`).need('now').active = !this.mix.isDone(name);
    if (this.mix.isDone(name)) this.tickOff(name);
    if (!this.mix.next) this.finish('weighed');
  }

  private tickOff(name: string): void {
    const row = this.card.need(`row-${name}`);
    row.opacity = 150;
    appear(row.need('tick'));
    events.send(FrameworkEvent.SHOW_CAT_EMO, true);
  }

  showStirring(isShown: boolean): void {
    const swirl = this.bowl.need('swirl');
    if (swirl.active === isShown) return;
    swirl.active = isShown;
    swirl.stopActions();
    if (isShown) swirl.run(toAndFro(0.22, { scaleX: -1 }, { scaleX: 1 }));
  }

  /** The whisk was in the bowl, and is let go. */
  onStir(): void {
    if (!this.isTurnOf('搅拌棍') || this.isWaiting) return;
    this.showItemNode.need('搅拌棍').active = false;
    this.finish('搅拌棍');
  }

  /** Cocoa colours it for good. */
  private showMix(name: string): void {
    const cream = this.bowl.need('mix');
    this.isChangeColor ||= name === COCOA;
    cream.active = true;
    cream.run(to(0.3, { scale: 0.55 + 0.45 * this.mix.share, color: this.isChangeColor ? BROWN : 0xffffff }));
  }

  private stamp(): void {
    const { plateNode, sealAnim } = this;
    const high = sealAnim.y;
    const press = (): void => {
      plateNode.need('印章').active = true;
      Lite.audio?.playAudio('盖章');
      hop(plateNode.need('雪糕'), 18);
    };
    sealAnim.active = true;
    sealAnim.run(
      wait(0.3),
      to(0.35, { y: high - 60 }, sineInOut),
      to(0.16, { y: high - 380 }, easeIn(2)),
      call(press),
      wait(0.3),
      to(0.4, { y: high }, backOut),
      hide,
    );
  }
}
