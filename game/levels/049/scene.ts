import { node, part, Particles, picture, Shapes, the, type Emission } from '../../../engine';
import { Cord } from '../../gameform/items/cord';
import { Beckon } from '../../gameform/tools/guide';
import { cleaned } from '../../gameform/machine/fittings';
import { levelScene } from '../../gameform/level/scene';
import { drifts } from '../../gameform/tools/motions';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Lively } from '../../core/widgets/lively';
import { fresh } from './fresh';
import { fittings, fridgeNode } from './fridge';
import { Bin, BIN } from './bin';
import { levelMap49 } from './map';
import { pile } from './parts';
import { middle, tubAt, wall } from './sizes';

const stench: Emission = {
  shows: 'dust',
  burst: 16,
  rate: 40,
  life: [0.7, 1.2],
  speed: [60, 220],
  angle: 90,
  spread: 70,
  area: [360, 420],
  size: [0.5, 1.1],
  scale: [0.4, 1.5],
  opacity: [0, 0.75, 0],
  tint: [0xa9c95a, 0x86ab4a, 0xcfe08a],
};

/** A little of it gets out between the closed doors. */
const leak: Emission = { ...stench, burst: 0, rate: 10, life: [1.4, 2.4], speed: [40, 110], area: [24, 380], size: [0.5, 0.9] };

/** Of the water gun. */
const hose = [
  { line: 0x3a2a50, width: 15 },
  { line: 0x7a66a0, width: 6, opacity: 0.8 },
];

const bobs = drifts(1.1, { y: 7, angle: 5 });

/** In the order in which they first lie on the tray. */
const toolNodes = [
  node(BIN, { id: 'bin', size: [160, 196], scale: 0.56, with: [part(Bin, { place: '#binPlace' })] }, [
    picture('due', { shows: 'toolSpotChosen', scale: 2.2, hidden: true, with: [part(Beckon)] }),
    picture('look', { shows: '垃圾桶' }),
    node('mouth', { at: [0, 60] }),
  ]),
  tool('铲子_2', { shows: '铲子', size: [110, 110], held: [36, -36], tip: [-36, 36] }),
  tool('清洁剂_3', { shows: '清洁剂', size: [100, 112], held: [4, -40], tip: [-34, 56] }),
  tool('海绵擦_4', { shows: '海绵擦', size: [110, 110], held: [30, -30], tip: [-10, 10] }),
  tool('水管_6', { id: 'gun', shows: '水管', size: [110, 112], held: [26, -30], tip: [-43, 62] }, [node('grip', { at: [26, -62] })]),
  tool('清洁剂_5', { shows: '除菌剂', size: [100, 112], held: [4, -40], tip: [-34, 56] }),
  tool('刷子_7', { shows: '刷子', size: [110, 110], held: [36, -36], tip: [-26, 43] }),
  tool('毛巾_8', { shows: '毛巾', size: [116, 112], held: [30, -30], tip: [-6, 6] }),
  tool('清洁刷_9', { shows: '清洁刷', size: [112, 100], held: [10, 24], tip: [-8, -24] }),
  tool('刮水器_10', { shows: '刮水器', size: [112, 110], held: [40, 0], tip: [-46, 0] }),
];

/** A kitchen: the fridge in its niche, a tub for its parts, and the tools in the order of their turns. */
export const level49 = levelScene(
  49,
  levelMap49,
  {
    roleNode: '#冰箱_1',
    bin: the(Bin, '#bin'),
    placesNode: '#places',
    wallNode: '#wallNode',
    tubNode: '#tub',
    tubeNode: '#tubeNode',
    animNode: '#animNode',
    leak: the(Particles, '#leakNode'),
    darkNode: '#dark',
  },
  'kitchen',
  [
    node('wallNode', { at: middle, size: wall, hidden: true }, [layer('ticket8', 'wallGrime', wall, { edge: 'film' })]),
    node('tubNode', { id: 'tub', at: middle, hidden: true }, [
      picture('tub', { at: tubAt }, [picture('duck', { at: [-282, -150], with: [part(Lively, { does: bobs })] })]),
      ...pile,
    ]),
    node('thingItemNode', { at: middle }, [fridgeNode]),
    node('animNode', { at: middle, hidden: true, with: [part(Particles, { emits: { ...stench, duration: 1 } })] }),
    node('leakNode', { at: middle, with: [part(Particles, { emits: leak })] }),
    watchingCat({ at: [-572, -240], scale: 0.5 }),
    picture('binPlace', { id: 'binPlace', at: [404, -252], hidden: true }),
    toolTray(toolNodes, { columns: 1, places: 5 }),
    node('tubeNode', { at: [600, -540], with: [part(Shapes), part(Cord, { thing: '#gun', grip: '#grip', inks: hose })] }),
    cleaned('cleanParts', fittings, { shows: 'mat', at: [476, 20] }),
    fresh,
  ],
);
