import { backOut, by, call, easeIn, forever, hide, Label, sineInOut, to, wait, type MakeableClass, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemCount } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import { appear } from '../../gameform/items/appear';
import { hop } from '../../gameform/items/feedback';
import { streamIn, type Stream } from '../../gameform/kitchen/stream';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { levelMap } from '../../gameform/level/level-map';
import { enter, fade, leave, reveal } from '../../gameform/level/moves';
import type { levelToolItem } from '../../gameform/tools/level-tool-item';
import { level32Item, level32Item1, level32Item2 } from './items';
import { Mix, price } from './recipe';

const STICK = '搅拌棍';
const TORCH = '喷火枪';
const COCOA = '可可粉';
const BROWN = 0xa9705a;
const STIRRING = 1.3;
/** Turns of the clock's hands while it freezes. */
const FREEZING = { seconds: 5, minute: -3600, hour: -120 };
/** What a pour has cost is told when its package no longer hangs there. */
const TOAST = { after: 0.5, up: 116 };
/** How long nothing is lifted before what is due hops. */
const IDLE_SECONDS = 10;

/** Ice cream by recipe: weighed, stirred, frozen, freed from its frost, and approved by the cat. */
export class levelMap32 extends levelMap {
  /** The recipe. */
  card!: Node;
  goodsNode!: Node;
  plateNode!: Node;
  freezerNode!: Node;
  /** The cat's paw, which comes down like a stamp. */
  sealAnim!: Node;
  imgEnd!: Node;
  labCostCoin!: Label;
  labNum!: Label;
  mix = new Mix();
  isChangeColor = false;

  get stream(): Stream {
    return streamIn(this.view);
  }

  protected override get win(): WinEnding {
    return { sparkle: null, clips: ['收纳成功'], result: 4 };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode], towards: 'left', margin: 300 };
  }

  get bowl(): Node {
    return this.goodsNode.need('托盘');
  }
  get bar(): Node {
    return this.plateNode.need('雪糕');
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.freezerNode.need('打开冰柜').events.on('touchstart', this.onClickFreezer, this);
    events.on(FrameworkEvent.SHOW_AREA_TIPS_NODE, this, this.onHold);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.itemNumCur = 0;
    const { uuid } = this.node;
    for (const thing of this.showItemNode.children) {
      const [item, roleNode] = this.kindOf(thing.name);
      thing.ensure(item).setData({ roleNode, uuid });
    }
    this.schedule(this.reminder, IDLE_SECONDS);
  }

  /** One measure of an ingredient comes into the bowl. */
  onJoinGoods(name: string): void {
    if (this.isSettled) return;
    const cost = this.mix.pour(name);
    this.showMix(name);
    if (cost === null) {
      events.send(FrameworkEvent.ERROR_GAME_OVER, undefined);
      this.scheduleOnce(() => this.reminder(), TOAST.after + 0.4);
      return;
    }
    this.scheduleOnce(() => Lite.ui.showToast(price(cost), 1, TOAST.up), TOAST.after);
    this.labCostCoin.text = price(this.mix.cost);
    this.labNum.text = String(Number(this.mix.joinData[name]!.toFixed(4)));
    this.card.need(`row-${name}`).need('now').active = !this.mix.isDone(name);
    if (this.mix.isDone(name)) this.tickOff(name);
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
    if (isShown) swirl.run(forever(to(0.22, { scaleX: -1 }, sineInOut), to(0.22, { scaleX: 1 }, sineInOut)));
  }

  /** The whisk was in the bowl, and is let go: it goes on by itself until all is mixed. */
  onStir(): void {
    if (this.isSettled || this.mix.next) return;
    this.showItemNode.need(STICK).active = false;
    this.showStirring(true);
    loop(this.goodsNode, '搅拌');
    const whisk = this.bowl.need('whisk');
    whisk.active = true;
    whisk.run(forever(to(0.16, { x: 56, angle: -12 }, sineInOut), to(0.16, { x: -56, angle: 12 }, sineInOut)));
    this.scheduleOnce(() => this.freeze(), STIRRING);
  }

  private freeze(): void {
    hush(this.goodsNode);
    if (this.isSettled) return;
    leave(this.goodsNode, 'left', { seconds: 0.6 });
    for (const name of Object.keys(this.mix.joinData)) fade(this.showItemNode.need(name), 0.6);
    enter(this.freezerNode, 'right', { seconds: 0.6 });
  }

  onClickFreezer(): void {
    const closed = this.freezerNode.need('关闭冰柜');
    if (closed.active || this.isSettled) return;
    closed.active = true;
    this.freezerNode.need('打开冰柜').active = false;
    Lite.audio?.playAudio('关冰箱门');
    this.onClock();
  }

  /** The frost melts off the bar. */
  thaw(): void {
    fade(this.bar.need('frost'), 0.6);
  }

  /** The bar is done: nothing can be lost any more. */
  override onChangeItemNum(payload: ItemCount): void {
    if (!this.isOwnCount(payload)) return;
    this.itemNumCur += payload.isAdd ? 1 : -1;
    this.decide();
    this.stamp();
  }

  override onGameOver(isWin: boolean): void {
    if (Lite.myGame.isLevelOver) return;
    this.unschedule(this.reminder);
    super.onGameOver(isWin);
    if (!isWin) return;
    // There is one cat, and it has the ice cream now.
    for (const node of [this.view.need('cat'), this.plateNode]) fade(node, 0.3);
    reveal(this.imgEnd, 0.4);
  }

  private kindOf(name: string): [MakeableClass<levelToolItem>, Node] {
    if (name === STICK) return [level32Item1, this.goodsNode];
    if (name === TORCH) return [level32Item2, this.plateNode];
    return [level32Item, this.goodsNode];
  }

  /** Cocoa colours it for good. */
  private showMix(name: string): void {
    const cream = this.bowl.need('奶油');
    this.isChangeColor ||= name === COCOA;
    cream.active = true;
    cream.run(to(0.3, { scale: 0.55 + 0.45 * this.mix.share, color: this.isChangeColor ? BROWN : 0xffffff }));
  }

  private onClock(): void {
    const { seconds, minute, hour } = FREEZING;
    const dial = this.freezerNode.need('表盘');
    loop(this.freezerNode, '时钟');
    dial.need('分针').run(by(seconds, { angle: minute }));
    dial.need('时针').run(
      by(seconds, { angle: hour }),
      call(() => this.ring()),
    );
  }

  private ring(): void {
    hush(this.freezerNode);
    if (this.isSettled) return;
    Lite.audio?.playAudio('叮');
    hop(this.freezerNode, 16);
    this.scheduleOnce(() => this.serve(), 1);
  }

  private serve(): void {
    if (this.isSettled) return;
    leave(this.freezerNode, 'left', { seconds: 0.6 });
    enter(this.plateNode, 'right', { seconds: 0.6 });
    reveal(this.showItemNode.need(TORCH), 0.4);
  }

  private stamp(): void {
    const { plateNode, sealAnim } = this;
    const mark = plateNode.need('印章');
    const high = sealAnim.y;
    const press = () => {
      mark.active = true;
      Lite.audio?.playAudio('盖章');
      hop(this.bar, 18);
      this.scheduleOnce(() => this.onGameOver(true), 1);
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

  private onHold(isHeld: boolean): void {
    if (isHeld) this.unschedule(this.reminder);
    else this.schedule(this.reminder, IDLE_SECONDS);
  }

  private readonly reminder = (): void => {
    const { due } = this;
    if (due && !this.isSettled) hop(due, 16);
  };

  /** Null while it is in the hand. */
  private get due(): Node | null {
    if (this.freezerNode.active) return this.freezerNode;
    return this.showItemNode.child(this.plateNode.active ? TORCH : (this.mix.next ?? STICK));
  }
}
