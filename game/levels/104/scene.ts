import { node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { vessels } from '../../../art/kitchen/sizes';
import { steaming, stirring, stove } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { swipeSign } from '../../gameform/level/swipe-sign';
import { tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap104 } from './map';
import { Stem } from './silk';

const { at: inPot } = vessels.pot.inside;
const { at: inBowl } = vessels.bowl.inside;
const { at: inMortar } = vessels.bigBowl.inside;

/** Where the lotus is cut. */
const CUT = -64;
const LOTUS = 84;

const dish = (name: string, shows: string, at: Place): NodeSpec =>
  tool(name, {
    shows: 'dish',
    at,
    size: vessels.saucer.size,
    tip: [-84, 16],
    holds: [picture('load', { shows, at: [0, 20], scale: 0.92 })],
  });
const bottle = (name: string, [shows, full, cap]: readonly [string, string, string], at: Place): NodeSpec =>
  tool(name, { shows, at, size: [92, 211], tip: [0, 100], holds: [picture('load', { shows: full })] }, [
    picture('cap', { shows: cap, at: [0, 85] }),
  ]);
/** Poured or scooped in there later. */
const content = (name: string, shows: string, [x, y]: Place, [dx, dy]: Place = [0, 0], scale = 1): NodeSpec =>
  picture(name, { shows, at: [x + dx, y + dy], scale, hidden: true });
const spoon = (name: string, shows: string, load: string | null, at: Place = [500, -250]): NodeSpec =>
  tool(
    name,
    { shows, at, size: [180, 180], held: [46, 46], tip: [-52, -52], tipSize: [50, 50], hidden: true },
    load ? [picture('load', { shows: load, at: [-54, -40], hidden: true })] : [],
  );

/** Paste for seals, from a lotus stem to the first print. */
export const level104 = levelScene(
  104,
  levelMap104,
  {
    roleNode: '#layer1',
    leaf: '#leaf',
    stem: '#stem',
    joint: '#joint',
    silk: '#silk',
    hanks: '#hanks',
    pull: '#pull',
    lift: '#lift',
    painting: '#painting',
    paw: '#paw',
  },
  'inkRoom',
  [
    node('layer1', { id: 'layer1' }, [
      picture('cloth', { at: [0, 40] }),
      picture('荷叶', { id: 'leaf', shows: 'leaf', at: [CUT - 206, LOTUS] }),
      node(
        '莲藕丝',
        { id: 'silk', at: [CUT - 4, LOTUS], hidden: true },
        [-17, 0, 17].map((y) => picture('silk', { at: [0, y], size: [22, 18], anchor: [0, 0.5] })),
      ),
      picture('莲藕杆', { id: 'stem', shows: 'stem', at: [CUT + 172, LOTUS], with: [part(Stem)] }),
      picture('joint', { id: 'joint', at: [CUT, LOTUS] }),
      picture('小刀1', { shows: 'mark', at: [CUT, LOTUS] }),
      swipeSign('pull', [CUT + 230, LOTUS - 90], 'right'),
      node('tray', { at: [40, -236] }, [
        picture('tray'),
        node(
          'places',
          {},
          [-200, 0, 200].map((x) => picture('hank', { at: [x, 8], hidden: true })),
        ),
      ]),
      node(
        'hanks',
        { id: 'hanks' },
        [-180, 30, 240].map((x, index) => picture('hank', { at: [x, LOTUS + [14, -16, 10][index]!], hidden: true })),
      ),
      node('tools', {}, [
        tool('小刀', { shows: 'knife', at: [530, -236], size: [189, 171], held: [60, 30], tip: [-40, -30], tipSize: [120, 120] }),
      ]),
    ]),
    node('layer2', { hidden: true }, [
      stove([20, -282]),
      node('锅', { at: [20, -106], size: vessels.pot.size }, [
        picture('pot'),
        content('放芝麻油_1', 'sesameIn', inPot),
        content('放蓖麻油_2', 'castorIn', inPot),
        content('放藜芦_3', 'roots', inPot, [-88, 6], 0.8),
        content('放干姜_4', 'ginger', inPot, [84, 12], 0.8),
        content('放桃仁_5', 'kernels', inPot, [0, -26], 0.8),
        content('搅和搅和', 'brew', inPot),
        content('paopao', 'bubbles', inPot),
        steaming([0, 70], { hidden: true }),
      ]),
      node('蓖麻油膏', { at: [440, -150], size: vessels.bowl.size, hidden: true }, [
        picture('dropper'),
        content('oil', 'brewInBowl', inBowl),
      ]),
      node('tools', {}, [
        bottle('芝麻油_1', ['noSesameOil', 'sesameOil', 'sesameCap'], [-450, 4]),
        bottle('蓖麻油_2', ['noCastorOil', 'castorOil', 'castorCap'], [-340, -10]),
        dish('藜芦_3', 'roots', [420, 30]),
        dish('干姜_4', 'ginger', [480, -110]),
        dish('桃仁_5', 'kernels', [450, -250]),
        spoon('勺子_11', 'ladle', 'ladleful'),
      ]),
    ]),
    node('layer3', { hidden: true }, [
      node('臼', { at: [0, -130], size: vessels.bigBowl.size }, [
        picture('mortar'),
        content('放蓖麻油高_9', 'oilIn', inMortar),
        content('放藏红花_6', 'saffron', inMortar, [-80, 4]),
        content('放朱砂_7', 'cinnabar', inMortar, [70, 18]),
        content('放珍珠_8', 'pearl', inMortar, [0, -14], 0.86),
        content('藕丝搅和搅和', 'lumpy', inMortar),
        stirring('streaks', vessels.bigBowl, 'streaks'),
        node('places', { at: inMortar }, [picture('藕丝', { shows: 'hank', scale: 1.5, hidden: true })]),
        content('加藕丝后砸', 'smooth', inMortar),
        picture('棒子_10', { shows: 'pestle', at: [24, inMortar[1] + 108], hidden: true }),
      ]),
      swipeSign('lift', [150, 90], 'up'),
      node('碗2', { at: [430, -150], size: vessels.bowl.size, hidden: true }, [picture('box'), content('paste', 'pasteInBowl', inBowl)]),
      node('silk', { hidden: true }, [picture('藕丝', { shows: 'hank', at: [430, -90], scale: 1.2 })]),
      node('tools', {}, [
        dish('藏红花_6', 'saffron', [-420, 20]),
        dish('朱砂_7', 'cinnabar', [-370, -130]),
        dish('珍珠_8', 'pearl', [390, 20]),
        tool('蓖麻油高_9', { shows: 'dropper', at: [430, -160], size: vessels.bowl.size, scale: 0.9, tip: [-92, 34], light: 2.2 }, [
          picture('load', { shows: 'brewInBowl', at: inBowl }),
        ]),
        spoon('勺子_12', 'spoon', null, [-350, -262]),
        spoon('勺子_13', 'spoon', 'dab'),
      ]),
    ]),
    node('layer4', { hidden: true }, [
      node('painting', { id: 'painting', at: [-90, -80], size: [800, 440] }, [
        picture('painting'),
        node('红印章', { at: [-236, -66], size: [124, 124] }, [picture('frame'), picture('print', { hidden: true })]),
        picture('paw', { id: 'paw', at: [244, -104], angle: 14, scale: 0.8, hidden: true }),
      ]),
      node('碗2', { at: [490, 20], size: vessels.bowl.size, scale: 0.94 }, [
        picture('box'),
        picture('paste', { shows: 'pasteInBowl', at: inBowl }),
      ]),
      node('tools', {}, [
        tool('玉玺_14', { shows: 'seal', at: [500, -220], size: [130, 200], held: [0, 40], tip: [0, -80], tipSize: [90, 40] }, [
          picture('load', { shows: 'redFoot', at: [0, -92], hidden: true }),
        ]),
      ]),
    ]),
    watchingCat({ at: [-590, -280], scale: 0.5 }),
  ],
);
