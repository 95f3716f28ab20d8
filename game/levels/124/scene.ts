import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap124 } from './map';
import { cushion, head, lost, pins } from './places';

const at = [15, -18] as const;

/** Seen from above, pins lean away from the middle; they stand on their lower ends. */
const stands = ([x, y]: Place) => ({ at: [x, y + 18] as Place, angle: x * -0.05 });
const pin = (name: string, place: Place, hidden = false) => picture(name, { shows: 'pin', ...stands(place), hidden });

/** A mop that hangs over the rim. */
const tangles = [
  ['tangle1', -172, 98, 8],
  ['tangle2', 172, 98, -10],
  ['tangle3', 2, 120, 0],
  ['tangle2', -176, -84, -8],
  ['tangle1', 176, -88, 12],
  ['tangle3', -4, -22, 4],
] as const;
const fuzz = [
  ['fuzz1', -176, 46],
  ['fuzz2', -40, 112],
  ['fuzz1', 150, 88],
  ['fuzz2', -78, -86],
  ['fuzz1', 120, -70],
] as const;
/** Behind the cushion: fluff, and what had been looked for everywhere. */
const found = [
  ['greyFluff', -184, 84, 0],
  ['goldCoin', -92, 62, 0],
  ['brownFluff', 8, 104, 20],
  ['band', 96, 44, 0],
  ['silverCoin', 190, 92, 0],
  ['greyFluff', 176, -78, 140],
  ['treat', 70, -84, 14],
  ['brownFluff', -44, -72, 160],
  ['button', -168, -58, 0],
] as const;

/** What the cat leaves behind. */
const tufts = [
  [150, 40, 20],
  [-150, -60, -15],
  [170, -86, 50],
  [-170, 70, 80],
  [40, -110, 5],
  [20, 112, 170],
] as const;

const layer = (name: string, shows: string, size: Place, edge?: 'foam' | 'film') =>
  ticket(name, { size, wiped: !edge, edge }, [picture(shows)]);

/** A hairbrush that has grown hair of its own. */
export const level124 = levelScene(124, levelMap124, { cushion: '#cushion', dish: '#dish', hairAgain: '#hairAgain' }, 'dressingTable', [
  picture('towel', { at: [-110, -30] }),
  watchingCat({ at: [-560, -272], scale: 0.5 }),
  node('roleNode', { at, size: head }, [
    picture('brush', { at: [-150, 0] }),
    picture('hollow'),
    layer('ticket7', 'scale', cushion),
    layer('ticket6', 'grime', cushion),
    node(
      'neibu',
      { size: cushion },
      found.map(([shows, x, y, angle]) => picture('dirt', { shows, at: [x, y], angle })),
    ),
    layer('洗衣粉1ticket', 'powder1', cushion, 'film'),
    layer('香皂1ticket', 'foam1', cushion, 'foam'),
    node('shuzimian', { size: cushion }, [picture('rubber'), ...pins.map((place) => pin('pin', place))]),
    layer('ticket1', 'greasy', head),
    layer('洗衣粉ticket', 'powder', head, 'film'),
    layer('香皂ticket', 'foam', head, 'foam'),
    node(
      'jiaodai',
      { size: head },
      fuzz.map(([shows, x, y]) => picture('fuzz', { shows, at: [x, y] })),
    ),
    node(
      'hair',
      { size: head },
      tangles.map(([shows, x, y, angle]) => picture('tangle', { shows, at: [x, y], angle })),
    ),
    node('shuzimian1', { id: 'cushion', size: cushion, hidden: true }, [
      picture('rubber'),
      ...pins.flatMap((place, index): NodeSpec[] =>
        lost.has(index) ? [picture('hole', { at: place }), pin('slot', place, true)] : [pin('pin', place)],
      ),
    ]),
    node(
      'hairAgain',
      { id: 'hairAgain' },
      tufts.map(([x, y, angle]) => picture('catHair', { at: [x, y], angle, hidden: true })),
    ),
    node('keliarea', { id: 'dish', at: [-380, -164], size: [220, 130], hidden: true }, [
      picture('dish'),
      ...[...lost].map((_, index) =>
        picture('loose', { shows: 'loosePin', at: [-63 + (index % 4) * 42, index < 4 ? 26 : -6], angle: [12, -9, 5, -14][index % 4]! }),
      ),
    ]),
  ]),
  toolTray([
    tool('剪刀', { size: [148, 148], held: [40, -40], tip: [-46, 46], tipSize: [50, 50] }),
    tool('胶带', grip('tape', 0.74), [picture('strip', { at: [-34, -44] })]),
    tool('洗衣粉', { size: [98, 140], held: [10, -20], tip: [-20, 62], tipSize: [60, 60] }),
    tool('海绵擦', { size: [129, 129], held: [20, -20], tip: [-10, 10], tipSize: [80, 70] }),
    tool('抹布', grip('cloth', 0.78)),
    tool('钩子', grip('hook', 0.82)),
    tool('镊子', { ...grip('tweezers', 0.8), tipSize: [54, 54] }),
    tool('刷子', grip('smallBrush', 0.8)),
  ]),
]);
