import { node, part, Particles, picture, type Emission, type Place } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap125 } from './map';
import { holes, port, speaker } from './places';

const at = [-130, 6] as const;
const nearAt = [-130, -14] as const;
const layerOf =
  (size: Place) =>
  (name: string, shows: string, { edge = undefined as 'foam' | 'film' | undefined, angle = 0, color = 0xffffff } = {}) =>
    ticket(name, { size, wiped: !edge, edge }, [picture(shows, { angle, color })]);
/** Lies under the rest, in other places, and darker: what is still loose stands out from what sits tight. */
const below = { angle: 180, color: 0x8d80a6 };
const inPort = layerOf(port);
const onSpeaker = layerOf(speaker);

const song: Emission = {
  shows: 'note',
  rate: 3,
  life: [1, 1.6],
  speed: [90, 150],
  spread: 50,
  size: [0.7, 1.1],
  opacity: [0, 1, 0],
  turn: [-20, 20],
};

const inSlot = [
  ['greyLint', -262, 34, 0],
  ['blueLint', -126, -50, 30],
  ['catLint', 4, 46, 0],
  ['sesame', 104, -62, 20],
  ['blueLint', 186, 40, 160],
  ['greyLint', 284, -24, 80],
] as const;
const inHoles = [
  ['crumb', 0, 10],
  ['blueLint', 2, 0],
  ['sesame', 4, 40],
  ['catLint', 7, 90],
  ['crumb', 9, 130],
  ['greyLint', 11, 30],
] as const;

/** The end of the phone, which fills the screen. */
const end = picture('end', { at: [-nearAt[0], -nearAt[1]] });

/** In the best part of the song the battery is empty, and the charger will not go in. */
export const level125 = levelScene(
  125,
  levelMap125,
  {
    phone: '#roleNode',
    player: '#player',
    empty: '#empty',
    charging: '#charging',
    notes: '#notes',
    peep: '#peep',
    plug: '#plug',
  },
  'desk',
  [
    picture('mat', { at: [at[0], at[1] - 18] }),
    node('roleNode', { id: 'roleNode', at, size: [700, 344] }, [
      picture('phone', { at: [20, -10] }),
      picture('charging', { id: 'charging', at: [-20, 0], hidden: true }, [
        node(
          'list',
          {},
          [0, 1, 2, 3, 4].map((index) => picture('cell', { at: [-96 + index * 43, 0], hidden: true })),
        ),
      ]),
      picture('empty', { id: 'empty', at: [-20, 0], hidden: true }),
      picture('player', { id: 'player', at: [-20, 0] }, [
        picture('蝶片', { shows: 'disc', at: [-130, -4] }),
        picture('唱针', { shows: 'stylus', at: [-34, 96], anchor: [0.74, 0.88] }),
        picture('播放按钮', { shows: 'play', at: [120, -16] }),
        picture('pause', { at: [120, -16], hidden: true }),
      ]),
      picture('peep', { id: 'peep', at: [346, 0] }),
      node('plug', { id: 'plug', at: [384, 0], hidden: true }, [picture('cable', { at: [500, 0] }), picture('pluggedIn')]),
      node('接口范围', { at: [336, 0], size: [88, 33], angle: 90 }),
      node('音孔范围', { at: [336, 112], size: [66, 29], angle: 90 }),
      node('notes', { id: 'notes', at: [330, 120], hidden: true, with: [part(Particles, { emits: song })] }),
    ]),
    node('卡槽', { at: nearAt, size: port, hidden: true }, [
      end,
      picture('port'),
      inPort('圆刷子ticket', 'dust', below),
      inPort('侧面脏ticket', 'grime'),
      inPort('勾子ticket', 'crust'),
      inPort('吹风机ticket', 'dust'),
      inPort('清洁剂3ticket', 'spray', { edge: 'film' }),
      inPort('园刷子1ticket', 'foam', { edge: 'foam' }),
      node(
        'list',
        { size: port },
        inSlot.map(([shows, x, y, angle]) => picture('lint', { shows, at: [x, y], angle })),
      ),
    ]),
    node('声音孔', { at: nearAt, size: speaker, hidden: true }, [
      end,
      picture('speaker'),
      onSpeaker('脏ticket', 'plateCrust', below),
      onSpeaker('侧面脏ticket', 'plateGrime'),
      onSpeaker('刷子1ticket', 'plateCrust'),
      onSpeaker('清洁剂2ticket', 'plateSpray', { edge: 'film' }),
      onSpeaker('清洁剂1ticket', 'plateFoam', { edge: 'foam' }),
      node(
        'list1',
        { size: speaker },
        inHoles.map(([shows, hole, angle]) => picture('lint', { shows, at: holes[hole]!, angle })),
      ),
    ]),
    watchingCat({ at: [-566, -272], scale: 0.5 }),
    toolTray([
      tool('充电器', { shows: 'plug', size: [170, 96], tip: [-66, 0], tipSize: [40, 40] }, [picture('cable', { at: [510, 0], z: -1 })]),
      tool('清洁勾', { ...grip('hook', 0.86), tipSize: [70, 70] }),
      tool('清洁刷', grip('smallBrush', 0.8)),
      tool('小刷子', grip('brushSmall', 0.92)),
      tool('吹风机', { size: [143, 156], held: [24, -30], tip: [-100, 96], tipSize: [60, 60] }),
      tool('清洁剂', grip('sprayBottle', 0.7)),
      tool('海绵', grip('towel', 0.74), [picture('pad', { at: [0, 30] })]),
    ]),
  ],
);
