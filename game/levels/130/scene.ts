import { forever, node, part, picture, to, wait, type NodeSpec, type Place } from '../../../engine';
import { threeOrderBezier } from '../../core/common/geometry';
import { Lively } from '../../core/widgets/lively';
import { comesOff } from '../../gameform/items/comes-off';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Frog } from './frog';
import { levelMap130 } from './map';
import { arch, DOTS, ring, size, start, STRIPS, TAPS } from './places';

const at = [-110, -60] as const;
const wiped = (name: string, shows: string): NodeSpec => ticket(name, { size, wiped: true }, [picture(shows)]);

/** A ball beside a basket looks as if it had to be thrown there. */
const taps = forever(to(0.14, { scale: 0.82 }), to(0.2, { scale: 1 }), wait(0.5));

const lumps = [
  { name: '物2', shows: 'lump1', at: [-158, -96], scale: 1 },
  { name: '物3', shows: 'lump3', at: [152, -104], scale: 1 },
  { name: '物4', shows: 'lump2', at: [-44, -148], scale: 1.06 },
  { name: '物5', shows: 'lump4', at: [64, -134], scale: 0.96, angle: 20 },
] as const;

/** Dots between the ball and the ring, so many for each tap. */
const way = Array.from({ length: TAPS * 3 }, (_, index): Place => {
  const { x, y } = threeOrderBezier(DOTS.first + index * DOTS.apart, start, ...arch);
  return [x, y];
});

/** A ball that has lost its air looks out of a puddle. */
export const level130 = levelScene(
  130,
  levelMap130,
  { water: '#water', wet: '#wet', pump: '#pump', handle: '#handle', tape: '#tape', cat: '#cat', way: '#way' },
  ['garden', 'bathroom', 'court'],
  [
    watchingCat({ id: 'cat', at: [-560, -260], scale: 0.5 }),
    node('roleNode', { at, size }, [
      picture('chan', { shows: 'pit', at: [0, -150] }),
      picture('water', { id: 'water', at: [0, -176], hidden: true }),
      picture('frog', { at: [-330, -120], with: [part(Frog)] }),
      // Below the mud it is no cleaner than in the bathroom.
      picture('wuqiu', { shows: 'flat', with: [comesOff({ by: 'either', goes: 'up' })] }, [picture('dull'), picture('stains')]),
      wiped('香皂ticket', 'muddy'),
      ...lumps.map(({ name, ...lump }) => picture(name, lump)),
    ]),
    node('浴室', { at, size, hidden: true }, [
      picture('mat', { at: [0, -170] }),
      picture('浴室篮球', { shows: 'flat' }),
      picture('浴室篮球1', { shows: 'half', hidden: true }),
      picture('浴室篮球2', { shows: 'nearly', hidden: true }),
      picture('浴室篮球3', { shows: 'round', hidden: true }),
      wiped('洗衣液ticket', 'dull'),
      wiped('ticket1', 'stains'),
      ticket('ticket3', { id: 'wet', size, wiped: true, hidden: true }, [picture('wet')]),
      ticket('ticket8', { size, wiped: true }, []),
      ticket('洗衣粉ticket', { size, edge: 'foam' }, [picture('suds')]),
      ticket('ticket2', { size, edge: 'paint' }, [picture('paint')]),
      ticket('ticket4', { size, edge: 'paint' }, [picture('lines')]),
      node(
        'pijin',
        { id: 'tape' },
        Array.from({ length: STRIPS }, (_, index) => picture(`tape${index + 1}`, { hidden: true })),
      ),
      node('taped', { size }),
      node('daqi', { size }, [
        node('pump', { id: 'pump', at: [250, -40], hidden: true }, [
          picture('pumpHandle', { id: 'handle', at: [0, 96] }),
          picture('pumpBody'),
        ]),
      ]),
    ]),
    node('球场', { hidden: true }, [
      picture('hoop', { at: [ring.x + 40, ring.y - 104] }),
      picture('shadow', { shows: 'glow', color: 0x7a3b1e, opacity: 110, at: [start.x, -330], size: [250, 56] }),
      node(
        'way',
        { id: 'way' },
        way.map((place) => picture('dot', { at: place })),
      ),
      node('lanqiu', { at: [start.x, start.y], size, scale: 0.8 }, [picture('round'), picture('paint'), picture('lines')]),
      picture('finger', { at: [start.x + 62, start.y - 62], with: [part(Lively, { does: taps })] }),
      picture('网', { shows: 'net', at: [ring.x, ring.y - 55] }),
    ]),
    toolTray(
      [
        tool('铲子', { size: [190, 190], scale: 0.68, held: [16, -16], tip: [-60, 60], tipSize: [100, 100] }),
        tool('高压水枪', grip('washerGun', 0.7)),
        tool('漂白剂', grip('sprayBottle', 0.68)),
        tool('刷子', grip('scrubbingBrush', 0.72)),
        tool('水龙头', { size: [100, 135], held: [20, -20], tip: [-24, 20] }),
        tool('吹风机', grip('hairDryer', 0.66)),
        tool('打气筒', { size: [109, 143], tip: [0, -20], tipSize: [60, 60] }),
        tool('喷枪', { size: [84, 152], held: [6, -34], tip: [-104, 54] }),
        tool('胶带', { size: [120, 120], tip: [0, -40], tipSize: [50, 50] }),
        tool('笔', { size: [138, 138], held: [40, -40], tip: [-52, 52] }),
      ],
      { columns: 2, places: 8, width: 124 },
    ),
  ],
);
