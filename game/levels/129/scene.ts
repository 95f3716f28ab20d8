import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { vessels } from '../../../art/kitchen/sizes';
import { dimLayer, pillButton, windowBody, words } from '../../core/windows/parts';
import { fire, steaming } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap129 } from './map';

const { at: inVat, half: vatHalf } = vessels.vat.inside;
const { at: inPot } = vessels.pot.inside;
const VAT: Place = [0, -130];
const ON_TRAY = [760, 270] as const;
const basket = (load: string, at: Place = [-440, 0]): NodeSpec =>
  tool('tools篮子', { shows: 'basket', at, size: [220, 170], tip: [-84, 44], light: 2.2 }, [picture('load', { shows: load, at: [0, 32] })]);
const bucket = (at: Place): NodeSpec =>
  tool('tools水桶', { shows: 'bucket', at, size: [190, 190], tip: [-74, 54], light: 2.2 }, [
    picture('load', { shows: 'bucketWater', at: [0, 52] }),
  ]);
const pusher = (at: Place): NodeSpec =>
  tool('tools推子', { shows: 'pusher', at, size: [200, 200], held: [50, 50], tip: [-40, -40], tipSize: [80, 60], light: 2 });
const content = (name: string, shows: string, at: Place): NodeSpec => picture(name, { shows, at, hidden: true });
const inside = (at: Place, [x, y]: Place): Place => [at[0] + x, at[1] + y];
const vat = picture('vat', { at: VAT });
const onVat = inside(VAT, inVat);

/** Why anybody would brew: there is none left for the dumplings. */
const noSauce = node('noSauce', { at: [470, -250], scale: 0.46 }, [
  picture('bottleBack', { at: [250, 120] }),
  picture('bottleFront', { at: [250, 120] }),
  picture('dumplings'),
  picture('dish', { at: [-40, -130], scale: 1.2 }),
]);

const TRAY: Place = [-20, -130];
const STEAMER: Place = [0, -62];
const inSteamer = inside(STEAMER, inPot);

/** Soy sauce, from dry beans to the first dark drop. */
export const level129 = levelScene(
  129,
  levelMap129,
  {
    roleNode: '#map1',
    question: '#question',
    btnOK: '#btnOK',
    nights: '#nights',
    served: '#served',
    flask: '#flask',
    drop: '#drop',
    treat: '#treat',
  },
  'yard',
  [
    node('map1', { id: 'map1' }, [
      vat,
      content('黄豆1', 'beansDry', onVat),
      content('黄豆2', 'beansSoaked', onVat),
      content('水', 'water', onVat),
      noSauce,
      node('tools', {}, [basket('handful'), bucket([440, -10])]),
    ]),
    node('map2', { hidden: true }, [
      picture('logs', { at: [0, -326] }),
      fire('anim1', { at: [0, -330], wide: 420, hidden: true }),
      picture('wok', { at: [0, -200] }),
      picture('steamer', { at: STEAMER }),
      ticket('黄豆2ticket', { at: inSteamer, size: [366, 126] }, [picture('flatInSteamer')]),
      content('黄豆1', 'heapInSteamer', inSteamer),
      content('黄豆3', 'cooked', inSteamer),
      steaming(
        inside(inSteamer, [0, 40]),
        { name: 'anim2', hidden: true },
        { rate: 20, speed: [80, 170], area: [360, 30], size: [0.7, 1.3] },
      ),
      node('锅盖', { at: inside(inSteamer, [0, 20]), size: [420, 160] }, [picture('锅盖', { shows: 'lid', at: [0, -6], hidden: true })]),
      node('tools', {}, [
        basket('handfulSoaked'),
        pusher([460, -20]),
        tool('tools锅盖', {
          shows: 'lid',
          at: [430, -130],
          size: [470, 240],
          scale: 0.8,
          tip: [0, 0],
          tipSize: [120, 80],
          light: 3.2,
          hidden: true,
        }),
      ]),
    ]),
    node('map3', { hidden: true }, [
      node('盘', { at: TRAY, scale: 0.88 }, [picture('tray')]),
      ticket('黄豆2ticket', { at: TRAY, size: ON_TRAY, scale: 0.88 }, [picture('flatOnTray')]),
      content('黄豆1', 'heapOnTray', TRAY),
      ticket('小麦粉ticket', { at: TRAY, size: ON_TRAY, scale: 0.88 }, [picture('flour')]),
      picture('黄豆3', { shows: 'turnedOnTray', at: TRAY, scale: 0.88, hidden: true }),
      node('黄豆2', { at: TRAY, size: [660, 260] }),
      node('tools', {}, [
        basket('handfulCooked', [-500, 70]),
        pusher([520, 118]),
        tool('tools小麦粉', {
          shows: 'flourBag',
          at: [540, -80],
          size: [150, 190],
          held: [0, -30],
          tip: [0, 80],
          tipSize: [60, 40],
          light: 1.9,
        }),
        tool('tools手套', {
          shows: 'gloves',
          at: [520, -260],
          size: [171, 171],
          held: [0, -40],
          tip: [0, 30],
          tipSize: [100, 80],
          light: 1.8,
        }),
      ]),
    ]),
    node('map4', { hidden: true }, [
      vat,
      content('黄豆1', 'beansFloured', onVat),
      content('水', 'water', onVat),
      content('黄豆2', 'mash', onVat),
      content('盐', 'salt', inside(onVat, [0, 14])),
      // A thumb holds the paddle high: what it does before the jar counts too.
      node('搅拌', { at: inside(onVat, [0, -50]), size: [vatHalf[0] * 2, vatHalf[1] * 2 + 140] }),
      picture('盖子', { shows: 'hat', at: inside(onVat, [0, 40]), hidden: true }),
      node('tools', {}, [
        basket('handfulFloured'),
        bucket([440, 20]),
        tool('tools盐', { shows: 'saltJar', at: [480, -190], size: [140, 180], tip: [0, 80], light: 1.8 }),
        tool('tools棍', {
          shows: 'paddle',
          at: [-430, -220],
          size: [207, 207],
          held: [54, 54],
          tip: [-62, -62],
          tipSize: [50, 50],
          light: 1.8,
        }),
      ]),
    ]),
    node('map5', { hidden: true }, [
      node('缸', { at: [-80, 0] }, [vat, picture('mash', { at: onVat })]),
      node('篓子遮罩', { at: inside(onVat, [-80, 0]), size: [300, 150] }, [
        picture('篓子', { shows: 'strainer', at: [0, 60], hidden: true }),
        picture('rim', { shows: 'strainerRim', at: [0, 4], hidden: true }),
        picture('酱油', { shows: 'sauce', at: [0, 2], hidden: true }),
      ]),
      picture('盖子', { shows: 'hat', at: inside(onVat, [-80, 40]) }),
      node('酱油瓶', { at: [390, -120], size: [200, 400] }, [
        picture('bottleBack'),
        picture('stream', { shows: 'white', color: 0x4a1e10, size: [10, 300], at: [0, 176], anchor: [0.5, 1], hidden: true }),
        picture('sauce', { shows: 'bottleSauce', size: [200, 400], fill: 'up', hidden: true }),
        picture('bottleFront'),
      ]),
      node('tools', {}, [
        tool('tools篓子', {
          shows: 'strainer',
          at: [-520, 40],
          size: [240, 270],
          scale: 0.8,
          tip: [0, -80],
          tipSize: [80, 60],
          light: 2.7,
          hidden: true,
        }),
        tool(
          'tools打捞桶',
          {
            shows: 'dipper',
            at: [570, -230],
            size: [200, 200],
            held: [50, 50],
            tip: [-58, -52],
            tipSize: [60, 50],
            light: 1.8,
            hidden: true,
          },
          [picture('load', { shows: 'dipperful', at: [-60, -36], hidden: true })],
        ),
      ]),
    ]),
    node('map7', { id: 'served', hidden: true }, [
      picture('dumplings', { at: [130, 0], scale: 1.1 }),
      picture('dish', { at: [130, -250], scale: 1.5 }),
      picture('sauce', { shows: 'dishSauce', at: [130, -232], scale: 1.4, hidden: true }),
      picture('ring', { at: [130, -232], hidden: true }),
      picture('drop', { id: 'drop', at: [130, -46], anchor: [0.5, 1], hidden: true }),
      picture('flask', { id: 'flask', shows: 'fullBottle', at: [330, -130], scale: 0.86 }),
      picture('treat', { id: 'treat', shows: 'dumpling', at: [-60, -60] }),
    ]),
    node('nights', { id: 'nights', z: 44, hidden: true }, [
      picture('night', { shows: 'white', color: 0x1a2452, size: [2200, 1400], opacity: 0 }),
      node(
        'days',
        { at: [0, 210] },
        ['day-7', 'day-60', 'day-180'].map((name) => words(name, { hidden: true })),
      ),
    ]),
    node('map6', { id: 'question', z: 45, hidden: true }, [
      dimLayer(2),
      windowBody(
        [680, 380],
        words('day-1'),
        [
          words('so-good', { at: [0, 36] }),
          pillButton('btnOK', 'coral', { id: 'btnOK', at: [-152, -108], size: [280, 120] }, [words('open-it', { at: [0, 5] })]),
          pillButton('btnClose', 'teal', { at: [152, -108], size: [280, 120] }, [words('not-yet', { at: [0, 5] })]),
        ],
        { id: 'asks' },
      ),
    ]),
    watchingCat({ at: [-590, -280], scale: 0.5 }),
  ],
);
