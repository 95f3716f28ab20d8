import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { comesOff } from '../../gameform/items/comes-off';
import { levelScene } from '../../gameform/level/scene';
import { cleaned, fitted } from '../../gameform/machine/fittings';
import { grip } from '../../gameform/tools/grips';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap82 } from './map';
import { blanket, pillows } from './parts';
import { NEAR, pile, sizes } from './sizes';

const sofaAt = [-60, -82] as const;
const unit = 2;
/** Nothing holds what lies on a sofa. */
const PULL = 20;

const litter = (name: string, shows: string, at: Place): NodeSpec =>
  picture(name, { shows, at, with: [comesOff({ goes: 'fades', way: PULL })] });

/** Dust, stains over it, foam over them, and what a machine makes of that. */
const coats = (of: '沙发' | '枕头', foam: string, shows: 'sofa' | 'pile'): NodeSpec[] => [
  layer(`${of}灰尘ticket`, `${shows}Dust`, sizes[shows], { unit }),
  layer(`${of}污渍ticket`, `${shows}Stains`, sizes[shows], { unit }),
  layer(foam, `${shows}Foam`, sizes[shows], { unit, wiped: false, edge: 'foam' }),
  layer(`${of}打磨ticket`, `${shows}Suds`, sizes[shows], { unit, wiped: false, edge: 'foam' }),
];

const sofa = node('roleNode', { at: sofaAt, size: sizes.sofa }, [
  picture('sofa'),
  layer('破损ticket', 'tear', sizes.tear, { at: [214, -68] }),
  ...coats('沙发', '沙发泡泡ticket', 'sofa'),
  layer('破损填充ticket', 'filler', sizes.tear, { at: [214, -68], wiped: false, edge: 'paint' }),
  // They look out from under their pillows.
  picture('老鼠', { shows: 'mouse', at: [-330, -8] }),
  picture('feelers', { id: 'feelers', shows: 'roach', at: [150, 106], scale: 0.8 }),
  ...['蟑螂move1', '蟑螂move2', '蟑螂move3'].map((name, index) =>
    picture(name, { shows: 'roach', at: [60 + index * 60, 0], scale: 0.6, hidden: true }),
  ),
  ...fitted(pillows, PULL),
  picture(blanket.name, { shows: blanket.shows, at: blanket.at, size: blanket.size, hidden: true }),
  picture('蟑螂Click', { shows: 'roach', at: [150, 40], hidden: true }),
  litter('蘑菇', 'toadstool', [-196, -26]),
  litter('蘑菇', 'toadstool', [336, 120]),
  litter('垃圾', 'pizza', [64, -32]),
  litter('垃圾', 'fishbone', [-70, -46]),
  layer('蜘蛛网ticket', 'cobweb', [270, 270], { at: [-262, 96], edge: 'hair' }),
  node('蜘蛛', { at: [190, 190], size: [150, 130] }, [
    picture('thread', { shows: 'white', size: [3, 800], at: [0, 420], color: 0x5b4574, opacity: 150 }),
    picture('logo', { shows: 'spider' }),
  ]),
  node('splat', { id: 'splat', at: [190, 190], hidden: true }, [layer('蜘蛛拍死ticket', 'blot', [170, 150])]),
]);

/** All five in a basin, from near. */
const washed = node('pillows', { at: [-60, -20], size: sizes.pile, hidden: true }, [
  node(
    'pile',
    {},
    pile.map((at, index) => picture('pillow', { shows: `pillow${index + 1}`, at, scale: NEAR })),
  ),
  ...coats('枕头', '枕头泡沫ticket', 'pile'),
  picture('basin', { size: [920, 600], z: -1 }),
]);

/** A living room in which nobody has sat down for years. */
export const level82 = levelScene(82, levelMap82, { feelers: '#feelers', splat: '#splat', night: '#night', light: '#light' }, 'lounge', [
  picture('night', { id: 'night', shows: 'white', size: [2600, 1500], color: 0x5a2e4a, hidden: true }),
  picture('portrait', { at: [-330, 204] }),
  layer('装饰污渍ticket', 'portraitDust', [150, 130], { at: [-330, 204] }),
  picture('lamp', { at: [430, -24] }),
  picture('lampLight', { id: 'light', at: [430, 140], hidden: true }),
  layer('地面污渍ticket', 'floorStains', [760, 84], { at: [-60, -316] }),
  sofa,
  washed,
  watchingCat({ at: [-580, -270], scale: 0.5 }),
  cleaned('cleanParts', [...pillows, blanket]),
  toolTray(
    [
      tool('鸡毛掸子', { size: [146, 146], held: [44, -44], tip: [-34, 34], tipSize: [80, 80] }),
      tool('苍蝇拍子', { size: [150, 150], held: [44, -44], tip: [-36, 36], tipSize: [60, 60] }),
      tool('清洁剂', grip('sprayBottle', 0.7)),
      tool('打磨机', { size: [151, 151], held: [36, -36], tip: [-42, 42], tipSize: [70, 70] }),
      tool('海绵擦', grip('sponge', 0.8)),
      tool('吸尘器', grip('vacuumNozzle', 0.68)),
      tool('铲子', grip('scraper', 0.78)),
      tool('笔', { ...grip('brushSmall', 0.9), tipSize: [40, 40] }),
    ],
    { columns: 1, places: 1 },
  ),
]);
