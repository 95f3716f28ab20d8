import { Component } from '../scene/component';
import type { Node } from '../scene/node';
import { Limb } from './limb';
import type { Animation, Bone, Puppet } from './puppet';
import { CHANNELS, Score, valueAt } from './score';

/** Seconds in which one animation passes into the next. */
const BLEND = 0.15;

/**
 * Shows a puppet and plays its animations. Its node tells of 'animationloop' after each round and of 'animationend'
 * after the last, with the animation's name.
 */
export class Armature extends Component {
  /** Whose pictures it shows; a prefab gives its own. */
  bundle = '';
  /** Plays from the first show on, unless code has chosen another by then. */
  plays = '';
  private data: Puppet | null = null;
  private limbs: Limb[] = [];
  private score: Score | null = null;
  private animation: Animation | null = null;
  private name: string | null = null;
  private roundsLeft = 0;
  private time = 0;
  /** Seconds since the change of animation. */
  private age = BLEND;
  private seen = false;
  /** All values of all bones: at rest, at the last change of animation, wanted, and as they stand. */
  private rest = new Float64Array();
  private from = new Float64Array();
  private goal = new Float64Array();
  private now = new Float64Array();

  get puppet(): Puppet | null {
    return this.data;
  }
  set puppet(puppet: Puppet | null) {
    this.clear();
    this.data = puppet;
    this.stop();
    this.build(puppet ?? { bones: {}, animations: {} });
  }

  /** The animation that runs now. */
  get playing(): string | null {
    return this.name;
  }

  /** The node of a bone: what hangs on it goes along. */
  bone(name: string): Node {
    const limb = this.limbs.find(({ node }) => node.name === name);
    if (!limb) throw new Error(`"${this.node.name}" has no bone "${name}"`);
    return limb.node;
  }

  /** From its start, also when it plays already. Without `times`, as often as the animation itself says. */
  play(name: string, times?: number): void {
    const animation = this.data?.animations[name];
    if (!animation) {
      console.warn(`"${this.node.name}" has no animation "${name}"`);
      return;
    }
    this.name = name;
    this.animation = animation;
    this.score = new Score(animation, Object.keys(this.data!.bones), this.rest);
    this.roundsLeft = times ?? animation.times ?? Infinity;
    this.time = 0;
    this.age = this.seen ? 0 : BLEND;
    this.from.set(this.now);
    this.goal.set(this.rest);
    for (const [index, limb] of this.limbs.entries()) if (!this.score.swaps.some(({ bone }) => bone === index)) limb.show();
  }

  /** Stands still as it is. */
  stop(): void {
    this.name = null;
    this.animation = null;
  }

  override onLoad(): void {
    if (this.plays && !this.name) this.play(this.plays);
  }

  override onEnable(): void {
    // What was hidden has no pose that anyone remembers: it starts afresh.
    this.seen = false;
  }

  override onDestroy(): void {
    this.clear();
  }

  override update(dt: number): void {
    const { animation, name } = this;
    if (!animation || !name) return;
    this.time += dt;
    this.age += dt;
    let rounds = 0;
    while (this.time >= animation.seconds && this.roundsLeft > 0) {
      rounds += 1;
      this.roundsLeft -= 1;
      if (this.roundsLeft > 0) this.time -= animation.seconds;
    }
    this.pose(Math.min(this.time, animation.seconds));
    if (rounds > 0) this.tell(animation, name, rounds);
  }

  private tell(animation: Animation, name: string, rounds: number): void {
    const ended = this.roundsLeft <= 0;
    if (ended) this.stop();
    for (; rounds > 0; rounds--) this.node.events.emit('animationloop', name);
    if (!ended) return;
    this.node.events.emit('animationend', name);
    // Whoever heard of the end may have chosen what comes next.
    if (animation.then && !this.name && this.isValid) this.play(animation.then);
  }

  private pose(time: number): void {
    const { goal, from, now, limbs } = this;
    for (const move of this.score!.moves) goal[move.slot] = valueAt(move, time);
    const part = Math.min(1, this.age / BLEND);
    for (let slot = 0; slot < now.length; slot++) {
      const value = from[slot]! + (goal[slot]! - from[slot]!) * part;
      if (value === now[slot]) continue;
      now[slot] = value;
      limbs[Math.floor(slot / CHANNELS.length)]!.node[CHANNELS[slot % CHANNELS.length]!] = value;
    }
    for (const { bone, looks } of this.score!.swaps) {
      let index = looks.length - 1;
      while (index > 0 && looks[index]![0] > time) index -= 1;
      limbs[bone]!.show(looks[index]![1]);
    }
    this.seen = true;
  }

  private clear(): void {
    for (const { node } of this.limbs) node.destroy();
  }

  private build({ bones }: Puppet): void {
    const byName = new Map<string, Limb>();
    for (const [name, bone] of Object.entries<Bone>(bones)) {
      const parent = bone.on === undefined ? null : byName.get(bone.on);
      if (parent === undefined) throw new Error(`bone "${name}" comes before "${bone.on}", which carries it`);
      const limb = new Limb(name, bone, bone.on === undefined ? null : bones[bone.on]!, this.bundle);
      (parent?.node ?? this.node).addChild(limb.node);
      byName.set(name, limb);
    }
    this.limbs = [...byName.values()];
    this.rest = Float64Array.from(this.limbs.flatMap(({ node }) => CHANNELS.map((channel) => node[channel])));
    this.from = this.rest.slice();
    this.goal = this.rest.slice();
    this.now = this.rest.slice();
  }
}
