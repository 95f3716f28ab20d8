import { backOut, call, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { Face } from '../../gameform/care/face';
import { courseMap } from '../../gameform/course/course-map';
import { appear } from '../../gameform/items/appear';
import { callOut, hop } from '../../gameform/items/feedback';
import type { Customers } from '../../gameform/kitchen/customers';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { showPicture } from '../../gameform/level/changes';
import { fade, reveal } from '../../gameform/level/moves';
import { changeTools } from '../../gameform/tools/tool-change';
import { Common } from '../../core/common/common';
import { counter, course, eggs, withSpreader } from './course';
import type { OrderSlip } from './order-slip';
import { CUSTOMERS, recipes } from './recipes';
import { tools } from './tools';
import type { Toppings } from './toppings';

/** All that is on the griddle when the pancake is folded. */
const SHEET = ['油ticket', '面饼', '蛋饼', '酱勺ticket', '芝麻勺ticket'] as const;
const FOLD = 0.35;
const WRAP = 0.4;
const BITES = { first: 0.5, every: 0.45 };
const ANSWER = 2.9;
/** Until somebody who has waited in vain has gone. */
const SULKS = 2;

export class levelMap133 extends courseMap {
  customers!: Customers;
  slip!: OrderSlip;
  toppings!: Toppings;
  doneButton!: Node;
  saucePot!: Node;
  /** The lower half, as it comes up and over. */
  flap!: Node;
  /** Ready to be handed over, and what is left of it in the customer's hands. */
  wrapped!: Node;
  meal!: Node;
  treat!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5], brush: 150, lit: true } as const;
  /** Numbers of recipes. */
  private orders: number[] = [];
  private served = 0;
  private disappointed = 0;
  private isSulking = false;
  /** There are eggs on the pancake that nobody has spread yet. */
  hasEgg = false;

  protected override get win(): WinEnding {
    return {
      cat: { plays: 'feasts', with: { thing: this.treat, scale: 0.82 }, at: [404, -318], scale: 1.1 },
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return { ...lossWithCurtain(this), sweeps: [this.dropItemNode], rest: 1 };
  }

  override willShow(data?: EntityData): void {
    const first = Common.randomNumBoth(0, recipes.length - 1);
    this.orders = Array.from({ length: CUSTOMERS }, (_, index) => (first + index) % recipes.length);
    super.willShow(data);
    this.toppings.added = (name) => this.slip.tick(name);
    this.doneButton.events.on('touchend', this.fold, this);
  }

  /** Somebody has waited in vain. */
  override onAddTimeGameOver(): void {
    if (this.isSettled || this.isSulking) return;
    this.isSulking = true;
    this.keepBusy(SULKS);
    this.customers.current.getComponent(Face)!.feel('cross');
    this.scheduleOnce(() => super.onAddTimeGameOver(), SULKS);
  }

  /** The griddle is empty, and the next customer comes. */
  welcome(): void {
    const order = this.orders[this.served]!;
    for (const egg of eggs) Object.assign(this.on(egg), { active: true, opacity: 255 }).need('egg').active = false;
    this.on('配料').destroyChildren();
    this.on('配料').active = true;
    this.wrapped.active = false;
    this.customers.next(`order-${order}`, () => this.slip.write(recipes[order]!));
    // It left together with its spoon.
    changeTools([this.saucePot], [this.saucePot.name], true);
  }

  /** From the first batter on until the pancake is folded. */
  sizzle(): void {
    loop(this.roleNode, '炒菜');
  }

  /** Under the stick, the puddle grows to a thin round sheet. */
  spread(share: number): void {
    this.on('面糊').scale = 1 + share * 0.9;
    this.on('面饼').scale = 0.5 + share * 0.5;
  }

  /** And so does the egg on it. */
  spreadEgg(share: number): void {
    this.on('蛋饼').scale = 0.45 + share * 0.55;
  }

  crack(spot: Node): void {
    this.hasEgg = true;
    Lite.audio?.playAudio('打鸡蛋');
    appear(spot.need('egg'));
    this.slip.tick('egg');
  }

  get wantsEggs(): boolean {
    return this.slip.wants('egg');
  }

  /** An egg is on its way to where the spreader stands. */
  makeRoom(): void {
    if (this.hasEgg) this.layTools(counter);
  }

  /** There is something to spread. */
  bringSpreader(): void {
    if (this.hasEgg) this.layTools(withSpreader);
  }

  /** However many there are: no more come. */
  eggsAreSpread(): void {
    this.hasEgg = false;
    const cracking = this.dueHere.find(({ tool }) => tool === '鸡蛋');
    if (cracking) this.report(cracking, this.roleNode.worldPosition);
  }

  offerToppings(): void {
    this.toppings.open();
    reveal(this.doneButton, 0.3);
  }

  /** What the customer still misses calls, and the button not before the slip is full of ticks. */
  callForToppings(): void {
    const { doneButton, slip, toppings } = this;
    if (slip.isMet) callOut(doneButton);
    for (const dish of toppings.dishes) if (slip.wants(dish.name)) hop(dish, 18);
    slip.callForRest();
  }

  /** Whoever takes the sheet off the griddle sees it fold over all that is on it. */
  private fold(): void {
    if (!this.isTurnOf('完成') || this.isWaiting) return;
    const { doneButton, flap, toppings } = this;
    const folded = this.on('折饼');
    toppings.close();
    fade(doneButton, 0.2);
    changeTools([this.saucePot], [], true);
    // Paper lies ready by the time it is folded.
    this.lay(this.currentStep + 1);
    hush(this.roleNode);
    Object.assign(flap, { active: true, opacity: 255, scaleY: 0 });
    flap.run(
      to(FOLD, { scaleY: 1 }),
      call(() => {
        for (const name of [...SHEET, '配料']) this.on(name).active = false;
        Object.assign(folded, { active: true, opacity: 255, scale: 1, scaleY: -1 });
        flap.active = false;
        folded.run(to(0.2, { scaleY: 1 }, backOut));
      }),
    );
    Lite.audio?.playAudio('翻书');
    this.waitFor(FOLD + 0.05, () => this.finish('完成'));
  }

  wrap(): number {
    const { wrapped } = this;
    fade(this.on('折饼'), 0.2);
    Object.assign(wrapped, { active: true, opacity: 255 });
    const { scale } = wrapped;
    wrapped.scale = 0.3;
    wrapped.run(to(WRAP, { scale }, backOut));
    Lite.audio?.playAudio('物品吸附音效');
    return WRAP;
  }

  /** The customer bites, and says what is missing. */
  serve(): number {
    const { customers, meal, slip, wrapped } = this;
    const order = this.orders[this.served]!;
    const face = customers.current.getComponent(Face)!;
    const isRight = slip.isMet;
    this.served += 1;
    if (!isRight) this.disappointed += 1;
    wrapped.opacity = 0;
    showPicture(meal, 'wrapped');
    reveal(meal, 0.1);
    const bite = (times: number) =>
      call(() => {
        showPicture(meal, `bitten${times}`);
        face.look('startled', 0.2);
        Lite.audio?.playAudio('咀嚼');
      });
    meal.run(wait(BITES.first), bite(1), wait(BITES.every), bite(2));
    const after = BITES.first + BITES.every * 2;
    this.scheduleOnce(() => {
      if (isRight) Lite.audio?.playAudio('正确');
      else slip.callForRest();
      customers.says(`${isRight ? 'right' : 'wrong'}-${order}`, isRight ? 'delighted' : 'sad');
    }, after);
    this.scheduleOnce(() => fade(meal, 0.2), after + ANSWER - 0.2);
    // One happy customer is enough.
    if (this.served === CUSTOMERS) this.endAfter(after + ANSWER, this.disappointed < CUSTOMERS);
    return after + ANSWER;
  }

  private on(name: string): Node {
    return this.roleNode.need(name);
  }
}
