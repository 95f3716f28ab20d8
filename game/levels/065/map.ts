import { by, call, easeIn, Sprite, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { Words } from '../../core/widgets/words';
import { courseMap } from '../../gameform/course/course-map';
import type { Course, Step } from '../../gameform/course/step';
import { hop, land } from '../../gameform/items/feedback';
import { showPicture } from '../../gameform/level/changes';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import { Bowl, fill, level65Tool } from './bowl';
import { courseOf, STEPS, STRIPS } from './course';
import { colours, drawOrders, drinks, jars, numberOf, orderDataList, STIRRER, YOGURT, type Recipe } from './recipes';
import { level65Item12, level65PutItem1 } from './strip';
import { Bottle, tools } from './tools';

/** Steps of an order at which a thing may come to the plate. */
const POURED = 0;
const MIXED = [1, 2];
const STIRRED = 3;
const CUTTING = 4;
/** The machine cuts: one blade after the other. */
const CUT = { every: 0.8, appears: 0.2, falls: 0.5, way: { x: -15, y: -400 }, all: 5.8 };
/** What was stirred has spread over the whole sheet by then. */
const SPREADS = 0.5;
/** Until the last bowl has been delivered, and until the level says so. */
const CLOSES = { after: 2.5, looks: 1 };

/** A stall that makes rolled yogurt to order. */
export class levelMap65 extends courseMap {
  /** The three orders, the next one on top. */
  orderListNode!: Node;
  /** The carton on the empty plate. */
  begins!: Node;
  shovelNode!: Node;
  yogurtCubes!: Node;
  /** What is not cut yet. */
  yogurtCubes1!: Sprite;
  /** They lie in the same place, one at a time. */
  stirrerNode!: Node;
  scraperNode!: Node;
  bowl!: Bowl;
  endItemNode!: Node;
  catNode!: Node;
  orderList: number[] = [];
  private bottles: readonly Bottle[] = [];
  /** In the order in which they are made, and where the first of them hangs. */
  private cards: readonly Node[] = [];
  private front = { position: { x: 0, y: 0 }, angle: 0 };

  override course: Course<levelMap65> = [];
  override readonly toolRows = tools;
  protected override readonly ownRules = { misuse: 'never' } as const;

  protected override get win(): WinEnding {
    return { sparkle: null, clips: ['收纳成功'] };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  /** The cold plate. */
  get yogurtNode(): Node {
    return this.roleNode;
  }
  get curOrderId(): number {
    return Math.min(Math.floor(this.progress.done / STEPS), this.orderList.length - 1);
  }
  get curNextStep(): number {
    return this.progress.done % STEPS;
  }
  get orderData(): Recipe {
    return orderDataList[this.orderList[this.curOrderId]!]!;
  }
  get colours(): (typeof colours)[number] {
    return colours[this.orderData[0] - 1]!;
  }

  override willShow(data?: EntityData): void {
    this.orderList = drawOrders();
    this.course = courseOf(this.orderList.map((index) => orderDataList[index]!));
    super.willShow(data);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const { showItemNode, roleNode, bowl, yogurtCubes } = this;
    const about = { roleNode, uuid: this.node.uuid };
    this.bottles = [YOGURT, ...drinks].map((name) => showItemNode.need(name).ensure(Bottle));
    for (const bottle of this.bottles) bottle.setData(about);
    for (const jar of jars) showItemNode.need(`${jar}/scoop`).ensure(level65Tool).setData(about);
    this.scraperNode.ensure(level65Item12).setData(about);
    for (const strip of yogurtCubes.children) strip.getComponent(level65PutItem1)!.setData(about);
    this.cards = [...this.orderListNode.children].reverse();
    const { position, angle } = this.cards[0]!;
    this.front = { position, angle };
    this.cards.forEach((card, index) => this.write(card, orderDataList[this.orderList[index]!]!));
    bowl.init();
    this.beginOrder();
  }

  /** Every order begins with yogurt. */
  isOrdered(name: string): boolean {
    return name === YOGURT || this.orderData.includes(numberOf(name));
  }

  /** Whether it costs something that this comes to the plate now. */
  isWrong(name: string): boolean {
    if (this.bottles.some(({ isPouring }) => isPouring)) return false;
    const step = this.curNextStep;
    if (name === STIRRER) return step !== STIRRED;
    const isMixedIn = name !== YOGURT;
    if (!this.isOrdered(name)) return true;
    return !(isMixedIn ? MIXED.includes(step) : step === POURED) && this.lastTool !== name;
  }

  /** What was stirred is still what it was: the machine has not begun. */
  get isStirred(): boolean {
    return this.curNextStep === CUTTING && !this.yogurtCubes1.node.active;
  }

  /** What is poured spreads over the plate. */
  spread(name: string, seconds: number): void {
    const puddle = this.yogurtNode.need(name === YOGURT ? '酸奶_1' : `配料/${name}`);
    if (name === YOGURT) fade(this.begins, seconds);
    Object.assign(puddle, { active: true, scale: 0.25, opacity: 0 });
    puddle.run(to(seconds, { scale: 1, opacity: 255 }));
  }

  /** Seven strips, by six blades. */
  cut(): void {
    const { yogurtCubes1: block, yogurtCubes, shovelNode } = this;
    for (const strip of yogurtCubes.children) strip.active = false;
    block.fillRange = 1;
    this.scheduleOnce(() => {
      reveal(block.node, 0.2);
      this.scheduleOnce(() => this.clearPlate(), 0.2);
    }, SPREADS);
    shovelNode.children.forEach((blade, index) => {
      const { position } = blade;
      Object.assign(blade, { active: true, opacity: 0 });
      blade.run(
        wait(CUT.every * (index + 1)),
        to(CUT.appears, { opacity: 255 }),
        by(CUT.falls, CUT.way),
        call(() => this.cutOff(index)),
        to(CUT.appears, { opacity: 0 }),
        call(() => Object.assign(blade, { active: false, position })),
      );
    });
    this.scheduleOnce(() => this.finish('立面铲子'), CUT.all);
  }

  showScraper(isShown: boolean): void {
    this.stirrerNode.active = !isShown;
    this.scraperNode.active = isShown;
  }

  /** The bowl is on its way, and the next order begins. */
  onOrderOver(): void {
    const card = this.cards[this.curOrderId - (this.progress.due.length > 0 ? 1 : 0)]!;
    fade(card, 0.5);
    // Off its pin: nobody reads two notes at once.
    card.run(by(0.5, { x: -60, y: -300, angle: 30 }, easeIn(2)));
    if (this.progress.due.length > 0) this.beginOrder();
  }

  /** What has been delivered is seen again at the end. */
  deliver(colour: number, jar: string): void {
    const next = this.endItemNode.need('listNode').children.find(({ active }) => !active);
    if (!next) return;
    next.active = true;
    fill(next, STRIPS, colour, jar);
  }

  protected override onAllDone(): void {
    this.decide();
    this.scheduleOnce(() => this.close(), CLOSES.after);
  }

  private beginOrder(): void {
    const { begins, colours: hues, yogurtNode, yogurtCubes, yogurtCubes1, cards, curOrderId } = this;
    if (!begins.active) reveal(begins, 0.5);
    yogurtNode.need('ticket1/ticket_mask/sauce').color = hues.sauce;
    yogurtNode.need('ticket2/ticket_mask/mix').color = hues.mixed;
    yogurtCubes1.node.color = hues.mixed;
    for (const strip of yogurtCubes.children) for (const part of ['strip', 'cubes']) strip.need(part).color = hues.mixed;
    cards.forEach((card, index) => {
      card.touchLimit = index === curOrderId ? null : () => false;
      card.need('物品名').active = index <= curOrderId;
    });
    const card = cards[curOrderId]!;
    land(card, () => Object.assign(card, this.front), 0.5);
  }

  private write(card: Node, recipe: Recipe): void {
    card.need('物品名').children.forEach((line, index) => {
      const good = recipe[index]!;
      showPicture(line.need('sign'), `good${good}`);
      const name = line.need('text/name');
      name.getComponent(Words)!.text = `good-${good}`;
      name.active = true;
    });
  }

  private clearPlate(): void {
    const { yogurtNode } = this;
    for (const layer of ['酸奶_1', 'ticket1', 'ticket2']) yogurtNode.need(layer).active = false;
    for (const puddle of yogurtNode.need('配料').children) puddle.active = false;
  }

  private cutOff(index: number): void {
    const { yogurtCubes, yogurtCubes1: block } = this;
    Lite.audio?.playAudio('切');
    const strips = yogurtCubes.children;
    const isLast = index === STRIPS - 2;
    // The last cut leaves two.
    for (const strip of isLast ? strips.slice(index) : [strips[index]!]) strip.active = true;
    hop(strips[index]!, 10);
    block.fillRange = 1 - (index + 1) / STRIPS;
    if (isLast) block.node.active = false;
  }

  private close(): void {
    Lite.audio?.playAudio('变干净');
    fade(this.showItemNode, 0.3);
    this.catNode.active = false;
    reveal(this.endItemNode, 0.4);
    this.scheduleOnce(() => this.onGameOver(true), CLOSES.looks);
  }

  override calling(step: Step): readonly Node[] {
    const { done } = step;
    const rolls = this.yogurtCubes.children.filter((strip) => strip.active && strip.getComponent(level65PutItem1)!.isUse);
    if (done === '卷' && rolls.length > 0) return rolls;
    const thing = done === '卷' ? this.scraperNode : done && this.showItemNode.child(done);
    return thing && !thing.getComponent(Bottle)?.isBusy ? [thing] : super.calling(step);
  }
}
