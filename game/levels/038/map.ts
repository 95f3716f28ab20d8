import { Armature, backOut, HIGHEST_Z, random, to, type MakeableClass, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Gaze } from '../../gameform/care/gaze';
import { courseMap } from '../../gameform/course/course-map';
import { hop } from '../../gameform/items/feedback';
import { NearView } from '../../gameform/kitchen/near-view';
import { streamIn, type Stream } from '../../gameform/kitchen/stream';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { reveal } from '../../gameform/level/moves';
import type { levelToolItem } from '../../gameform/tools/level-tool-item';
import { course } from './course';
import { Cup } from './cup';
import type { ShopFront } from './front';
import { Cream, Ice, Milk, Pecan, Syrup } from './ingredients';
import { Shaker } from './shaker';

/** Pumps of syrup and scoops of ice, and which line of the order says so. */
const SUGAR = { 少糖: 1, 半糖: 2 };
const ICE = { 少冰: 1, 正常冰: 2 };
const ITEMS: Readonly<Record<string, MakeableClass<levelToolItem>>> = {
  雪克杯: Shaker,
  茶杯2: Cup,
  葡萄糖: Syrup,
  牛奶: Milk,
  奶油: Cream,
  '制冰机/ice': Ice,
  '碧根果/bigen': Pecan,
};
const lineOf = (lines: Readonly<Record<string, number>>, times: number): string =>
  Object.keys(lines).find((line) => lines[line] === times)!;
/** Of the black tea in the recipe. */
const TEA_STEP = 2;
/** Seconds to see what went wrong. */
const READ = 2;
const OPENS = 1;
/** The finished drink, and who has waited for it. */
export const SERVED = { cup: { x: 110, y: -206, scale: 1.95 }, cat: { x: -190, y: -330, scale: 1.05 }, seconds: 0.5 };

/** A shop that sells milk tea, made to order. */
export class levelMap38 extends courseMap {
  frontLayer!: ShopFront;
  /** The order on the wall. */
  xiaopiaoBack!: Node;
  /** The recipe beside it. */
  peifangNode!: Node;
  shakerNode!: Node;
  syrupNode!: Node;
  /** The shaker's lid, on the counter as long as that is open. */
  cupGai!: Node;
  catNode!: Node;
  /** Dims the shop around the finished drink. */
  dimNode!: Node;
  order = { sugar: 1, ice: 1 };

  get stream(): Stream {
    return streamIn(this.view);
  }

  override readonly course = course;

  protected override get win(): WinEnding {
    return { sparkle: { at: [110, 0] }, clips: ['收纳成功'] };
  }
  protected override get loss(): LossEnding {
    return { ...lossWithCurtain(this), rest: READ };
  }

  get shaker(): Shaker {
    return this.shakerNode.getComponent(Shaker)!;
  }
  get cup(): Cup {
    return this.roleNode.getComponent(Cup)!;
  }
  get syrup(): Syrup {
    return this.syrupNode.getComponent(Syrup)!;
  }
  get teas(): readonly Node[] {
    return this.view.need('teas').children;
  }

  override willShow(data?: EntityData): void {
    this.order = { sugar: 1 + this.randomNumber(2), ice: 1 + this.randomNumber(2) };
    super.willShow(data);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const { order, xiaopiaoBack, node, catNode } = this;
    for (const [line, times] of Object.entries(SUGAR)) xiaopiaoBack.need(line).active = times === order.sugar;
    for (const [line, times] of Object.entries(ICE)) xiaopiaoBack.need(line).active = times === order.ice;
    for (const [name, kind] of Object.entries(ITEMS)) {
      this.showItemNode.need(name).ensure(kind).setData({ roleNode: this.roleNode, uuid: node.uuid });
    }
    // The barrels hang on the wall: it is the shaker that goes there.
    for (const barrel of this.teas) barrel.events.on('touchstart', () => this.isTurnOf('红茶') && hop(this.shakerNode, 30));
    catNode.getComponent(Gaze)!.eyes = ['pupils', 'head'].map((name) => catNode.getComponent(Armature)!.bone(name));
    this.scheduleOnce(() => this.frontLayer.frontLayerAnim(), OPENS);
  }

  randomNumber(count = 10): number {
    return Math.floor(random() * count);
  }

  /** It is not what was ordered any more, and the paper on which that stands comes near. */
  spoil(heeded: '葡萄糖' | '制冰机' | '红茶'): void {
    const { xiaopiaoBack, peifangNode, order } = this;
    const lines = { 葡萄糖: lineOf(SUGAR, order.sugar), 制冰机: lineOf(ICE, order.ice) };
    const line = heeded === '红茶' ? peifangNode.children[TEA_STEP]! : xiaopiaoBack.need(lines[heeded]);
    const paper = line.parent!;
    paper.getComponent(NearView)!.bringNear(true);
    for (const other of paper.children) if (other !== line) other.opacity = 70;
    for (const after of [0.4, 1, 1.6]) this.scheduleOnce(() => hop(line, 16), after);
    this.onErrorGameOver();
  }

  protected override onAllDone(): void {
    super.onAllDone();
    this.serve();
  }

  /** The cat sees how the cream sinks, and then has to know how it tastes. */
  private serve(): void {
    const { cup, catNode, dimNode } = this;
    reveal(dimNode, 0.4);
    for (const [node, place] of [
      [cup.node, SERVED.cup],
      [catNode, SERVED.cat],
    ] as const) {
      node.moveInto(this.view);
      node.zIndex = HIGHEST_Z;
      node.run(to(SERVED.seconds, place, backOut));
    }
    this.scheduleOnce(() => catNode.getComponent(Armature)!.play('tastes'), SERVED.seconds);
  }
}
