import { node, part, Particles, picture, type NodeSpec, type Place } from '../../../engine';
import { song } from '../../gameform/effects/song';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Earbud } from './earbud';
import { levelMap99 } from './map';

const at = [-90, -30] as const;
const nearAt = [-60, -6] as const;
const inCase = [520, 440] as const;
const onBud = [258, 449] as const;
const mesh = [660, 500] as const;
const layer = (name: string, shows: string, size: Place, { edge = undefined as 'foam' | 'film' | undefined, hidden = false } = {}) =>
  ticket(name, { size, wiped: !edge, edge, hidden }, [picture(shows)]);

/** Their heads look over the rim. */
const seats: readonly Place[] = [
  [-96, 46],
  [96, 46],
];
const later = { hidden: true };

const earbud = (name: string, isRight: boolean): NodeSpec =>
  node(name, { at: [at[0], at[1] + 26], size: onBud, hidden: true, angle: isRight ? -8 : 8 }, [
    picture('largeBud'),
    layer('ticket4', 'budDirt', onBud),
    node('mesh', { at: [0, 45], size: [124, 94] }),
  ]);

/** A speaker's holes, like a city at night. */
const city = (name: string): NodeSpec =>
  node(name, { at: nearAt, size: mesh, scale: 0.9, hidden: true }, [
    picture('land', { color: 0xfbf4ff }),
    picture('city'),
    layer('ticket8', 'least', mesh),
    layer('ticket6', 'less', mesh),
    layer('ticket5', 'thick', mesh),
    layer('ticket7', 'liquid', mesh, { edge: 'film' }),
    // Under the foam there are suds, and drops under those.
    layer('ticket11', 'drops', mesh, later),
    layer('ticket10', 'suds', mesh, later),
    layer('ticket9', 'foam', mesh, { edge: 'foam' }),
  ]);

/** Two earbuds and their case, which have been carried about for a year. */
export const level99 = levelScene(
  99,
  levelMap99,
  { roleNode: '#case', lid: '#lid', lidInside: '#lidInside', earbuds: '#earbuds', slots: '#slots', music: '#music' },
  'desk',
  [
    picture('phone', { at: [226, -152] }),
    node('music', {
      id: 'music',
      at: [226, -60],
      hidden: true,
      with: [part(Particles, { emits: { ...song, angle: 80, size: [0.9, 1.4] } })],
    }),
    node('case', { id: 'case', at, size: inCase }, [
      picture('shadow', { at: [0, -200] }),
      picture('lidInside', { id: 'lidInside', hidden: true }),
      layer('ticket2', 'lidDirt', inCase, later),
      layer('ticket2_1', 'lidGrime', inCase, later),
      picture('inner'),
      layer('ticket3', 'slotDirt', inCase, later),
      node(
        '耳机',
        { id: 'earbuds', hidden: true },
        seats.map((place) => picture('earbud', { shows: 'bud', at: place, with: [part(Earbud)] }, [picture('budDirt', { scale: 0.53 })])),
      ),
      node(
        'hideNode',
        { id: 'slots' },
        seats.map((place) => picture('bud', { at: place, hidden: true })),
      ),
      picture('bowl'),
      picture('耳机盖外', { id: 'lid', shows: 'lid' }),
      layer('ticket1', 'caseDirt', inCase),
    ]),
    earbud('left', false),
    earbud('right', true),
    city('leftNear'),
    city('rightNear'),
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    node(
      'showNode',
      { at: [462, -150], hidden: true },
      [-90, 90].map((x) => picture('bud', { at: [x, 0], angle: x * -0.12 })),
    ),
    toolTray(
      [
        tool('酒精棉_1', { shows: 'wipes', size: [150, 120], tip: [0, 0] }, [picture('pad', { at: [0, 44] })]),
        tool('小刷子_2', { ...grip('brushSmall', 0.95), holds: [picture('crumbs', { hidden: true })] }),
        tool('牙线_3', { shows: 'floss', size: [150, 150], held: [44, -44], tip: [-34, 34], tipSize: [50, 50] }),
        tool('清洁液_4', grip('tube', 0.82)),
        tool('毛巾_5', grip('cloth', 0.82)),
        tool('刷子_6', { ...grip('smallBrush', 0.84), tipSize: [60, 60] }),
        tool('吹风机_7', { size: [153, 153], held: [26, -30], tip: [-130, 30], tipSize: [70, 70] }),
      ],
      { columns: 1, places: 1, middle: 450 },
    ),
  ],
);
