import {
  node,
  part,
  picture,
  type MakeableClass,
  type NodeOptions,
  type NodeSpec,
  type PartSpec,
  type PictureRef,
  type Place,
  type Props,
} from '../../../engine';
import { rotate } from '../items/geometry';
import { levelCombItem } from '../items/level-comb-item';
import { levelDropItem } from '../items/level-drop-item';
import { levelPutItem } from '../items/level-put-item';
import { Shadow } from './shadow';

const RULES = [
  'fits',
  'anywhereOn',
  'after',
  'before',
  'behind',
  'when',
  'into',
  'under',
  'fixed',
  'swaps',
  'showsPlace',
  'bin',
  'fitted',
  'slipsIn',
  'goesHome',
  'rests',
  'then',
] as const;

/** How a thing is put away, where that is more than to snap onto its place: `levelPutItem` tells what each one means. */
type Rules = Pick<Props<levelPutItem>, (typeof RULES)[number]>;

/** Something that lies about. Others refer to it by its picture: `after: ['#plank']`. */
export interface LooseThing extends Rules {
  /** The picture; `withPlaces` and `withShadows` make that of its shadow. */
  shows: string;
  /** Its number when left out. A word in it can tell a special kind. */
  name?: string;
  lies: Place;
  /** How it lies about. */
  leans?: number;
  /** What has to go into it first; their places are seen from its middle. */
  parts?: readonly Thing[];
  /** What else hangs on it. */
  children?: readonly NodeSpec[];
  /** A variant of `levelPutItem` that is its own. */
  item?: MakeableClass<levelPutItem>;
  /** What else it does. */
  with?: readonly PartSpec[];
}

/** A thing and the place that waits for it. Places and things of one name belong together. */
export interface Thing extends LooseThing {
  place: Place;
  /** How it stands in its place. */
  stands?: number;
  /** How its empty place looks, when that is for more than the thing itself. */
  full?: string;
}

const nameOf = ({ name }: LooseThing, index: number): string => name ?? String(index + 1);

/** The picture of a thing that is put away. */
const inPlace = ({ shows, fitted }: Thing): string => (fitted as PictureRef | undefined)?.picture ?? shows;

/** What the player sees of the empty places. */
export function emptyPlaces(things: readonly Thing[]): NodeSpec {
  return node(
    'emptyPlaces',
    {},
    things.map((thing) => picture(`${thing.full ?? inPlace(thing)}-slot`, { at: thing.place, angle: thing.stands })),
  );
}

/** The places themselves: never seen, only measured. They take the size of their picture. */
export function slots(things: readonly Thing[]): NodeSpec {
  return node('hideItemNode', { id: 'hideItemNode' }, things.map(slot));
}

export function looseThings(things: readonly LooseThing[]): NodeSpec {
  return node('showItemNode', { id: 'showItemNode' }, things.map(looseThing));
}

/** What belongs nowhere: it goes over an edge of the screen, or into its `bin`. */
export function rubbish(things: readonly LooseThing[]): NodeSpec {
  const thrownAway = things.map((thing) => ({ item: levelDropItem, ...thing }));
  return node('dropItemNode', { id: 'dropItemNode' }, thrownAway.map(looseThing));
}

/**
 * All of it, as most levels lay it out. Over the area, a thing in the hand stands as in its place. What is thrown away
 * lies on top.
 */
export function mess(things: readonly Thing[], area: NodeOptions, thrownAway: readonly LooseThing[] = []): NodeSpec[] {
  return [emptyPlaces(things), node('areaNode', area), looseThings(things), rubbish(thrownAway), slots(things)];
}

function slot(thing: Thing, index: number): NodeSpec {
  return picture(nameOf(thing, index), { shows: inPlace(thing), at: thing.place, angle: thing.stands });
}

function looseThing(thing: LooseThing, index: number): NodeSpec {
  const { shows, lies, leans, parts, children, with: more = [] } = thing;
  return picture(
    nameOf(thing, index),
    { id: shows, shows, at: lies, angle: leans, with: [part(Shadow), ...ownItem(thing), ...more] },
    parts ? [...insides(thing, parts), ...(children ?? [])] : children,
  );
}

/** Of a thing that says nothing of itself, the level's map knows what it is. */
function ownItem(thing: LooseThing): PartSpec[] {
  const rules: Rules = Object.fromEntries(RULES.filter((rule) => rule in thing).map((rule) => [rule, thing[rule]]));
  if (!thing.item && Object.keys(rules).length === 0) return [];
  return [part(thing.item ?? (thing.parts ? levelCombItem : levelPutItem), rules)];
}

/** A container has places and loose parts of its own, which lie anywhere in the level. */
function insides({ lies, leans = 0 }: LooseThing, parts: readonly Thing[]): NodeSpec[] {
  const seen = parts.map((inner) => ({ ...inner, lies: seenFrom(lies, leans, inner.lies) }));
  return [
    emptyPlaces(parts),
    node('hideItemNode', {}, parts.map(slot)),
    node('areaNode', { size: [290, 170] }),
    node('showItemNode', {}, seen.map(looseThing)),
  ];
}

/** A place of the level as something sees it that lies at `origin` and leans. */
function seenFrom(origin: Place, leans: number, place: Place): Place {
  const { x, y } = rotate({ x: place[0] - origin[0], y: place[1] - origin[1] }, -leans);
  return [x, y];
}
