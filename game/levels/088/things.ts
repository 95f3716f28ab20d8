import { frame, type NodeRef, type Place } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Thing } from '../../gameform/storage/things';
import { compartments } from './sizes';

/** Everything comes out of the basket. */
const lies: Place = [0, 0];

/** What each compartment holds, from the upper left to the lower right, and its height. */
const stock: readonly (readonly [shows: string, height: number, count: number])[] = [
  ['fishChips', 100, 2],
  ['cherrySoda', 88, 2],
  ['shrimpChips', 100, 2],
  ['milk', 100, 2],
  ['noodles', 84, 2],
  ['cornPuffs', 100, 2],
  ['lemonSoda', 88, 2],
  ['sticks', 98, 2],
  ['crabNoodles', 84, 2],
  ['chilliChips', 100, 2],
  ['grapeSoda', 88, 2],
  ['sweets', 90, 2],
  ['popcorn', 112, 1],
  ['gumballs', 112, 1],
  ['cake', 112, 1],
  ['takeaway', 112, 1],
  ['bubbleTea', 112, 1],
];

export const areaOf = (index: number): string => `area${index + 1}`;

/** Let go anywhere in its compartment, a thing finds its place there. */
const snacks = stock.flatMap(([shows, height, count], index): Thing[] => {
  const { x, floor } = compartments[index]!;
  const places = count === 1 ? [x] : [x - 34, x + 34];
  const anywhereOn: NodeRef = `#${areaOf(index)}`;
  return places.map((at) => ({ shows, name: shows, place: [at, floor + height / 2], lies, anywhereOn }));
});

export const tinPlace: Place = [446, -262];

/** Given to the cat, it is open at once. */
const tin: Thing = {
  shows: 'tin',
  name: 'tin',
  place: tinPlace,
  lies,
  anywhereOn: '#catArea',
  fitted: frame('openTin'),
  slipsIn: true,
  swaps: true,
  then: () => Lite.audio?.playAudio('喵'),
};

export { snacks, tin };
