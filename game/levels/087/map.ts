import { Armature, bezierTo, call, Component, physics, PhysicsBody, to, together, wait, type Node, type Point } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { nudge, refuse } from '../../gameform/items/feedback';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { levelMap } from '../../gameform/level/level-map';
import type { Watcher } from '../../gameform/tools/watching-cat';
import { letFall, stand } from './bodies';
import { Crate } from './crate';
import { kinds } from './fruits';
import { DROP, JAR, ORANGE } from './places';
import { shake } from './shake';

const FLIGHT = 0.4;
/** From one fruit to the next: two of them don't fit into the mouth. */
const APART = 0.2;
/** … and from there until it is well inside. */
const LANDS = 0.3;
/** Seconds from the cat's first touch to the push that does it, and of the way into the jar. */
const PUSH = { begins: 0.84, flies: 0.5 };
/** All is in: now it has to stay in. The cat can hardly look. */
const SETTLES = 3;
const IDLE_SECONDS = 5;

/** Whatever touches the floor has missed the jar. */
class Floor extends Component {
  then: () => void = () => {};
  onBeginContact(): void {
    this.then();
  }
}

/** All fruit goes into one jar. The cat does the oranges. */
export class levelMap87 extends levelMap {
  cat!: Watcher;
  jarBack!: Node;
  jarFront!: Node;
  /** What is in the jar, or on its way there. */
  fruits!: Node;
  crates!: Node;
  /** The crates and all around them. */
  larder!: Node;
  private jar!: Node;
  private isShaking = false;
  private isPushing = false;
  private released = 0;
  /** Seconds of play, in which fruit flies: a call lets none of it catch up with another. */
  private time = 0;
  /** When the next fruit may be over the mouth. */
  private mouthIsFree = 0;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    physics.load().catch(() => {});
    this.scheduleOnce(() => this.build(), 1.1);
  }

  override update(dt: number): void {
    this.time += dt;
  }

  /** The world stands still from here on. */
  private build(): void {
    const { jar, floor } = stand(this.view);
    this.jar = jar;
    floor.addComponent(Floor).then = this.spill;
    this.jarFront.events.on('touchend', this.shakeJar, this);
    for (const kind of kinds) {
      const crate = this.crates.need(kind.button);
      // Whoever drags a fruit towards the jar means the same as whoever taps.
      crate.events.on(['touchend', 'touchcancel'], (event) => event.isLetGo && this.give(crate.getComponent(Crate)!, kind.radius), this);
    }
    this.scheduleOnce(this.hint, IDLE_SECONDS);
  }

  private give(crate: Crate, radius: number): void {
    const fruit = crate.next();
    const isOrange = fruit?.name === 'orange';
    if (this.isSettled) return;
    if (!fruit || (isOrange && this.isPushing)) {
      refuse(crate.node);
      return;
    }
    Lite.audio?.playAudio('水果');
    this.fruits.addChild(Object.assign(fruit, { position: this.fruits.toLocal(fruit.worldPosition) }));
    crate.count();
    // From here on only the fruit decides.
    if (this.crates.children.every((one) => one.getComponent(Crate)!.isEmpty)) this.onCloseCountdown();
    this.scheduleOnce(this.hint, IDLE_SECONDS);
    if (isOrange) this.pushIn(fruit, radius);
    else this.flyIn(fruit, radius, FLIGHT);
  }

  /** Over the mouth, where it falls. Whoever taps faster than they fall sees them queue. */
  private flyIn(fruit: Node, radius: number, seconds: number): void {
    const arrives = Math.max(this.time + seconds, this.mouthIsFree);
    this.mouthIsFree = arrives + APART;
    this.fly(fruit, this.overMouth, arrives - this.time, () => this.release(fruit, radius));
  }

  private get overMouth(): Point {
    const [x, y] = JAR.at;
    return { x, y: y + JAR.mouth + DROP };
  }

  private fly(fruit: Node, end: Point, seconds: number, done: () => void): void {
    const top = Math.max(fruit.y, end.y) + 70;
    const arch = bezierTo(seconds, [{ x: fruit.x, y: top }, { x: end.x, y: top }, end]);
    fruit.run(together(arch, to(seconds, { scale: 1 })), call(done));
  }

  /** To the edge of its shelf, a look, and over it. */
  private pushIn(orange: Node, radius: number): void {
    const [x, y] = ORANGE;
    const { cat } = this;
    this.isPushing = true;
    this.fly(orange, { x, y }, FLIGHT, () => {
      cat.getComponent(Armature)!.play('pushes', 1);
      orange.run(
        wait(0.12),
        to(0.1, { x: x + 8, angle: -8 }),
        wait(0.2),
        to(0.1, { x: x + 18, angle: -18 }),
        wait(PUSH.begins - 0.52),
        call(() => this.flyIn(orange, radius, PUSH.flies)),
        wait(PUSH.flies),
        call(() => (this.isPushing = false)),
      );
    });
  }

  private release(fruit: Node, radius: number): void {
    if (Lite.myGame.isLevelOver) return;
    letFall(fruit, radius);
    this.cat.lookAt(fruit);
    this.released += 1;
    const all = kinds.reduce((sum, { count }) => sum + count, 0);
    if (this.released < all) return;
    this.scheduleOnce(() => this.isSettled || this.cat.feel('hides'), 0.5);
    this.scheduleOnce(() => this.isSettled || this.onGameOver(true), SETTLES);
  }

  private shakeJar(): void {
    if (this.isShaking) return;
    this.isShaking = true;
    this.scheduleOnce(this.hint, IDLE_SECONDS);
    // What is still in the air would miss the mouth.
    const inTheAir = Math.max(0, this.mouthIsFree + LANDS - this.time);
    this.scheduleOnce(() => shake([this.jar, this.jarBack, this.jarFront], () => (this.isShaking = false)), inTheAir);
  }

  private readonly spill = (): void => {
    if (!this.isSettled) events.send(FrameworkEvent.ERROR_GAME_OVER, undefined);
  };

  /** Whatever happens to the jar now, the fruit goes with it. */
  override onGameOver(isWin: boolean): void {
    for (const { components } of this.fruits.children) for (const part of components) if (part instanceof PhysicsBody) part.enabled = false;
    super.onGameOver(isWin);
  }

  /** A crate that still has something moves a little. */
  private readonly hint = (): void => {
    if (this.isSettled) return;
    const next = this.crates.children.find((node) => !node.getComponent(Crate)!.isEmpty);
    if (next) nudge(next, 12);
    this.scheduleOnce(this.hint, IDLE_SECONDS);
  };

  protected override get win(): WinEnding {
    const { view, larder } = this;
    return {
      scene: [
        { leaves: larder, over: 'right' },
        { after: 0.2, moves: view, to: { x: -JAR.at[0] * view.scale } },
      ],
      clips: ['变干净', '收纳成功'],
      sparkle: { at: [JAR.at[0], 0] },
      cat: { plays: 'sitsDown', onto: this.jarFront, at: [0, JAR.height / 2 - 14], scale: 0.66, after: 0.3 },
      result: 3.4,
    };
  }

  protected override get loss(): LossEnding {
    return { ...usualLoss(this), sweeps: [this.fruits] };
  }
}
