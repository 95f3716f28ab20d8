import { figure, Mask, node, part, Particles, picture, frame, toAndFro, type Emission, type NodeSpec, type Place } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { ticket } from '../../gameform/tools/scene';
import { vainCat } from './cat';
import { glueLine } from './glue';
import { pan, shards, shell } from './sizes';

/** The middles of the pans in the compact, and those of its parts when it is open. */
const wells = [-118, 118] as const;
const lidAt = [0, 126] as const;
const baseAt = [0, -150] as const;
const panY = baseAt[1] + 6;

/** Rose on the left, apricot on the right. */
const hues = [0xfb7aa2, 0xffb195] as const;

const beckons = part(Lively, { does: toAndFro(0.6, { scale: 1.04 }, { scale: 1 }) });

/** Just fallen: not every piece is in its place any more. */
const slips = [
  [-7, 6, 4],
  [7, 8, -5],
  [13, -2, 10],
  [8, -11, 7],
  [-7, -9, -4],
] as const;

const broken = (side: 'left' | 'right', index: 0 | 1): NodeSpec[] =>
  shards.map(({ middle: [x, y], size }, piece) => {
    const [dx, dy, angle] = slips[(piece + index * 2) % slips.length]!;
    const at: Place = [wells[index] + x + dx, panY + y + dy];
    return picture(`item${piece + 1}_${side}`, { shows: `shard${piece + 1}`, at, size, angle, color: hues[index] });
  });

const inBothPans = (draw: (x: number, index: 0 | 1) => NodeSpec): NodeSpec[] => [draw(wells[0], 0), draw(wells[1], 1)];

const lid = picture('lid', { at: lidAt });
const base = picture('base', { at: baseAt });

/** The cat's head in the glass; before that it waits below. */
export const REFLECTED = -160;

/** Dropped, and open. */
export const brokenCompact = (): NodeSpec =>
  node('open', { id: 'open', hidden: true }, [
    lid,
    base,
    ...inBothPans((x) => picture('pan', { at: [x, panY] })),
    ...inBothPans((x, index) =>
      ticket('crust', { at: [x, panY], size: pan, wiped: true }, [picture('powderCrust', { color: hues[index] })]),
    ),
    ...inBothPans((x, index) =>
      ticket('dust', { at: [x, panY], size: pan, wiped: true, edge: 'film' }, [picture('powderDust', { color: hues[index] })]),
    ),
    ...broken('left', 0),
    ...broken('right', 1),
  ]);

export const closedCompact = (at: Place): NodeSpec =>
  node('compact', { id: 'compact', at, size: shell, with: [beckons] }, [picture('front'), picture('frontDirt')]);

/** Dirt, what washes it off, and where that is squirted. */
const coats = (at: Place, size: Place, [dirt, foam, water]: readonly [string, string, string]): NodeSpec[] => [
  ticket('dirtyShell', { at, size, wiped: true }, [picture(dirt, { scale: [at[0] > 0 ? -1 : 1, 1] })]),
  ticket('foamNode', { at, size, edge: 'foam' }, [picture(foam)]),
  ticket('water', { at, size, edge: 'film' }, [picture(water)]),
  node('target', { at, size: [140, 120] }),
];

export const lidSide = (at: Place): NodeSpec =>
  node('shell', { at, size: shell, hidden: true }, [
    picture('front'),
    ...coats([0, 0], shell, ['frontDirt', 'shellFoam', 'shellWater']),
    picture('turnOver', { id: 'turnSign', at: [214, -168], hidden: true, with: [beckons] }),
  ]);

export const bottomSide = (at: Place): NodeSpec =>
  node('outshell', { at, size: shell, hidden: true }, [picture('back'), ...coats([0, 0], shell, ['backDirt', 'shellFoam', 'shellWater'])]);

export const dirtyPans = (at: Place): NodeSpec =>
  node('ironPlaste', { at, scale: 1.3, hidden: true }, [
    ...inBothPans((x) => picture('panBack', { at: [x, 0] })),
    ...wells.flatMap((x) => coats([x, 0], pan, ['panDirt', 'panFoam', 'panWater'])),
  ]);

const cloud: Emission = {
  shows: 'puff',
  burst: 26,
  life: [0.5, 0.9],
  speed: [180, 420],
  spread: 180,
  area: [150, 150],
  drag: 0.96,
  size: [0.4, 0.9],
  scale: [0.4, 1.2],
  opacity: [0.8, 0],
  tint: [0xffd9e2, 0xffe6cf, 0xffffff],
};

/** The clean pans on their mat, where they are filled. */
export const pressing = (at: Place): NodeSpec =>
  node('press', { id: 'press', at, hidden: true }, [
    picture('mat'),
    ...[-127, 127].map((x) =>
      picture('iron', { shows: 'pan', at: [x, 4] }, [
        picture('powder', { shows: 'loose', hidden: true }),
        picture('pressed', { hidden: true }),
        node('dust', { hidden: true, with: [part(Particles, { emits: cloud })] }),
      ]),
    ),
  ]);

/** Clean, and empty. */
export const repairedCompact = (): NodeSpec =>
  node('repaired', { hidden: true }, [
    lid,
    node('mirror', { at: [lidAt[0], lidAt[1] - 21], size: [366, 168], with: [part(Mask, { kind: 'picture', picture: frame('glass') })] }, [
      figure('reflection', vainCat, { id: 'reflection', at: [0, REFLECTED - 200], scale: 0.74, plays: 'blushes', hidden: true }),
    ]),
    base,
    glueLine('jiao', wells[0], panY),
    glueLine('jiao2', wells[1], panY),
    node(
      'downshell',
      {},
      inBothPans((x) => node('iron', { at: [x, panY], size: pan })),
    ),
  ]);
