import { frame } from '../../../engine';
import type { LooseThing, Thing } from '../../gameform/storage/things';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';

/** The middle of the case's hollow. */
export const hollow = [196, 20] as const;

const inside = { behind: ['#lid'], into: '#机箱节点1', fixed: true, goesHome: true } as const;
const onBoard = { behind: ['#lid'], into: '#mainboard', fixed: true, goesHome: true } as const;
const at = (x: number, y: number): [number, number] => [hollow[0] + x, hollow[1] + y];

/** Parts of a computer that go into its case: what is mounted last lies on top. */
export const parts: readonly Thing[] = [
  { ...inside, shows: 'mainboard', name: 'mainboard', place: at(84, 20), lies: [-500, -228], leans: -7 },
  { ...inside, shows: 'fan', name: 'fan', place: at(-136, 112), lies: [28, -298], leans: 12 },
  { ...inside, shows: 'disk', name: 'disk', place: at(-136, -16), lies: [354, -302], leans: -14 },
  {
    ...inside,
    shows: 'supply',
    name: 'supply',
    place: at(100, -148),
    lies: [534, -296],
    leans: 6,
    then: () => events.send(FrameworkEvent.SHOW_PLUG, true),
  },
  {
    ...inside,
    shows: 'coolerLoose',
    name: 'cooler',
    fitted: frame('cooler'),
    place: at(92, 112),
    lies: [194, -296],
    leans: 5,
    after: ['#mainboard', '#cpu'],
  },
];

/** Those that sit on the mainboard, wherever that is. */
export const small: readonly LooseThing[] = [
  { ...onBoard, shows: 'cpu', name: 'cpu', lies: [-92, -316], leans: 16 },
  { ...onBoard, shows: 'memory', name: 'memory', lies: [-330, -300], leans: 24 },
  { ...onBoard, shows: 'graphics', name: 'graphics', lies: [-216, -226], leans: 9 },
];
