import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { oven, vessels } from '../../../art/kitchen/sizes';
import { words } from '../../core/windows/parts';
import { steaming, stirring } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap90 } from './map';

const { at: inBowl } = vessels.bigBowl.inside;
const range = (count: number): number[] => Array.from({ length: count }, (_, index) => index);
const tastes = ['lotus', 'bean', 'matcha'] as const;

/** Six in a row on the board, and later in two rows. */
const inRow = (index: number): Place => [(index - 2.5) * 142, 0];
const onTray = (index: number): Place => [((index % 3) - 1) * 190, index < 3 ? 66 : -74];
const cakes = (name: string, baked: boolean): NodeSpec =>
  node(
    name,
    {},
    range(6).map((index) =>
      node('cake', { at: onTray(index) }, [
        picture('raw', { shows: 'lotusRaw' }),
        ...(baked ? [picture('baked', { shows: 'lotusBaked', hidden: true })] : []),
      ]),
    ),
  );

/** Six wells with mooncakes; the last one is still free, or not. */
const wells = (last: NodeSpec): NodeSpec[] => [
  picture('insert'),
  ...range(5).map((index) => picture('cake', { shows: `${tastes[index % 3]!}Baked`, at: well(index), scale: 0.86 })),
  last,
];
const well = (index: number): Place => [((index % 3) - 1) * 155, index < 3 ? 50 : -48];
const lastCake = (hidden: boolean): NodeSpec => picture('抹茶月饼', { shows: 'matchaBaked', at: well(5), scale: 0.86, hidden });

/** Mooncakes, from an egg yolk to a gift under the full moon. */
export const level90 = levelScene(
  90,
  levelMap90,
  {
    roleNode: '#layer1',
    knife: '#knife',
    slices: '#slices',
    fillings: '#fillings',
    rack: '#rack',
    gift: '#gift',
    night: '#night',
    moon: '#moon',
    served: '#served',
    treat: '#treat',
  },
  'worktop',
  [
    node('night', { id: 'night', hidden: true }, [
      picture('night', { at: [0, 248], size: [1900, 340] }),
      // Square screens see more of the sky, and what the lanterns hang from.
      picture('sky', { shows: 'white', color: 0x1f2a5a, at: [0, 617], size: [1900, 400] }),
      ...[-581, 570].map((across) => picture('string', { shows: 'white', color: 0xf7d774, at: [across, 617], size: [4.5, 400] })),
      picture('dusk', { shows: 'white', color: 0x6a3a7a, opacity: 44, at: [0, -300], size: [1900, 760] }),
      picture('moon', { id: 'moon', at: [-90, 196], scale: 0.9 }),
    ]),
    node('layer1', { id: 'layer1' }, [
      picture('poster', { at: [0, 158], scale: 0.94 }),
      node('碗', { at: [0, -122], size: vessels.bigBowl.size, scale: 1.12 }, [
        picture('bigBowl'),
        picture('油', { shows: 'oilIn', at: inBowl, hidden: true }),
        picture('黄', { shows: 'yolksIn', at: inBowl, hidden: true }),
        picture('糖油混合', { shows: 'mix', at: inBowl, hidden: true }),
        picture('面粉', { shows: 'heap', at: [inBowl[0], inBowl[1] + 18], hidden: true }),
        picture('面团', { shows: 'lump', at: [inBowl[0], inBowl[1] + 30], scale: 0.88, hidden: true }),
        stirring('beaten', vessels.bigBowl, 'marbled'),
        stirring('kneaded', vessels.bigBowl, 'clumps'),
      ]),
      node('nameItemNode', {}, [
        words('oil', { at: [-330, -152] }),
        words('flour', { at: [-452, -172] }),
        words('eggs', { at: [370, -224] }),
      ]),
      node('tools', {}, [
        tool('油_1', { shows: 'oilBottle', at: [-330, -26], size: [86, 198], tip: [0, 94] }),
        tool('面粉_2', { shows: 'flour', at: [-452, -56], size: [130, 180], tip: [0, 78] }),
        tool('黄_3', { shows: 'bowl', at: [370, -96], size: vessels.bowl.size, scale: 0.9, tip: [-92, 34], light: 2.2 }, [
          picture('load', { shows: 'yolks', at: vessels.bowl.inside.at }),
        ]),
        tool('捣蛋器_4', { shows: 'whisk', at: [500, -220], size: [171, 171], held: [10, 10], tip: [-46, -46], hidden: true }),
        tool('刷子_5', { shows: 'spoon', at: [500, -220], size: [162, 162], held: [10, 10], tip: [-46, -46], hidden: true }),
      ]),
    ]),
    node('layer2', { hidden: true }, [
      picture('board', { at: [0, -140] }),
      node('擀面杖范围', { at: [0, -130], size: [860, 250] }),
      picture('面条1', { shows: 'strip', at: [0, -130], scale: [0.36, 1.2], hidden: true }),
      picture('面团', { shows: 'lump', at: [0, -116] }),
      node(
        'pieces',
        { id: 'slices', at: [0, -130], hidden: true },
        range(6).map((index) =>
          node('面饼', { at: inRow(index), size: [130, 110] }, [
            picture('slice'),
            picture('round', { hidden: true }),
            picture('pressed', { shows: 'lotusRaw', at: [0, 14], scale: 0.8, hidden: true }),
          ]),
        ),
      ),
      node(
        'hideNode',
        { at: [0, -118] },
        range(6).map((index) => node('馅料', { at: inRow(index), size: [130, 130] })),
      ),
      node(
        'showNode',
        { id: 'fillings', at: [0, -118], hidden: true },
        range(6).map((index) => picture('馅料', { shows: `${tastes[index % 3]!}Filling`, at: [(index - 2.5) * 96, 178] })),
      ),
      node('tools', {}, [
        tool('擀面杖_6', { shows: 'pin', at: [0, 48], size: [264, 121], tip: [0, 0], tipSize: [60, 60] }),
        tool('磨具_7', { shows: 'mould', at: [470, 116], size: [150, 190], held: [0, 40], tip: [0, -60], tipSize: [60, 40], hidden: true }),
      ]),
      // Over the pin, which still lies there.
      picture('knife', { id: 'knife', at: [-320, 60], hidden: true }),
    ]),
    node('layer3', { hidden: true }, [
      node('tray', { at: [-70, -116] }, [picture('tray'), cakes('cakes', false)]),
      ticket('ticket1', { at: [-70, -116], size: [548, 290] }, [picture('glaze')]),
      node('油碗', { at: [400, -184], size: vessels.bowl.size }, [picture('bowl'), picture('wash', { at: vessels.bowl.inside.at })]),
      node('tools', {}, [
        tool('刷子1_8', { shows: 'brush', at: [520, -270], size: [170, 170], held: [44, 44], tip: [-52, -52], tipSize: [50, 50] }, [
          picture('load', { shows: 'gilt', at: [-52, -52], hidden: true }),
        ]),
      ]),
    ]),
    node('layer4', { hidden: true }, [
      node('oven', { at: [0, -62], size: oven.size }, [
        picture('oven'),
        node('open', { at: [0, -214], hidden: true }, [picture('ovenOpen')]),
        node('rack', { id: 'rack', at: [0, -44], scale: [0.74, 0.54] }, [picture('tray'), cakes('cakes', true), picture('glaze')]),
        picture('glow', { shows: 'ovenGlow', at: oven.window.at, hidden: true }),
        picture('door', { shows: 'ovenDoor', at: [0, -220], anchor: [0.5, 0] }),
        node('开关', { at: oven.knob, size: [130, 120] }, [
          picture('ovenDial', { scale: 0.74 }),
          picture('knob', { shows: 'ovenKnob', scale: 0.78 }),
        ]),
      ]),
      steaming([0, -150], { name: 'steam', hidden: true }, { rate: 16, area: [460, 60], size: [0.7, 1.3] }),
      node('tools'),
    ]),
    node('layer5', { hidden: true }, [
      node('gift', { id: 'gift', at: [250, -96], scale: 0.92 }, [
        picture('box'),
        node('places', {}, [
          node('礼盒', { at: [-92, 22], size: [500, 236], scale: 0.9, hidden: true }, wells(lastCake(false))),
          picture('月饼盒', { shows: 'tin', at: [256, 46], scale: 0.92, hidden: true }),
        ]),
      ]),
      // Things have their own size again when they are let go: what is smaller is what they lie in.
      node('tin', { at: [-210, 96], scale: 0.8 }, [picture('月饼盒', { shows: 'tin' })]),
      node('tray', { at: [-318, -110], scale: 0.82 }, [node('礼盒', { size: [500, 236] }, [...wells(lastCake(true))])]),
      node('last', { at: [-280, -290], scale: 0.8 }, [picture('抹茶月饼', { shows: 'matchaBaked' })]),
      node('tools'),
    ]),
    picture('served', { id: 'served', shows: 'saucer', at: [130, -300], scale: 1.1, hidden: true }, [
      picture('half', { at: [0, 34], scale: 0.9 }),
    ]),
    // Over one like it in the box, from which the cat seems to take it.
    picture('treat', { id: 'treat', shows: 'lotusBaked', at: [-366, -132], scale: 0.8, hidden: true }),
    watchingCat({ at: [-590, -280], scale: 0.5 }),
  ],
);
