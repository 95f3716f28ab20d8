import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { vessels } from '../../../art/kitchen/sizes';
import { words } from '../../core/windows/parts';
import { fire, steaming } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap123 } from './map';

/** So many places in an ellipse, spread evenly. */
const spread = (count: number, halfWidth: number, halfHeight: number): Place[] =>
  Array.from({ length: count }, (_, index): Place => {
    const [turn, far] = [index * 2.39996, Math.sqrt((index + 0.5) / count)];
    return [Math.cos(turn) * far * halfWidth, Math.sin(turn) * far * halfHeight];
  });

const BUSH: Place = [-10, 30];
const TRAY: Place = [-20, -130];
const ON_TRAY = [760, 270] as const;
const WOK: Place = [0, -120];
const inWok: Place = [WOK[0], WOK[1] + vessels.wok.inside.at[1]];
const MOULD: Place = [-40, -150];
const SCREEN_TOP = 190;

const scroll = (says: string, x: number): NodeSpec =>
  picture('scroll', { at: [x, SCREEN_TOP - 80], size: [150, 387], hidden: true }, [words(says, { at: [0, 0] })]);

/** Tea, from the bush to the cup. */
export const level123 = levelScene(
  123,
  levelMap123,
  {
    roleNode: '#map1',
    basket: '#basket',
    sun: '#sun',
    served: '#served',
    glass: '#glass',
    kettle: '#kettle',
    scrolls: '#scrolls',
  },
  'hills',
  [
    node('map1', { id: 'map1' }, [
      picture('茶树节点', { shows: 'bush', at: BUSH }),
      picture('框', { id: 'basket', shows: 'basket', at: [0, -262] }),
      ...spread(50, 340, 126).map(([x, y], index) =>
        picture('嫩叶', { shows: 'shoot', at: [BUSH[0] + x, BUSH[1] + 24 + y], angle: x * -0.08, scale: 0.9 + (index % 3) * 0.1 }),
      ),
      node('tools', {}, [
        tool('tools剪刀', { shows: 'scissors', at: [540, -180], size: [181, 181], held: [44, -44], tip: [-56, 56], tipSize: [70, 70] }),
      ]),
    ]),
    node('map2', { hidden: true }, [
      picture('tray', { at: TRAY, scale: 0.88 }),
      ticket('晒干前ticket', { at: TRAY, size: ON_TRAY, scale: 0.88 }, [picture('freshOnTray')]),
      picture('堆', { shows: 'freshOnTray', at: TRAY, scale: [0.42, 0.5] }),
      picture('晒干后', { shows: 'driedOnTray', at: TRAY, scale: 0.88, hidden: true }),
      picture('lightAnim', { id: 'sun', shows: 'sun', scale: 0.32, hidden: true }),
      node('tools', {}, [
        tool('tools竹蜻蜓', { shows: 'pusher', at: [530, -40], size: [200, 200], held: [50, 50], tip: [-40, -40], tipSize: [80, 60] }),
      ]),
    ]),
    node('map3', { hidden: true }, [
      picture('logs', { at: [0, -280] }),
      fire('anim1', { at: [0, -286], wide: 440, hidden: true }),
      picture('wok', { at: WOK, scale: 1.1 }),
      picture('鲜叶', { shows: 'freshInPan', at: inWok, scale: 1.08 }),
      picture('炒青', { shows: 'friedInPan', at: inWok, scale: 1.08, hidden: true }),
      picture('炒黑', { shows: 'darkInPan', at: inWok, scale: 1.08, hidden: true }),
      node(
        '茶节点',
        { at: inWok, size: [560, 260] },
        spread(30, 180, 42).map((at, index) => picture('叶', { shows: 'leafDried', at, angle: index * 67 })),
      ),
      steaming([0, inWok[1] + 40], {}, { area: [260, 30], size: [0.7, 1.2] }),
      node('tools', {}, [
        tool('tools铲子', { shows: 'turner', at: [510, -60], size: [190, 190], held: [22, 22], tip: [-54, -54], tipSize: [60, 60] }),
      ]),
    ]),
    node('map4', { hidden: true }, [
      node('茶饼', { at: MOULD, size: [440, 240] }, [
        picture('mould'),
        picture('叶', { shows: 'inMould', at: [0, 28], hidden: true }),
        picture('茶饼1', { shows: 'cakeRough', at: [0, 24], scale: 0.94, hidden: true }),
        picture('茶饼2', { shows: 'cake', at: [0, 20], scale: 0.94, hidden: true }),
        picture('石碾', { shows: 'press', hidden: true }),
      ]),
      node('tools', {}, [
        tool('tools碗', { shows: 'bowl', at: [440, -40], size: vessels.bowl.size, tip: [-100, 34], light: 2.4 }, [
          picture('load', { shows: 'inBowl', at: vessels.bowl.inside.at }),
        ]),
        tool('tools石碾', {
          shows: 'press',
          at: [-470, -20],
          size: [260, 230],
          tip: [0, -40],
          tipSize: [120, 80],
          light: 2.8,
          hidden: true,
        }),
      ]),
    ]),
    node('map5', { hidden: true }, [
      picture('cake', { at: [-60, -150], scale: 1.2 }),
      node('places', {}, [picture('茶饼盖', { shows: 'wrapped', at: [-60, -146], scale: 1.22, hidden: true })]),
      node('papers', {}, [picture('茶饼盖', { shows: 'sheet', at: [420, -80], scale: 0.9 })]),
      node('tools'),
    ]),
    node('map6', { id: 'served', hidden: true }, [
      node('scrolls', { id: 'scrolls' }, [scroll('left-scroll', -500), scroll('right-scroll', -330)]),
      picture('wrapped', { at: [-346, -236], scale: 0.8 }),
      node('glass', { id: 'glass', at: [10, -96], scale: 1.24, size: [360, 340] }, [
        picture('glassBack'),
        picture('water', { shows: 'hotWater', size: [360, 340], fill: 'up', hidden: true }),
        picture('amber', { size: [360, 340], hidden: true }),
        node(
          'leaves',
          {},
          spread(13, 54, 18).map(([x, y], index) =>
            node('leaf', { at: [x, y - 94], angle: index * 61 }, [picture('curled'), picture('open', { hidden: true })]),
          ),
        ),
        picture('glassFront'),
      ]),
      picture('stream', { shows: 'white', color: 0xd6f0ea, at: [54, 52], size: [14, 340], hidden: true }),
      picture('kettle', { id: 'kettle', at: [184, 236] }),
    ]),
    watchingCat({ at: [-590, -280], scale: 0.5 }),
  ],
);
