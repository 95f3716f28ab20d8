import type { Node, Point } from '../../../engine';
import { Common } from '../../core/common/common';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { Face } from '../../gameform/care/face';
import type { Mood } from '../../gameform/care/moods';
import { gleamOver, hop, refuse } from '../../gameform/items/feedback';
import type { Customers } from '../../gameform/kitchen/customers';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { levelMap } from '../../gameform/level/level-map';
import { enter, leave } from '../../gameform/level/moves';
import { pointOut } from '../../gameform/tools/guide';
import { CUSTOMERS, dishes, HELPINGS, MEAT, PIECES, type Dish, type Kind } from './dishes';
import { Ladle, SCOOP, SHAKE_SECONDS } from './ladle';
import type { OrderCard, Ordered } from './order-card';
import { COMPLAINTS, GREETINGS } from './texts';

const OPENS = 2;
const WALK = 0.7;
const GREETS = 1.2;
/** From when the order is on the wall. */
const EXPLAINS = { meat: 0.5, greens: 1.1 };
const THANKS = 1.8;
const POURS = 0.5;
const HESITATES = 3;
/** Until the cat calls, and from there until it is lost. */
const UPSET = { cat: 0.5, over: 2 };

/** A canteen: each customer wants four helpings, and a ladle can shake. */
export class levelMap92 extends levelMap {
  customers!: Customers;
  card!: OrderCard;
  plate!: Node;
  trays!: Node;
  ladle!: Ladle;
  paddle!: Ladle;
  treat!: Node;
  cat!: Node;
  /** Of the plate, on which lights may shine as well. */
  private compartments: readonly Node[] = [];
  private served = 0;
  /** Counts through the orders, so that no two are alike. */
  private turn = 0;
  private complaint = 0;
  private owed: Record<Kind, number> = { meat: 0, greens: 0, rice: 0 };
  private helpings = { dish: 0, all: 0 };
  /** Something runs by itself: nothing can be tapped. */
  private isBusy = true;

  protected override get win(): WinEnding {
    return {
      scene: [{ fades: [this.ladle.node, this.paddle.node] }],
      cat: { plays: 'feasts', with: this.treat, at: [330, -200] },
      clips: ['变干净', '收纳成功'],
      result: 4,
    };
  }
  /** From above it would hang over the customer's head, and over the order. */
  protected override get busyCat(): Node {
    return this.cat;
  }
  protected override get loss(): LossEnding {
    return { ...lossWithCurtain(this), sweeps: [this.plate], rest: 1 };
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.compartments = [...this.plate.children];
    this.turn = Common.randomNumBoth(0, MEAT.length - 1);
    this.complaint = Common.randomNumBoth(0, COMPLAINTS - 1);
    for (const tray of this.trays.children) {
      tray.events.on(['touchend', 'touchcancel'], (event) => event.isLetGo && this.scoop(tray), this);
    }
    for (const ladle of [this.ladle, this.paddle]) {
      ladle.node.events.on(['touchend', 'touchcancel'], (event) => event.isLetGo && this.take(ladle, event.location), this);
      ladle.button.events.on('touchend', () => this.shake(ladle), this);
    }
    for (const place of this.compartments) place.events.on('touchend', () => this.pour(place), this);
    this.scheduleOnce(this.welcome, OPENS);
    this.schedule(this.remind, HESITATES);
  }

  /** Somebody has waited in vain. */
  override onAddTimeGameOver(): void {
    if (!this.isSettled) this.disappoint('too-late', 'cross', 0);
  }

  /** What the customer still has to get. */
  get isMeat(): boolean {
    return this.owed.meat > 0;
  }
  get isServing(): boolean {
    return !this.isBusy && !this.isSettled;
  }

  private readonly welcome = (): void => {
    const { customers, plate, served } = this;
    const meat = MEAT[(this.turn + served) % MEAT.length]!;
    this.owed = { meat, greens: HELPINGS - meat, rice: 0 };
    this.helpings = { dish: 0, all: 0 };
    for (const place of this.compartments) place.destroyChildren();
    enter(plate, 'left', { seconds: WALK });
    customers.next(`hello-${Common.randomNumBoth(0, GREETINGS - 1)}`);
    this.scheduleOnce(() => {
      this.card.write(meat);
      this.isBusy = false;
    }, GREETS);
    this.scheduleOnce(() => this.explain('meat'), GREETS + EXPLAINS.meat);
    this.scheduleOnce(() => this.explain('greens'), GREETS + EXPLAINS.greens);
  };

  /** A sign on the card stands for any dish of its kind: they hop together. */
  private explain(kind: Ordered): void {
    const meant = this.trays.children.filter(({ name }) => dishes[name as Dish] === kind);
    for (const node of [...this.card.signs(kind), ...meant]) hop(node, 16);
  }

  /** Whoever takes a ladle by hand means the plate, or has yet to choose a dish. */
  private take(ladle: Ladle, location: Point): void {
    if (!this.isServing || (ladle.holds && ladle.button.holds(location))) return;
    const free = this.compartments.filter(({ children }) => children.length === 0);
    if (this.loaded) this.pour(free.find((place) => place.holds(location)) ?? free[0]!);
    else this.offer();
  }

  /** All dishes that the customer still wants, one after the other: the card is gone, and nobody forgives a wrong one. */
  private offer(): void {
    const wanted = this.trays.children.filter(({ name }) => this.owed[dishes[name as Dish]] > 0);
    for (const [index, tray] of wanted.entries()) this.scheduleOnce(() => hop(tray, 12), index * 0.07);
  }

  private readonly remind = (): void => {
    if (!this.isServing) return;
    if (this.loaded) this.showPlaces();
    else this.offer();
  };

  private readonly showPlaces = (): void => {
    for (const place of this.compartments) if (place.children.length === 0) pointOut(place);
  };

  private scoop(tray: Node): void {
    if (!this.isServing) return;
    this.schedule(this.remind, HESITATES);
    if (this.loaded) {
      // One thing after the other: first the plate.
      hop(this.plate, 12);
      return;
    }
    const dish = tray.name as Dish;
    const [ladle, count] = dish === 'rice' ? [this.paddle, PIECES.rice] : [this.ladle, PIECES.dish];
    hop(tray, 8);
    ladle.scoop(dish, tray, count);
    this.beBusy(SCOOP.goes + SCOOP.dips + SCOOP.back);
    this.scheduleOnce(this.showPlaces, SCOOP.goes + SCOOP.dips + SCOOP.back);
    const kind = dishes[dish];
    if (this.isTooMuch(kind)) this.customers.says(`enough-${kind}`, 'sad');
  }

  /** There is room for one helping that nobody asked for, if it is rice. */
  private isTooMuch(kind: Kind): boolean {
    return this.owed[kind] <= (kind === 'rice' ? -1 : 0);
  }

  private pour(place: Node): void {
    const { loaded, helpings, owed } = this;
    if (!this.isServing || !loaded?.holds) return;
    if (place.children.length > 0) {
      refuse(place);
      return;
    }
    const kind: Kind = dishes[loaded.holds];
    const isWelcome = !this.isTooMuch(kind);
    loaded.pour(place);
    owed[kind] -= 1;
    helpings.all += 1;
    if (kind !== 'rice') helpings.dish += 1;
    this.beBusy(POURS);
    if (owed.meat <= 0 && owed.greens <= 0) this.content();
    else if (helpings.dish >= HELPINGS || helpings.all >= this.compartments.length) this.disappoint('not-mine');
    else if (isWelcome) this.customers.current.getComponent(Face)!.look('glad', 1);
  }

  private shake(ladle: Ladle): void {
    if (!this.isServing || !ladle.holds) return;
    ladle.shake();
    this.beBusy(SHAKE_SECONDS);
    if (ladle.isEmpty) {
      this.disappoint('all-gone');
      return;
    }
    // Nobody minds a little rice.
    if (ladle === this.paddle) return;
    this.complaint = (this.complaint + 1) % COMPLAINTS;
    Lite.audio?.playAudio('btnClick');
    this.customers.says(`shaky-${this.complaint}`, 'startled');
  }

  /** A full plate. */
  private content(): void {
    const { card, customers, plate, served } = this;
    this.isBusy = true;
    this.unschedule(this.beFree);
    this.served += 1;
    card.putAway();
    this.scheduleOnce(() => {
      gleamOver(plate);
      hop(plate, 14);
      customers.says(`thanks-${served}`, 'delighted');
    }, POURS);
    if (this.served === CUSTOMERS) {
      this.decide();
      this.scheduleOnce(() => this.onGameOver(true), THANKS);
      return;
    }
    this.scheduleOnce(() => {
      customers.goes();
      leave(plate, 'left', { seconds: WALK });
      // Set any earlier, it could come while the plate still leaves, and that would take the new one along.
      this.scheduleOnce(this.welcome, WALK);
    }, THANKS);
  }

  private disappoint(text: string, mood: Mood = 'sad', catCallsAfter = UPSET.cat): void {
    this.isBusy = true;
    this.endOffers();
    this.unscheduleAll();
    this.customers.says(text, mood);
    if (catCallsAfter) this.scheduleOnce(() => this.callCat(), catCallsAfter);
    this.scheduleOnce(() => this.lose(), catCallsAfter + UPSET.over);
  }

  private beBusy(seconds: number): void {
    this.isBusy = true;
    this.scheduleOnce(this.beFree, seconds);
  }
  private readonly beFree = (): void => void (this.isBusy = false);

  get loaded(): Ladle | undefined {
    return [this.ladle, this.paddle].find(({ holds }) => holds);
  }
}
