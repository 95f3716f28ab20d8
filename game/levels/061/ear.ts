import { frame, node, part, picture, toAndFro, type Place } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { feelings } from '../../gameform/care/scene';
import { Lids } from '../../gameform/care/lids';
import { layer } from '../../gameform/tools/scene';
import { earHole } from './ear-hole';
import { Jewel } from './jewel';
import { holes, jewels } from './places';

const eye = [-304, 7] as const;
const blink = ['halfShut', 'shut', 'halfShut'].map(frame);

const fluffs: readonly Place[] = [
  [-38, 54],
  [20, 44],
  [-42, -8],
  [16, -34],
  [74, 108],
];

const beckons = toAndFro(0.6, { scale: 1.15 }, { scale: 1 });

/** A girl from the side, around the middle of her ear. */
export const outerEar = node(
  'outer',
  { id: 'outer', at: [70, -10], size: [760, 740], with: feelings({ reach: 12, eyes: ['#iris'], lids: '#lids' }) },
  [
    picture('head', { at: [-8, -84] }),
    picture('brow', { at: [-295, 105] }),
    picture('eye', { id: 'eye', at: eye }, [picture('iris', { id: 'iris', at: [-14, -11] })]),
    picture('lids', {
      id: 'lids',
      shows: 'halfShut',
      at: eye,
      hidden: true,
      with: [part(Lids, { open: '#eye', looks: blink, shut: frame('shut') })],
    }),
    picture('mouth', { at: [-335, -120] }),
    picture('ear'),
    layer('ticket1', 'dusty', [360, 460], { unit: 1.8, edge: 'film' }),
    layer('ticket2', 'waxy', [230, 360], { at: [25, 0], edge: 'paint' }),
    ...fluffs.map((at, index) => picture('fluff', { at, angle: [-8, 6, -4, 9, -6][index] })),
    ...holes.map((at) => earHole(at)),
    node(
      'jewels',
      {},
      jewels.map(({ shows, worn }) =>
        picture(shows, { shows: `${shows}Worn`, at: worn, with: [part(Jewel, { fitted: frame(shows), anywhereOn: '#工具_0' })] }),
      ),
    ),
    node(
      'worn',
      {},
      jewels.map(({ shows, worn }) => picture(shows, { shows: `${shows}Worn`, at: worn, hidden: true })),
    ),
    picture('lens', { id: 'lens', at: [102, -104], hidden: true, with: [part(Lively, { does: beckons })] }),
  ],
);
