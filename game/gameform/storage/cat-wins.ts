import { Component, part, type Node, type NodeRef, type PartSpec, type Place } from '../../../engine';
import type { cat } from '../../../art/puppets';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { tellJoke, type Joke } from '../level/joke';
import type { levelMap } from '../level/level-map';

/*
 * The joke of a level whose root has nothing to add to it, told in its scene. Give it to the cat with `with`.
 */

type Gesture = Pick<Joke, 'after' | 'scale' | 'inside' | 'clip'> & { plays: keyof typeof cat.animations };

class CatWin extends Component {
  thing: Node | null = null;
  onto: Node | null = null;
  joke!: Joke;
  /** Where the thing goes. */
  hold: { on?: string; at?: Place; scale?: number; angle?: number } = {};

  override onEnable(): void {
    events.on(FrameworkEvent.GAME_LEVEL_END, this, (isWin) => {
      if (isWin) this.tell();
    });
  }

  override onDisable(): void {
    events.offAll(this);
  }

  private tell(): void {
    const { joke, thing, onto, hold } = this;
    const view = (Lite.myGame.currentLevelMap as levelMap).view;
    tellJoke(this.node, view, { ...joke, ...(thing && { with: { thing, ...hold } }), ...(onto && { onto }) });
  }
}

interface Held extends Omit<Gesture, 'scale'> {
  /** On the head, or before the chest. */
  on: 'head' | 'bust';
  /** From the middle of the neck. */
  at: Place;
  scale: number;
  angle?: number;
}

/** It takes one of the things for itself: a bow, a hat, an ice cream. */
export const takes = (thing: NodeRef, { on, at, scale, angle = 0, ...joke }: Held): PartSpec =>
  part(CatWin, { thing, joke, hold: { on, at, scale, angle } });

/** It jumps into the emptied box, or onto the made bed; `at` is from the middle of that. */
export const leaps = (onto: NodeRef, joke: Gesture & { at: Place }): PartSpec => part(CatWin, { onto, joke });
