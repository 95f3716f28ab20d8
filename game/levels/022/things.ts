import { frame } from '../../../engine';
import { Common } from '../../core/common/common';
import { nearest, within, type Fit } from '../../gameform/items/fits';
import type { LooseThing, Thing } from '../../gameform/storage/things';
import { bays, boards, cabinet } from './cabinet';
import { level22PutItem, RecordItem } from './goods';

const [left, middle, right] = bays;
const [floor, shelf, top] = boards;

/** On which board of which bay, how far from the bay's middle, and how high the thing is. */
const at = (bay: number, aside: number, board: number, height: number): [number, number] => [
  cabinet[0] + bay + aside,
  cabinet[1] + board + height / 2,
];

/** However it is taken, it only has to meet the middle of its place. */
const meetsMiddle: Fit = (thing, place) => {
  const { x, y } = Common.toNodeSpaceAR(place, thing.parent);
  return Math.abs(thing.x - x) < thing.width / 2 + place.width / 5 && Math.abs(thing.y - y) < thing.height / 2 + place.height / 5;
};

const usual = { behind: ['#left', '#middle', '#right'], into: '#inside' } as const;
const good = { ...usual, item: level22PutItem, fits: meetsMiddle } as const;
const sleeve = { ...usual, name: 'sleeve', full: 'sleeveFull', fits: nearest(94) } as const;
const record = { name: 'record', fitted: frame('recordIn'), slipsIn: true, place: [58, 0], fits: within(110), item: RecordItem } as const;
const wireless = { name: 'wireless', shows: 'wireless', item: level22PutItem } as const;

/** Whatever plays, films or flies, and mustn't get damp. What lies on top of others comes later. */
export const goods: readonly Thing[] = [
  { ...good, shows: 'acoustic', place: at(left, -60, floor, 296), lies: [508, 36], leans: -7 },
  { ...good, shows: 'electric', place: at(left, 62, floor, 290), lies: [-500, -214], leans: 82 },
  { ...good, shows: 'amplifier', place: at(middle, -58, floor, 92), lies: [28, -214], leans: -4, under: ['#camera', '#lens'] },
  { ...good, shows: 'projector', place: at(middle, 72, floor, 90), lies: [346, -212], leans: 9 },
  { ...good, shows: 'headset', place: at(middle, -54, shelf, 88), lies: [-272, -220], leans: 12 },
  { ...good, shows: 'radio', place: at(middle, 74, shelf, 94), lies: [180, -222], leans: -9 },
  { ...good, shows: 'camera', name: 'camera', place: at(middle, -58, top, 88), lies: [-8, -186], leans: 14 },
  { ...good, shows: 'lens', name: 'lens', place: at(middle, 66, top, 90), lies: [72, -190], leans: -24 },
  { ...good, shows: 'drone', place: at(right, -46, top, 74), lies: [-122, -208], leans: -8 },
  { ...good, shows: 'remote', place: at(right, 84, top, 76), lies: [262, -318], leans: 18 },
  { ...good, shows: 'speaker', place: at(right, 86, floor, 96), lies: [448, -206], leans: -12 },
  {
    ...sleeve,
    shows: 'sleeveRed',
    place: at(right, -76, shelf, 94),
    lies: [-594, -318],
    leans: -8,
    parts: [{ ...record, shows: 'recordRed', lies: [-268, -326], leans: 10 }],
  },
  {
    ...sleeve,
    shows: 'sleeveBlue',
    place: at(right, 50, shelf, 94),
    lies: [-380, -312],
    leans: 7,
    parts: [{ ...record, shows: 'recordBlue', lies: [-486, -326], leans: -14 }],
  },
  {
    ...usual,
    shows: 'micCase',
    full: 'micCaseFull',
    place: at(right, -46, floor, 96),
    lies: [-138, -318],
    leans: -5,
    parts: [
      { ...wireless, place: [0, 21], lies: [8, -316], leans: 26 },
      { ...wireless, place: [0, -21], lies: [140, -322], leans: -14 },
    ],
  },
];

/** What drips has no business here. */
export const wetThings: readonly LooseThing[] = [
  { shows: 'tea', lies: [-596, -206], leans: -6, bin: '#bin' },
  { shows: 'sponge', lies: [372, -320], leans: 12, bin: '#bin' },
  { shows: 'umbrella', lies: [470, -296], leans: -20, bin: '#bin' },
];
