import { Container, Matrix } from 'pixi.js';
import { frames } from '../assets/frames';
import { Component } from '../scene/component';
import type { Point } from '../scene/matrix';
import type { Placed } from '../scene/placed';
import { drawApart } from '../time/random';
import { oneOf, type Emission } from './emission';
import { Speck } from './speck';

const place = new Matrix();

/**
 * A particle effect: begins whenever it is shown and ends by itself. Plain sprites share their atlas's draw call with
 * everything else; up to a few hundred of them, a particle container is no cheaper.
 */
export class Particles extends Component {
  /** Whose pictures it shows; a prefab gives its own. */
  bundle = '';
  emits: Emission | null = null;
  /** Of what clings: whether there is a thing under a point of the world. */
  holds: (worldPoint: Point) => boolean = () => true;
  private readonly layer = new Container();
  private readonly specks: Speck[] = [];
  private next = 0;
  private time = 0;
  private owed = 0;
  /** Where its own row of numbers goes on. */
  private luck = 0;

  /** From the beginning, without what flies from before. */
  restart(): void {
    for (const speck of this.specks) speck.end();
    this.time = 0;
    this.owed = 0;
    // Two of a kind differ.
    this.luck = Math.round(this.node.x * 31 + this.node.y);
    this.burst(this.emits?.burst ?? 0);
  }

  /** That many more at once. */
  burst(count: number): void {
    this.follow();
    for (; count > 0; count--) this.add();
    this.schedule(this.step);
  }

  /** No more come; those that fly end their way. */
  stop(): void {
    this.time = Infinity;
  }

  override onLoad(): void {
    this.node.art.addChild(this.layer);
  }

  override onEnable(): void {
    this.restart();
  }

  override onDestroy(): void {
    if (!this.layer.destroyed) this.layer.destroy({ children: true });
  }

  /** Scheduled only while something flies or will. */
  private readonly step = (dt: number): void => {
    const { emits } = this;
    if (!emits) return this.unschedule(this.step);
    const { rate = 0, duration = Infinity } = emits;
    this.follow();
    let flying = false;
    for (const speck of this.specks) {
      if (speck.alive) speck.move(emits, dt);
      if (speck.alive && emits.clings && !this.holds({ x: speck.quad.x, y: -speck.quad.y })) speck.end();
      flying ||= speck.alive;
    }
    this.time += dt;
    const emitting = rate > 0 && this.time < duration;
    if (emitting) for (this.owed += rate * dt; this.owed >= 1; this.owed--) this.add();
    if (!emitting && !flying) this.unschedule(this.step);
  };

  private add(): void {
    this.luck = drawApart(this.luck, this.addOne);
  }

  private readonly addOne = (): void => {
    const { emits, specks } = this;
    const frame = emits && frames.get(oneOf(emits.shows), this.bundle);
    if (!emits || !frame) return;
    const { max = 150 } = emits;
    let speck = specks[this.next];
    if (!speck || (speck.alive && specks.length < max)) {
      speck = new Speck();
      specks.push(speck);
      this.layer.addChild(speck.quad);
    } else this.next = (this.next + 1) % specks.length;
    // When all that may fly do, the oldest starts again.
    speck.begin(emits, frame, place);
  };

  /** Finds where the emitter stands in the space of its particles. */
  private follow(): void {
    place.identity();
    if (this.emits?.space !== 'world') return;
    for (let node: Placed | null = this.node; node; node = node.parent) {
      node.view.updateLocalTransform();
      place.prepend(node.view.localTransform);
    }
    // The layer undoes every move of the nodes above it.
    this.layer.setFromMatrix(inverse.copyFrom(place).invert());
  }
}

const inverse = new Matrix();
