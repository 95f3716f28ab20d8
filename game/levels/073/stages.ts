import { backOut, BoxCollider, call, change, clock, forever, make, Node, part, picture, to, wait, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { MoveControl } from '../../core/mover/move-control';
import { hop, nudge, throb } from '../../gameform/items/feedback';
import { fade, reveal } from '../../gameform/level/moves';
import { Stage } from './stage';

const RISES = 0.5;
const CLOUD = 180;
const EAGLE = { first: 1.5, crosses: 7, rests: 1, from: 840 };

/** A sign says "jump". Whoever walks into the pit is lifted out of it, and whoever jumps meets a cloud. */
export class PitStage extends Stage {
  lift!: Node;
  /** They look sharp, and are made of cardboard. */
  spikes!: Node;
  eagle!: Node;
  clouds!: Node;
  bundle = '';
  private bottom: number | null = null;

  protected override reset(): void {
    const { lift, spikes, clouds } = this;
    this.bottom ??= lift.y;
    lift.stopActions();
    lift.y = this.bottom;
    Object.assign(spikes, { active: true, scaleY: 1, opacity: 255 });
    clouds.destroyChildren();
    this.scheduleOnce(() => this.fly(), EAGLE.first);
  }

  override jumped(): void {
    const { x, y } = this.runner.node;
    const collider = part(BoxCollider, { group: 'enemy', size: { width: 120, height: 60 } });
    const cloud = make(picture('cloud', { at: [x, y + CLOUD], scale: 0.3, with: [collider] }), this.bundle);
    this.clouds.addChild(cloud);
    cloud.run(to(0.12, { scale: 1 }, backOut));
  }

  override triggered(count: number): void {
    if (count > 1) return;
    const { lift, spikes } = this;
    spikes.run(to(0.15, { scaleY: 0.05 }), to(0.05, { opacity: 0 }));
    const rise = (y: number): void => {
      lift.y = y;
      this.carry();
    };
    lift.run(wait(0.15), change(RISES, this.bottom!, this.bottom! + lift.height, rise));
  }

  /** Where few frames are drawn it would rise through the cat. */
  private carry(): void {
    const { lift, runner } = this;
    const top = lift.y + lift.height / 2;
    if (Math.abs(runner.node.x - lift.x) >= lift.width / 2 || runner.node.y >= top) return;
    runner.node.y = top;
    runner.getComponent(MoveControl)!.velocityY = 0;
  }

  private fly(): void {
    const { eagle } = this;
    const cry = call(() => void Lite.audio?.playAudio('老鹰叫声'));
    eagle.stopActions();
    eagle.active = true;
    eagle.x = EAGLE.from;
    eagle.run(forever(cry, to(EAGLE.crosses, { x: -EAGLE.from }), wait(EAGLE.rests), to(0, { x: EAGLE.from })));
  }
}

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
    this.unschedule(this.showHow);
    if (!isPolite) {
      this.scheduleOnce(this.showHow, KNOCKS);
      return;
    }
    reveal(open, 0.15);
    home.getComponent(BoxCollider)!.enabled = true;
  }
}

/** When the next temptation comes, and when the cat goes by itself. */
const TEMPTS = { start: 5, prize: 6.3, lost: 6.3 };
const MEAL = { eats: 1.5, then: 1 };

/** Everything on the screen wants to be tapped. Whoever can leave it alone has won. */
export class HandsOffStage extends Stage {
  title!: Node;
  popUps!: Node;
  bowl!: Node;
  fish!: Node;
  /** Lies over everything, the buttons too. */
  glass!: Node;
  private isOver = false;

  override onLoad(): void {
    this.glass.events.on('touchstart', this.touched, this);
  }

  protected override reset(): void {
    const { title, bowl, fish } = this;
    for (const thing of [title, bowl, fish]) Object.assign(thing, { active: true, opacity: 255 });
    this.glass.active = true;
    this.runner.rest();
    this.tempt('start');
    this.scheduleOnce(() => {
      fade(title, 0.4);
      this.tempt('prize');
    }, TEMPTS.start);
    this.scheduleOnce(() => this.walk(), TEMPTS.start + TEMPTS.prize);
  }

  /** By a finger or a key. */
  readonly touched = (): void => {
    const { runner } = this;
    if (runner.isHit || !runner.node.active || this.isOver) return;
    this.unscheduleAll();
    this.tempt(null);
    runner.rest();
    runner.callStone();
  };

  override triggered(count: number): void {
    const { runner, bowl, fish } = this;
    runner.rest();
    runner.does('chi');
    Lite.audio?.playAudio('吃');
    this.scheduleOnce(() => {
      fade(count === 1 ? bowl : fish, 0.2);
      if (count === 1) this.faint();
      else this.rejoice();
    }, MEAL.eats);
  }

  /** Too much, too fast: it only sleeps. */
  private faint(): void {
    Lite.audio?.playAudio('吃东西猫叫');
    this.runner.does('shui');
    this.scheduleOnce(() => this.tempt('lost'), MEAL.then);
    this.scheduleOnce(() => this.walk(), MEAL.then + TEMPTS.lost);
  }

  private rejoice(): void {
    this.isOver = true;
    this.runner.does('kaixin1');
    this.scheduleOnce(() => this.done(), MEAL.then);
  }

  private walk(): void {
    this.tempt(null);
    this.runner.isBusy = false;
    this.runner.go(1);
  }

  private tempt(name: string | null): void {
    for (const one of this.popUps.children) {
      one.stopActions();
      one.active = one.name === name;
      if (one.active) {
        one.scale = 0.5;
        one.run(to(0.2, { scale: 1.1 }), to(0.1, { scale: 1 }));
      }
    }
  }
}
