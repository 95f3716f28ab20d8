import { Component, type Node } from '../../../engine';
import type { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';

/** Beyond the edges, so that a quick swipe finds its cards ready. */
const AHEAD = 200;

/** A row of equal places, as long as its list. Only those in sight hold an entity; the pool carries it from place to place. */
export class LongRow extends Component {
  /** Shown at each place, with what the list says about that place. */
  entity!: string;
  /** From one place to the next. */
  step!: number;
  /** Before the first place and after the last. */
  margin = 0;
  /** Through which the row is seen. */
  window!: Node;
  private places: readonly object[] = [];
  private readonly shown = new Map<number, EntityLogic>();

  /** It moves as one: its things need not be worked out one by one. */
  override onLoad(): void {
    this.node.view.enableRenderGroup();
  }

  fill(places: readonly object[]): void {
    this.clear();
    this.places = places;
    this.node.width = 2 * this.margin + this.step * places.length;
  }

  clear(): void {
    for (const entity of this.shown.values()) Lite.entity.hideEntity(entity);
    this.shown.clear();
  }

  /** The middle of a place, in the row's own measure. */
  middleOf(place: number): number {
    return this.node.box.x + this.margin + this.step * (place + 0.5);
  }

  override update(): void {
    const half = this.window.width / 2 + AHEAD;
    let middle = 0;
    for (let node: Node = this.node; node !== this.window; node = node.parent!) middle -= node.x;
    const first = Math.max(0, this.placeAt(middle - half));
    const last = Math.min(this.places.length - 1, this.placeAt(middle + half));
    for (const place of this.shown.keys()) if (place < first || place > last) this.leave(place);
    for (let place = first; place <= last; place++) {
      if (this.shown.has(place)) continue;
      this.enter(place);
      // One in each frame: a screenful at once would hold it up.
      return;
    }
  }

  private placeAt(x: number): number {
    return Math.floor((x - this.node.box.x - this.margin) / this.step);
  }

  private enter(place: number): void {
    const entity = Lite.entity.showEntity(this.entity, this.node, { ...this.places[place], x: this.middleOf(place) });
    if (entity) this.shown.set(place, entity);
  }

  private leave(place: number): void {
    Lite.entity.hideEntity(this.shown.get(place));
    this.shown.delete(place);
  }
}
