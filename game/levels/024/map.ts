import { Armature, backIn, call, hide, screen, sineInOut, to, wait, type Action, type Node, type Point } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { callOut, hop, land } from '../../gameform/items/feedback';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { tellJoke } from '../../gameform/level/joke';
import { fade, vanish } from '../../gameform/level/moves';
import { HANGS } from '../../gameform/screen/cat-reactions';
import { StorageMap } from '../../gameform/storage/storage-map';
import { Contents } from './contents';

/** Where the cat waits for its fish. */
const OUT = { x: -274, y: -112 };
/** Units that its tail is drawn in before it comes out. */
const TAIL_WAY = 200;
const SECONDS = { tailShows: 1, walk: 2, patience: 5, eat: 2.6, untilLoss: 1 };

/** A room full of rubbish is sorted into four bins, and the cat that lurks behind the armchair gets the fish. */
export class levelMap24 extends StorageMap {
  binsNode!: Node;
  tailNode!: Node;
  animNode!: Node;
  /** What it thinks of until it gets it. */
  wishNode!: Node;
  /** On its way, waiting, eating or going back. */
  isCatOut = false;
  private hasFish = false;
  private taps = 0;
  private lair = { x: 0, y: 0 };
  private tailAt = 0;

  protected override get win(): WinEnding {
    return { scene: [{ does: () => this.takeArmchair() }], sparkle: null, clips: ['变干净', '收纳成功'], result: 3.4 };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode, this.dropItemNode], towards: 'right', rest: 1 };
  }

  override onLoad(): void {
    this.tailNode.events.on('touchstart', this.onBtnTail, this);
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_MIAO_ANIM, this, this.hideTail);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.lair = this.animNode.position;
    this.tailAt = this.tailNode.x;
    this.tailNode.active = false;
    this.scheduleOnce(() => {
      this.tailNode.active = true;
      this.remind();
    }, SECONDS.tailShows);
  }

  get bins(): readonly Node[] {
    return this.binsNode.children;
  }

  protected override get tidied(): readonly Node[] {
    return this.bins;
  }

  /** What still holds something calls first. Whoever pauses is told of the cat as well. */
  protected override remind(): void {
    if (this.isSettled) return;
    const full = this.left.filter((thing) => thing.getComponent(Contents)?.isEmpty === false);
    if (full.length > 0) full.forEach(callOut);
    else super.remind();
    this.ask();
  }

  /** Where the cat takes a fish that was thrown away: it may hang from the upper edge. */
  get mouth(): Point {
    const { x, y } = this.animNode;
    if (this.isCatOut) return { x, y: y + 80 };
    return this.view.toLocal({ x: screen.width / 2 + HANGS.x, y: screen.height / 2 + HANGS.mouth });
  }

  /** The cat makes itself noticed: there is something for it. */
  ask(): void {
    if (this.isCatOut) hop(this.animNode, 20);
    else if (!this.hasFish) this.wag();
  }

  /** It is seen at once, and decides the level a moment later. */
  wrongBin(): void {
    this.callCat();
    this.endOffers();
    this.scheduleOnce(() => this.onErrorGameOver(), SECONDS.untilLoss);
  }

  /** The first tap makes it wag, the second calls the cat. */
  onBtnTail(): void {
    if (this.isCatOut || this.hasFish || this.isSettled) return;
    this.taps += 1;
    if (this.taps < 2) this.wag();
    else this.comeOut();
  }

  /** Wherever it is, it takes the fish, and eats in the open. */
  eatFish(fish: Node): void {
    const { animNode } = this;
    this.hasFish = true;
    vanish(this.wishNode);
    this.unschedule(this.goAway);
    // It may have been given to the one that peeps over the armchair.
    if (!this.isCatOut) this.drawIn();
    this.isCatOut = true;
    animNode.stopActions();
    const way = Math.hypot(OUT.x - animNode.x, OUT.y - animNode.y) / Math.hypot(OUT.x - this.lair.x, OUT.y - this.lair.y);
    if (way > 0) this.figure.play('walk');
    animNode.run(
      to(SECONDS.walk * way, OUT),
      call(() => this.eat(fish)),
    );
    land(fish, () => {
      fish.moveInto(this.figure.bone('bust'));
      Object.assign(fish, { position: { x: 0, y: 112 }, scale: 1.5, angle: 0, zIndex: 1 });
    });
    Lite.audio?.playAudio('胜利喵');
  }

  /** All is tidy, and it has had its fish: unless it is still at that, it lies down. */
  private takeArmchair(): void {
    if (this.isCatOut) return;
    fade(this.tailNode, 0.2);
    tellJoke(this.animNode, this.view, { plays: 'fallsAsleep', onto: this.view.need('armchair'), at: [0, -34], scale: 0.6 });
  }

  private eat(fish: Node): void {
    this.figure.play('eat', 1);
    fish.run(wait(0.6), to(0.9, { scale: 0.2, y: 128 }, backIn), hide);
    if (!this.isSettled) this.scheduleOnce(this.goAway, SECONDS.eat);
  }

  private get figure(): Armature {
    return this.animNode.getComponent(Armature)!;
  }

  protected override get busyCat(): Node | null {
    return this.isCatOut ? this.animNode : null;
  }

  private hideTail(): void {
    this.tailNode.run(to(0.2, { opacity: 0 }), wait(2.4), to(0.3, { opacity: 255 }));
  }

  private wag(): void {
    this.tailNode.run(to(0.2, { angle: 22 }, sineInOut), to(0.2, { angle: -22 }, sineInOut), to(0.2, { angle: 0 }, sineInOut));
  }

  /** Its tail hangs out only while it hides. */
  private drawIn(...then: Action[]): void {
    this.tailNode.run(to(0.5, { x: this.tailAt - TAIL_WAY }, sineInOut), ...then);
  }

  private comeOut(): void {
    const { animNode } = this;
    this.taps = 0;
    this.isCatOut = true;
    const waits = (): void => {
      Lite.audio?.playAudio('喵');
      this.figure.play('idle');
      this.scheduleOnce(this.goAway, SECONDS.patience);
    };
    this.drawIn(
      call(() => {
        // It was quicker: it got its fish behind the armchair.
        if (this.hasFish) return;
        animNode.stopActions();
        animNode.position = this.lair;
        this.figure.play('walk');
        animNode.run(to(SECONDS.walk, OUT), call(waits));
      }),
    );
  }

  private readonly goAway = (): void => {
    if (this.isSettled) return;
    const { tailNode, animNode } = this;
    const arrive = (): void => {
      this.isCatOut = false;
      this.figure.play('idle');
      if (!this.hasFish) tailNode.run(to(0.5, { x: this.tailAt }, sineInOut));
    };
    this.figure.play('walk');
    animNode.run(to(SECONDS.walk, this.lair), call(arrive));
  };
}
