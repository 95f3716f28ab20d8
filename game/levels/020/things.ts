import { frame, node, part, picture } from '../../../engine';
import { centreIn, within, type Fit } from '../../gameform/items/fits';
import { Pourer } from '../../gameform/items/pourer';
import type { LooseThing, Thing } from '../../gameform/storage/things';
import { middle, placeOf } from './bike';
import { level20OilItem, level20HelmetItem, level20KeyItem, level20BindItem, level20PartItem } from './items';

/** Small parts need no finer hand than large ones. */
const wellAimed: Fit = (thing, place) => centreIn(0.5)(thing, place) || within(44)(thing, place);
const usual = { into: '#bike', fixed: true } as const;
const part20 = { ...usual, item: level20PartItem, fits: wellAimed };
/** Its place lies behind others that may be mounted before it. */
const hidden20 = { ...part20, showsPlace: true };
const lamp = { ...usual, item: level20BindItem, shows: 'lamp', name: 'lamp' } as const;

/** What is mounted last lies on top. */
export const parts: readonly Thing[] = [
  { ...part20, shows: 'wheel', name: 'wheel', place: placeOf('rearWheel'), lies: [-566, -272] },
  { ...part20, shows: 'wheel', name: 'wheel', place: placeOf('frontWheel'), lies: [-394, -280], leans: 20 },
  { ...part20, shows: 'fork', name: 'fork', place: placeOf('fork'), lies: [540, -326], leans: 72 },
  { ...part20, shows: 'engine', name: 'engine', place: placeOf('engine'), lies: [-226, -270], leans: -8 },
  { ...part20, shows: 'fender', name: 'fender', place: placeOf('fender'), lies: [-58, -196], leans: 6 },
  { ...part20, shows: 'mudguard', place: placeOf('mudguard'), lies: [150, -222], leans: -12 },
  { ...hidden20, shows: 'exhaust', place: placeOf('exhaust'), lies: [306, -322], leans: 5 },
  { ...part20, shows: 'seat', place: placeOf('seat'), lies: [-66, -326], leans: 8 },
  { ...hidden20, shows: 'sideCover', place: placeOf('sideCover'), lies: [86, -318], leans: -16 },
  {
    ...part20,
    shows: 'tank',
    name: 'tank',
    place: placeOf('tank'),
    lies: [330, -216],
    leans: 7,
    children: [picture('fuel', { at: [-6, 42], hidden: true }), picture('lid', { shows: 'cap', at: [-6, 53] })],
  },
  { ...part20, shows: 'windscreen', place: placeOf('windscreen'), lies: [592, -208], leans: -14 },
  { ...part20, shows: 'handlebar', place: placeOf('handlebar'), lies: [482, -208], leans: 12 },
  { ...hidden20, shows: 'dashboard', name: 'dashboard', place: placeOf('dashboard'), lies: [-572, -112], leans: 10 },
  { ...lamp, place: placeOf('rearLight'), lies: [-456, -110], leans: -12 },
  { ...lamp, place: placeOf('headlight'), lies: [424, -172] },
];

/** Where the rider's head is. */
const head = [middle[0] - 93, middle[1] + 176] as const;

/** For the time when all parts are on: from the can into the tank, onto the rider, into the ignition. */
export const last: readonly Thing[] = [
  { shows: 'helmet', name: 'helmet', item: level20HelmetItem, fixed: true, place: head, lies: [474, -76], leans: 6 },
  {
    shows: 'key',
    fitted: frame('keyIn'),
    slipsIn: true,
    name: 'key',
    item: level20KeyItem,
    ...usual,
    after: ['#dashboard'],
    place: placeOf('dashboard'),
    lies: [572, 96],
    leans: 8,
  },
];

export const can: LooseThing = {
  shows: 'can',
  name: 'can',
  item: level20OilItem,
  lies: [598, -62],
  children: [node('spout', { at: [-58, 64], size: [80, 80] })],
  with: [
    part(Pourer, {
      spout: { x: -58, y: 64 },
      tilt: 48,
      clip: '加油',
      inks: [
        { line: 0xe8822a, width: 11, opacity: 0.9 },
        { line: 0xffc25a, width: 5 },
      ],
    }),
  ],
};
