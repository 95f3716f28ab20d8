import { node, part, picture, type NodeSpec } from '../../../engine';
import { Shadow } from './shadow';

/** A thing that lies about, and the place that waits for it. */
export interface Thing {
  /** The picture; `withPlaces` makes those of its empty place and its shadow. */
  shows: string;
  /** Slots and things of one name belong together; its number when left out. A word in it can tell a special kind. */
  name?: string;
  place: readonly [x: number, y: number];
  /** How it stands in its place. */
  stands?: number;
  lies: readonly [x: number, y: number];
  /** How it lies about. */
  leans?: number;
}

const nameOf = ({ name }: Thing, index: number): string => name ?? String(index + 1);

/** What the player sees of the empty places. */
export function emptyPlaces(things: readonly Thing[]): NodeSpec {
  return node('emptyPlaces', {}, things.map(({ shows, place, stands }) => picture(`${shows}-slot`, { at: place, angle: stands })));
}

/** The places themselves: never seen, only measured. They take the size of their picture. */
export function slots(things: readonly Thing[]): NodeSpec {
  const places = things.map((thing, index) => picture(nameOf(thing, index), { shows: thing.shows, at: thing.place, angle: thing.stands }));
  return node('hideItemNode', { id: 'hideItemNode' }, places);
}

export function looseThings(things: readonly Thing[]): NodeSpec {
  const loose = things.map((thing, index) => picture(nameOf(thing, index), { shows: thing.shows, at: thing.lies, angle: thing.leans, with: [part(Shadow)] }));
  return node('showItemNode', { id: 'showItemNode' }, loose);
}
