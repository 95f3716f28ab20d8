import { backOut, BoxCollider, call, clock, to, wait, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { hop, nudge, throb } from '../../gameform/items/feedback';
import { reveal } from '../../gameform/level/moves';
import { Stage } from './stage';

const COMES_OUT = { up: 0.3, aside: 0.35, down: 0.35 };
/** Two knocks within so many seconds are polite. */
const KNOCKS = 1;
/** So long after the first house has landed, the box has another one: from then on it always does. */
const REFILLS = 2;
/** So far it comes out by itself. */
const PEEPS = 48;
/** Whoever stands before the shut door is asked so often who it is, and learns to knock. */
const ASKS = { every: 2.5, near: 130 };

/** The door is a trick, the first house is taken, and at the second one has to knock. */
export class HouseStage extends Stage {
  box!: Node;
  full!: Node;
  /** Its ears stand out of the box as long as it waits there. */
  next!: Node;
  /** Somebody lives there. */
  taken!: Node;
  home!: Node;
  open!: Node;
  /** Shows how to knock. */
  hand!: Node;
  says!: Node;
  titles!: Node;
  private places = new Map<Node, { x: number; y: number }>();
  private isReady = false;
  private lastKnock = -Infinity;

  override onLoad(): void {
    for (const house of [this.taken, this.home]) this.places.set(house, house.position);
    this.home.events.on('touchstart', this.knock, this);
  }

  protected override reset(): void {
    const { taken, home, open, full, next, hand, says } = this;
    for (const house of [taken, home]) {
      house.stopActions();
      house.active = false;
      house.getComponent(BoxCollider)!.enabled = false;
    }
    this.lastKnock = -Infinity;
    full.active = true;
    next.active = false;
    open.active = false;
    hand.stopActions();
    hand.opacity = 0;
    says.active = false;
    this.schedule(this.ask, ASKS.every);
  }

  /** Told by the number of the title that goes with it. */
  override met({ name }: Node): void {
    this.showTitle(name);
  }

  /** Something is left in the box, and it is heard through the shut door. */
  private readonly ask = (): void => {
    const { home, open, runner } = this;
    if (this.isReady && !home.active) for (const one of [this.box, this.next]) hop(one, 14);
    if (!home.active || home.scale < 1 || open.active || runner.isHit || Math.abs(runner.node.x - home.x) > ASKS.near) return;
    nudge(home, 6);
    this.answer('who-is-it');
  };

  private answer(name: string): void {
    const { says } = this;
    says.active = true;
    for (const words of says.children) if (words.name !== 'paper') words.active = words.name === name;
  }

  showTitle(name: string): void {
    for (const title of this.titles.children) title.active = title.name === name;
    hop(this.titles, 10);
  }

  override triggered(): void {
    const { box, full, next, taken, home } = this;
    hop(box, 22);
    if (!taken.active) {
      full.active = false;
      this.bringOut(taken, () => this.scheduleOnce(() => this.refill(), REFILLS));
    } else if (this.isReady && !home.active) {
      next.active = false;
      this.bringOut(home, () => hop(home, 16));
    } else return;
    Lite.audio?.playAudio('金色砖块');
  }

  private refill(): void {
    const { box, next } = this;
    this.isReady = true;
    if (this.home.active) return;
    Object.assign(next, { active: true, y: box.y });
    next.run(to(0.3, { y: box.y + PEEPS }, backOut));
  }

  private bringOut(house: Node, then: () => void): void {
    const { box } = this;
    const { x, y } = this.places.get(house)!;
    Object.assign(house, { active: true, position: box.position, scale: 0.3 });
    house.run(
      to(COMES_OUT.up, { y: box.y + 130, scale: 0.6 }, backOut),
      to(COMES_OUT.aside, { x }),
      to(COMES_OUT.down, { y, scale: 1 }, backOut),
      call(() => {
        if (house === this.taken) house.getComponent(BoxCollider)!.enabled = true;
        then();
      }),
    );
  }

  /** One knock alone is not enough: two, one right after the other. */
  private readonly showHow = (): void => {
    this.hand.run(to(0.15, { opacity: 255 }), wait(0.8), to(0.2, { opacity: 0 }));
    throb(this.hand);
  };

  private knock(event: TouchEvent): void {
    event.stopPropagation();
    const { home, open } = this;
    const now = clock.now() / 1000;
    Lite.audio?.playAudio('咚咚咚');
    nudge(home, 6);
    if (open.active) return;
    const isPolite = now - this.lastKnock <= KNOCKS;
    this.lastKnock = now;
    this.answer(isPolite ? 'come-in' : 'who-is-it');
    if (!isPolite) {
      this.scheduleOnce(this.showHow, KNOCKS);
      return;
    }
    this.unschedule(this.showHow);
    reveal(open, 0.15);
    home.getComponent(BoxCollider)!.enabled = true;
  }
}
