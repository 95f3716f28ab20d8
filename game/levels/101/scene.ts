import { node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { legToes } from '../../../art/body/places';
import { levelScene } from '../../gameform/level/scene';
import { cleaned, type Fitting } from '../../gameform/machine/fittings';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap101 } from './map';
import { dots, leg, moles, NEAR, scratches, shin, strip, strips } from './places';
import { WaxStrip } from './wax-strip';

const coat = (name: string, shows: string) => ticket(name, { ...shin, edge: 'film' }, [picture(shows)]);
const cover = (name: string, shows: string, edge?: 'hair' | 'film') => ticket(name, { ...shin, wiped: true, edge }, [picture(shows)]);
const toes = legToes.map(({ at: [x, y], size, angle }) => picture('toe', { at: [x * NEAR, y * NEAR], angle, scale: size, z: -1 }));
const fromShin = ([x, y]: Place): Place => [x - shin.at[0], y - shin.at[1]];

const cloth: NodeSpec = node('cloth', {}, [
  picture('front', { shows: 'strip', fill: 'up' }),
  picture('back', { shows: 'stripBack', fill: 'up', hidden: true }),
  picture('bend', { hidden: true }),
]);

/** From the knee to the toes, on a footstool. */
const patient = node('roleNode', { at: [-262, 24], size: leg }, [
  ...toes,
  picture('leg'),
  ...scratches.map(([at, angle]) => picture('ticket7', { shows: 'scratch', at, angle })),
  cover('ticket1', 'dry', 'film'),
  node(
    '痣',
    {},
    moles.map((at) => picture('mole', { at })),
  ),
  coat('ticket6', 'redness'),
  cover('ticket4', 'hairy', 'hair'),
  cover('ticket2', 'mud'),
  coat('ticket3', 'wax'),
  ticket('ticket13', { ...shin, wiped: true, edge: 'film' }, [
    ...dots.map((at) => node('身体乳', { at: fromShin(at), size: [110, 100] }, [picture('dot', { hidden: true })])),
  ]),
  coat('ticket12', 'cream'),
  coat('ticket8', 'lotion'),
  picture('脚链', { id: 'anklet', shows: 'anklet', at: [480, -52], hidden: true }),
  ...strips.map((place) => node('蜡纸', { ...place, size: strip, hidden: true, with: [part(WaxStrip)] }, [cloth])),
]);

const tools = [
  tool('海绵擦_1', { size: [136, 136], tip: [0, 0], tipSize: [80, 80] }),
  tool('指甲油瓶_2', { shows: 'pot', size: [132, 130], tip: [0, 0] }, [picture('dipper', { at: [-14, 66], z: -1 })]),
  tool('身体乳_3', { size: [152, 152], held: [14, -30], tip: [-20, 50], tipSize: [50, 50] }),
  tool('刮刀_7', { size: [146, 146], held: [40, -40], tip: [-52, 52], tipSize: [60, 60] }),
  tool('碘酒棒_4', grip('swab', 0.8)),
  tool('激光笔_5', { size: [150, 150], held: [36, -36], tip: [-60, 60], tipSize: [36, 36] }, [
    picture('spr1', { shows: 'beam', at: [-60, 60], scale: 0.5, hidden: true }),
  ]),
  tool('喷雾_6', grip('sprayBottle', 0.69)),
];

/** On a tray beside the foot. */
const spares: readonly Fitting[] = strips.map(({ at }, index) => ({
  name: '蜡纸',
  shows: 'strip',
  at,
  waits: [((index % 3) - 1) * 54, index < 3 ? 78 : -78],
  small: 0.35,
}));

export const level101 = levelScene(101, levelMap101, { anklet: '#anklet', rays: '#rays', waxed: '#waxed' }, 'bathroom', [
  picture('rays', { id: 'rays', at: [-60, 40], hidden: true }),
  picture('stool', { at: [330, -290] }),
  patient,
  watchingCat({ at: [-560, -272], scale: 0.5 }),
  cleaned('strips', spares, { shows: 'panel', at: [562, -40], size: [184, 340], insets: [52, 52, 52, 52] }),
  node('waxed', { id: 'waxed', at: [0, 520], hidden: true }, [picture('bald'), picture('strip', { scale: 0.42 })]),
  toolTray(tools, { columns: 1, places: 1 }),
]);
