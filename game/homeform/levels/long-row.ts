import { Component, type Node } from '../../../engine';
import type { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';

/** Beyond the edges, so that a swipe finds its cards ready: while the row moves, and while it rests. */
const AHEAD = { moving: 200, resting: 800 };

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
  private lastMiddle = NaN;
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
    let middle = 0;
    for (let node: Node = this.node; node !== this.window; node = node.parent!) middle -= node.x;
    const isResting = middle === this.lastMiddle;
    this.lastMiddle = middle;
    const [left, right] = this.reach(middle, AHEAD.resting);
    for (const place of this.shown.keys()) if (place < left || place > right) this.leave(place);
    // One in each frame: a screenful at once would hold it up.
    const next = this.missing(middle, AHEAD.moving) ?? (isResting ? this.missing(middle, AHEAD.resting) : undefined);
    if (next !== undefined) this.enter(next);
  }

  /** The first and the last place that are to be seen, or nearly. */
  private reach(middle: number, ahead: number): [number, number] {
    const half = this.window.width / 2 + ahead;
    return [Math.max(0, this.placeAt(middle - half)), Math.min(this.places.length - 1, this.placeAt(middle + half))];
  }

  private missing(middle: number, ahead: number): number | undefined {
    const [first, last] = this.reach(middle, ahead);
    for (let place = first; place <= last; place++) if (!this.shown.has(place)) return place;
    return undefined;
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
