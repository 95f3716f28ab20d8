import { node, picture, type NodeSpec } from '../../../engine';
import type { NailPlace } from '../../../art/body/places';
import { clipping } from '../../gameform/care/clip-nail';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap72 } from './map';
import { FOOT, lumps, mushrooms, nails, smallNails, TOES } from './places';

const [big, ...others] = nails as [NailPlace, ...NailPlace[]];
const [smallBig, ...smallOthers] = smallNails as [NailPlace, ...NailPlace[]];
const nail = (shows: string, { at, size, angle }: NailPlace, name = 'nail'): NodeSpec =>
  picture(name, { shows, at, angle: -angle, scale: size });
const dirt = (name: string, shows: string, edge: 'mud' | 'film' | 'hair' = 'mud') =>
  ticket(name, { size: FOOT, wiped: true, edge }, [picture(shows)]);

/** Beside the nail of the big toe. */
const side = (x: number, y: number) => [big.at[0] + x, big.at[1] + y] as const;

const foot = node('roleNode', { id: 'roleNode', at: [-110, -146], size: FOOT, scale: 1.22 }, [
  picture('trousers', { at: [-3, -850], size: [236, 1000] }),
  picture('foot'),
  nail('rawNail', smallBig),
  ...smallOthers.flatMap((place) => [nail('neatNail', place), nail('grime', place), clipping('end', place)]),
  dirt('ticket5', 'dust', 'film'),
  dirt('ticket4', 'callus', 'film'),
  dirt('ticket6', 'hair', 'hair'),
  dirt('ticket7', 'wet', 'film'),
  dirt('ticket8', 'stains'),
  dirt('ticket9', 'mud'),
  node('趾尖', { at: [0, (FOOT[1] - TOES[1] / 2) / 2], size: [TOES[0] / 2, TOES[1] / 2] }),
]);

const toes = node('脚趾', { at: [-110, -40], size: TOES, hidden: true }, [
  picture('toes', { at: [0, -210] }),
  picture('sore', { at: side(66, -30) }),
  node('cutNail', {}, [
    nail('rawNail', big, 'nailNode1'),
    node('nailNode2', { hidden: true }, [
      nail('neatNail', big, '指甲'),
      picture('切指甲', { shows: 'sliver', at: side(-62, 20), angle: -big.angle }),
      picture('切指甲', { shows: 'sliver', at: side(62, 20), angle: -big.angle, scale: [-1, 1] }),
    ]),
  ]),
  ...others.map((place) => nail('neatNail', place)),
  ticket(
    'ticket3',
    { size: TOES, wiped: true },
    others.map((place) => nail('grime', place)),
  ),
  ...lumps.map(([x, y, angle]) => picture('污垢', { shows: 'lump', at: [x, y], angle })),
  ...others.map((place) => clipping('剪指甲', place)),
  picture('纠甲器', { shows: 'brace', at: big.at, angle: -big.angle, hidden: true }),
  ticket('ticket3_1', { at: side(72, -34), size: [150, 150], wiped: true, edge: 'film' }, [picture('pus')]),
  picture('pusNode', { shows: 'drop', at: side(78, -10), hidden: true }),
  ...nails.map(({ at, size, angle }) =>
    ticket('ticket1', { at, size: [110, 240], angle: -angle, scale: size, edge: 'paint' }, [picture('painted')]),
  ),
  ticket(
    'ticket2',
    { size: TOES, wiped: true, edge: 'film' },
    mushrooms.map(([x, y, scale]) => picture('mushroom', { at: [x, y], scale })),
  ),
]);

const sandalled = node('endItemNode', { id: 'end', at: [-130, -10], hidden: true }, [
  picture('sole'),
  picture('foot'),
  node(
    'shown',
    { id: 'shown' },
    smallNails.map((place) => nail('painted', place)),
  ),
  picture('strap', { id: 'strap', hidden: true }),
  picture('sandal', { id: 'otherSandal', at: [500, 0], scale: [-1, 1] }, [picture('strap')]),
]);

const sandal = (x: number, scale: readonly [number, number], angle: number): NodeSpec =>
  picture('sandal', { at: [x, 0], scale, angle }, [picture('strap')]);
/** They wait for the foot, and say that it is one. */
const waiting = node('waiting', { id: 'waiting', at: [318, -206] }, [sandal(-86, [0.34, 0.34], 6), sandal(86, [-0.34, 0.34], -6)]);

export const level72 = levelScene(
  72,
  levelMap72,
  { endItemNode: '#end', strap: '#strap', otherSandal: '#otherSandal', shown: '#shown', waiting: '#waiting' },
  'poolside',
  [
    waiting,
    foot,
    toes,
    sandalled,
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    toolTray(
      [
        tool('搓泥海绵_11', { size: [136, 136], held: [24, -24], tip: [-10, 10], tipSize: [80, 80] }),
        tool('刷子_2', { size: [140, 104], held: [30, 0], tip: [-10, -20], tipSize: [80, 60] }),
        tool('毛巾_3', grip('cloth', 0.8)),
        tool('剃毛刀_6', { size: [150, 150], held: [40, -40], tip: [-42, 36], tipSize: [50, 50] }),
        tool('打磨机_8', grip('grinder', 0.62), [picture('disc', { at: [-32, 32] })]),
        tool('纠甲器_12', { shows: 'brace', size: [150, 90], tip: [0, 0], tipSize: [100, 70] }),
        tool('切甲刀_5', { size: [150, 150], held: [40, -40], tip: [-56, 56] }),
        tool('棉签_1', grip('swab', 0.8)),
        tool('指甲刀_9', grip('nailClipper', 0.7), [picture('pressed', { hidden: true })]),
        tool('弯头钩针_7', { size: [136, 136], held: [32, -32], tip: [-56, 56] }),
        tool('喷雾药_4', grip('sprayBottle', 0.69)),
        tool('指甲油瓶_10', { shows: 'bottle', size: [110, 130], tip: [0, 0] }, [
          picture('cap', { at: [0, 76], anchor: [0.5, 0.76], z: -1 }),
        ]),
      ],
      { columns: 1, places: 1 },
    ),
  ],
);
