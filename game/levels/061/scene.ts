import { figure, frame, node, part, Particles, picture, Shapes } from '../../../engine';
import { song } from '../../gameform/effects/song';
import { Cord } from '../../gameform/items/cord';
import { levelScene } from '../../gameform/level/scene';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { songbird } from './birds';
import { listeningCat } from './cat';
import { outerEar } from './ear';
import { levelMap61 } from './map';
import { Jewel } from './jewel';
import { hues, jewels } from './places';
import { innerEar } from './world';

const floss = [
  { line: 0x23808c, width: 7 },
  { line: 0x8fe0da, width: 3.5 },
];

/** How long tools are held: by their end, with the tip to the upper left. */
const held = [30, -30] as const;
const earPick = { shows: 'earPick', size: [150, 150], held, tip: [-56, 56], scale: 0.9 } as const;
const tweezers = { shows: 'tweezers', size: [142, 142], held, tip: [-60, 60], scale: 0.9 } as const;

/** A girl in the garden who hears nothing, and a world of its own inside of her ear. */
export const level61 = levelScene(
  61,
  levelMap61,
  {
    roleNode: '#outer',
    lens: '#lens',
    cochleaNode: '#cochleaNode',
    catNode: '#cat',
  },
  'garden',
  [
    node('earNode', {}, [outerEar, innerEar]),
    watchingCat({ id: 'cat', at: [-560, -250], scale: 0.5 }, listeningCat),
    toolTray(
      [
        picture(
          '工具_0',
          { id: '工具_0', shows: 'velvet' },
          jewels.map(({ shows, lies }) =>
            picture(shows, { at: lies, hidden: true, with: [part(Jewel, { fitted: frame(`${shows}Worn`) })] }),
          ),
        ),
        tool('工具_1', { shows: 'spool', size: [128, 132], tip: [0, 0], scale: 0.86 }, [
          node('thread', {
            at: [-34, 50],
            with: [
              part(Shapes),
              part(Cord, { thing: '#threadEnd', grip: '#grip', inks: floss, leaves: { x: -30, y: 10 }, arrives: { x: 20, y: 20 } }),
            ],
          }),
          picture('threadEnd', { id: 'threadEnd', at: [-56, 24] }, [node('grip', { id: 'grip' })]),
        ]),
        tool('工具_2', { shows: 'brush', size: [143, 143], held, tip: [-48, 48], scale: 0.9 }),
        tool('工具_3', earPick),
        tool('工具_4', tweezers),
        tool('工具_6', tweezers),
        tool('工具_7', earPick),
        tool('工具_5', { shows: 'cloth', size: [128, 118], held: [26, -30], tip: [-10, 12], scale: 0.95 }),
      ],
      { columns: 1, places: 4 },
    ),
    node(
      'endNode',
      { hidden: true },
      hues.map((hue) =>
        figure('bird', songbird(hue), { at: [38, -32], hidden: true, plays: 'flies' }, [
          node('song', { at: [-40, 50], hidden: true, with: [part(Particles, { emits: { ...song, rate: 1.6 } })] }),
        ]),
      ),
    ),
  ],
);
