import { node, picture, the, type NodeSpec } from '../../../engine';
import { lies } from '../../../art/face/places';
import { Face } from '../../gameform/care/face';
import { face } from '../../gameform/care/scene';
import { swipeSign } from '../../gameform/level/swipe-sign';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap30 } from './map';

const hair = lies('hairFront');
const layer = (name: string, shows: string, color = 0xffffff): NodeSpec =>
  ticket(name, { ...hair, wiped: shows.startsWith('messy') }, [picture(shows, { color })]);
const BROWN = 0xa86f50;
const PINK = 0xff9dbd;
const hidden = (name: string): NodeSpec => picture(name, { ...hair, hidden: true });

/** She sits before the player, or with her back to him. */
const role = node('roleNode', { at: [-140, -4], size: [520, 640], scale: 0.8 }, [
  picture('造型后', { shows: 'hairBack', ...lies('hairBack'), hidden: true }),
  picture('role背', lies('body')),
  face('role正', { id: 'lady', only: ['body', 'head', 'flush', 'nose', 'eyes', 'eyesShut', 'brows', 'mouth'] }),
  layer('ticket5', 'combedFront', PINK),
  layer('ticket3', 'combedFront', BROWN),
  layer('ticket1', 'messyFront'),
  layer('ticket6', 'combedBack', PINK),
  layer('ticket4', 'combedBack', BROWN),
  layer('ticket2', 'messyBack'),
  hidden('盘发'),
  hidden('浴帽'),
  hidden('烘发机1'),
  hidden('烘发机2'),
  picture('造型正', { shows: 'hairFront', ...hair, hidden: true }),
]);

const tubes = ['1', '5', '3', '6', '2', '7', '4'].map((name) =>
  tool(name, { shows: `tube${name}`, size: [96, 150], held: [0, -40], tip: [0, 80] }),
);

export const level30 = levelScene(
  30,
  levelMap30,
  { logo: '#logo', turnSign: '#turnSign', bowlNode: '#bowl', face: the(Face, '#lady') },
  'beautyParlour',
  [
    watchingCat({ at: [-560, -240], scale: 0.5 }),
    role,
    picture('bowl', { at: [210, -244] }, [
      picture('logo', { shows: 'dye', at: [0, 23] }),
      picture('recipe', { at: [0, 236], scale: 0.72 }),
    ]),
    toolTray(
      [
        tool('梳子_1', { shows: 'comb', size: [150, 150], held: [40, -30], tip: [-20, 20], tipSize: [80, 80] }),
        ...tubes,
        tool('刷子_3', { shows: 'dyeBrush', size: [170, 170], held: [54, -54], tip: [-60, 60], tipSize: [50, 50] }, [
          picture('logo', { shows: 'brush-dye', at: [-64, 64], hidden: true }),
        ]),
        tool('浴帽_4', { shows: 'cap', size: [170, 120], tip: [0, 0], tipSize: [120, 80] }),
        tool('烘发机_5', { shows: 'hood', size: [180, 170], tip: [0, 0], tipSize: [120, 80] }),
      ],
      { places: 7, width: 138 },
    ),
    swipeSign('turnSign', [140, -80], 'right'),
    picture('logo', { id: 'logo', shows: 'wish', at: [250, 40], hidden: true }),
  ],
);
