import { Armature, bezierTo, Component, part, type Node, type NodeRef, type PartSpec, type Place } from '../../../engine';
import type { cat } from '../../../art/puppets';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { land } from '../items/feedback';

/*
 * What the cat of a level does when all is tidy, each level its own. Give it to the cat with `with`.
 */

/** When the wave of joy has passed. */
const SECONDS = { wait: 1.7, take: 0.5, leap: 0.55 };
const LEAP_HEIGHT = 210;

interface Gesture {
  plays: keyof typeof cat.animations;
  /** Seconds after the win. */
  after?: number;
}

abstract class CatWin extends Component {
  gesture!: Gesture;

  override onEnable(): void {
    events.on(FrameworkEvent.GAME_LEVEL_END, this, (isWin) => {
      if (isWin) this.scheduleOnce(() => this.begin(), this.gesture.after ?? SECONDS.wait);
    });
  }

  override onDisable(): void {
    events.offAll(this);
  }

  protected abstract move(): void;

  private begin(): void {
    this.move();
    this.getComponent(Armature)!.play(this.gesture.plays);
  }
}

interface Held extends Gesture {
  /** On the head, or before the chest. */
  on: 'head' | 'bust';
  /** From the middle of the neck. */
  at: Place;
  scale: number;
  angle?: number;
}

class Takes extends CatWin {
  declare gesture: Held;
  thing!: Node;

  protected override move(): void {
    const { thing } = this;
    const { on, at, scale, angle = 0 } = this.gesture;
    const take = (): void => {
      thing.moveInto(this.getComponent(Armature)!.bone(on));
      Object.assign(thing, { position: { x: at[0], y: at[1] }, zIndex: 1, scale, angle });
    };
    land(thing, take, SECONDS.take);
  }
}

/** It takes one of the things for itself: a bow, a hat, an ice cream. */
export const takes = (thing: NodeRef, gesture: Held): PartSpec => part(Takes, { thing, gesture });

interface Leap extends Gesture {
  /** Where it sits, from the middle of what it jumps onto. */
  at: Place;
}

/** In an arch, to a place on something. */
export function leapOnto(node: Node, onto: Node, [x, y]: Place): void {
  const seat = node.parent!.toLocal(onto.toWorld({ x, y }));
  const top = Math.max(seat.y, node.y) + LEAP_HEIGHT * node.scale;
  node.run(bezierTo(SECONDS.leap, [{ x: node.x, y: top }, { x: seat.x, y: top }, seat]));
}

class Leaps extends CatWin {
  declare gesture: Leap;
  onto!: Node;

  protected override move(): void {
    leapOnto(this.node, this.onto, this.gesture.at);
  }
}

/** It jumps into the emptied box, or onto the made bed. */
export const leaps = (onto: NodeRef, gesture: Leap): PartSpec => part(Leaps, { onto, gesture });
