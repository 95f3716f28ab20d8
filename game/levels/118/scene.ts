import { figure, node, picture, type NodeSpec, type Place } from '../../../engine';
import { cat } from '../../../art/puppets';
import { levelScene } from '../../gameform/level/scene';
import { comesOff } from '../../gameform/items/comes-off';
import { cleaned, fitted } from '../../gameform/machine/fittings';
import { grip } from '../../gameform/tools/grips';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap118 } from './map';
import { fittings } from './parts';
import { boardBody, chipAt, NEAR, sizes } from './sizes';

const cardAt = [-60, -168] as const;
const benchAt = [-100, -140] as const;
const near = ([x, y]: Place): Place => [x * NEAR, y * NEAR];

/** Behind the card: all that for a game. */
const monitor = picture('monitor', { at: [0, 254], z: -2 }, [
  node('screen', { at: [0, 29] }, [
    picture('game'),
    figure('hero', cat, { id: 'hero', at: [0, -80], scale: 0.32, plays: 'idle' }),
    picture('stuck', { id: 'stuck' }),
  ]),
]);

const card = node('roleNode', { at: cardAt, size: sizes.board }, [
  monitor,
  picture('shine', { id: 'shine', shows: 'glow', size: [1000, 560], color: 0xff8fd8, z: -1, hidden: true }),
  picture('board'),
  picture('chip', { id: 'chip', at: chipAt, hidden: true }, [picture('solder')]),
  picture('worn', { id: 'worn', shows: 'boardDust' }, [picture('burnt', { at: chipAt })]),
  ...fitted(fittings),
  layer('灰尘ticket', 'frontDust', sizes.shroud, { unit: 2, at: [0, 10], edge: 'hair' }),
]);

/** A part on the workbench, and all that is ever on it. What is spread over it keeps to the box `spread`. */
const bench = (number: 1 | 2, shows: 'fins' | 'board', spread: { at?: Place; size: Place }, things: readonly NodeSpec[] = []): NodeSpec => {
  const size = near(sizes[shows]);
  const coat = (name: string, of: string): NodeSpec =>
    layer(`${name}${number}ticket`, of, near(spread.size), { unit: 2, wiped: false, at: near(spread.at ?? [0, 0]), edge: 'foam' });
  return node(`clean${number}`, { at: benchAt, size, hidden: true }, [
    picture(shows, { size }),
    ...things,
    layer(`灰尘${number}ticket`, `${shows}Dust`, size, { unit: 2, edge: 'hair' }),
    coat('清洁剂', 'foam'),
    coat('刷子', 'suds'),
    coat('水渍', 'drops'),
  ]);
};

const chip = near(sizes.chip);
const chips = [
  picture('CPUmove', { shows: 'burnt', at: near(chipAt), size: chip, with: [comesOff({ goes: 'away', way: 50 })] }),
  picture('CPUput', { shows: 'chip', at: near(chipAt), size: chip, hidden: true }),
  layer('电焊2ticket', 'solder', near(sizes.joints), { unit: 1, wiped: false, at: near(chipAt), edge: 'paint' }),
];

/** A desk on which a game has got stuck, and the card that was to run it. */
export const level118 = levelScene(
  118,
  levelMap118,
  { hero: '#hero', stuck: '#stuck', shine: '#shine', chip: '#chip', worn: '#worn', night: '#night', pad: '#pad' },
  'desk',
  [
    picture('night', { id: 'night', shows: 'white', size: [2600, 1500], color: 0x2a1b52, hidden: true }),
    picture('pad', { id: 'pad', at: [-580, 10], scale: 0.6 }),
    card,
    watchingCat({ at: [-570, -260], scale: 0.5 }),
    cleaned('cleanParts', fittings),
    bench(1, 'fins', { size: sizes.fins }),
    bench(2, 'board', boardBody, chips),
    node('newChip', { at: [450, -20], hidden: true }, [picture('CPUput', { shows: 'chip', size: chip })]),
    toolTray([
      tool('刷子', { size: [136, 136], held: [38, -38], tip: [-40, 40], tipSize: [60, 60] }),
      tool('清洁剂', { size: [74, 134], held: [8, -36], tip: [-100, 50] }),
      tool('小刷子', { size: [126, 126], held: [36, -36], tip: [-30, 40], tipSize: [50, 50] }),
      tool('花洒', grip('shower', 0.62)),
      tool('吹风机', grip('hairDryer', 0.7)),
      tool('电焊', grip('torch', 0.72)),
    ]),
  ],
);
