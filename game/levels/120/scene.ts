import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { comesOff } from '../../gameform/items/comes-off';
import { steaming } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap120 } from './map';

const SHAKER = [248, 420] as const;
const CUP = [280, 392] as const;
/** Its light shines beside the glass, not only behind it. */
const shaker = { shows: 'shakerBack', size: SHAKER, light: 4.4, tip: [0, 98] } as const;
/** Rises in its glass when it is poured in. */
const liquid = (name: string, shows: string, size: Place, color = 0xffffff, hidden = true): NodeSpec =>
  picture(name, { shows, size, color, fill: 'up', hidden });
const cut = (name: string, x: number): NodeSpec => node(name, { at: [x, 0], size: [90, 220] }, [picture('dashes')]);

/** Milk tea, strained through what the cat has left of a stocking. */
export const level120 = levelScene(
  120,
  levelMap120,
  {
    roleNode: '#layer1',
    paw: '#paw',
    basket: '#basket',
    stocking: '#stocking',
    shaker: '#shaker',
    cup: '#cup',
    straw: '#straw',
    ice: '#ice',
    served: '#layer3',
  },
  'teaBar',
  [
    node('layer1', { id: 'layer1' }, [
      picture('line', { at: [0, 196], size: [2200, 60] }),
      node(
        'stockings',
        {},
        [-120, 120].map((x) => picture('stocking', { at: [x, 196], anchor: [0.42, 0.96] }, [picture('peg', { at: [0, 4] })])),
      ),
      picture('丝袜袋', { id: 'basket', shows: 'basket', at: [0, -210], hidden: true }),
      picture('猫爪', { id: 'paw', shows: 'paw', at: [1400, 80], hidden: true }),
      node('tools'),
    ]),
    node('layer2', { hidden: true }, [
      node('丝袜', { id: 'stocking', at: [-20, -130] }, [
        picture('top', { shows: 'lyingTop' }),
        picture('tube', { shows: 'lyingTube' }),
        picture('foot', { shows: 'lyingFoot' }),
        cut('jian1', -174),
        cut('jian2', 112),
      ]),
      node('bag', {}, [picture('siwadai', { shows: 'bag', at: [-330, -110], hidden: true })]),
      picture('茶罐', { shows: 'canister', at: [350, -110], hidden: true }),
      node('tools', {}, [
        tool('雪克杯', { ...shaker, id: 'shaker', at: [0, -110], tipSize: [180, 60], hidden: true }, [
          node('slots', {}, [
            picture('siwadai', {
              shows: 'bag',
              at: [20, -6],
              scale: 0.94,
              hidden: true,
              with: [comesOff({ by: 'either', goes: 'up', way: 50 })],
            }),
          ]),
          liquid('茶水', 'tea', SHAKER, 0xc0492c),
          picture('奶茶分离', { shows: 'milkCloud', hidden: true }),
          picture('奶茶混合', { shows: 'shaken', color: 0xffdcb8, hidden: true }),
          picture('front', { shows: 'shakerFront' }),
          steaming([0, 120], { hidden: true }, { area: [160, 20], size: [0.5, 0.9] }),
          picture('雪克杯盖', { shows: 'shakerLid', at: [0, 140], hidden: true }),
        ]),
        tool('剪刀', { shows: 'scissors', at: [470, -230], size: [163, 163], held: [40, -40], tip: [-56, 56], tipSize: [50, 50] }),
        tool('茶勺', { shows: 'spoon', at: [520, -260], size: [162, 162], held: [44, 44], tip: [-50, -50], hidden: true }, [
          picture('load', { shows: 'leaves', at: [-48, -44], hidden: true }),
        ]),
        tool('水壶', { shows: 'kettle', at: [400, -120], size: [280, 250], tip: [-126, 34], hidden: true }),
        tool('牛奶', { shows: 'milk', at: [380, -120], size: [125, 229], tip: [0, 106], hidden: true }),
      ]),
      node('shaking', { size: [1300, 740] }),
    ]),
    node('layer3', { id: 'layer3', hidden: true }, [
      picture('杯垫', { shows: 'coaster', at: [-150, -262] }),
      node('奶茶杯', { id: 'cup', at: [-150, -74], size: CUP }, [
        picture('cupBack'),
        picture('珍珠', { shows: 'pearls' }),
        liquid('奶茶', 'milkTea', CUP),
        picture('pearls', { opacity: 150 }),
        picture('straw', { id: 'straw', at: [90, 96], hidden: true }),
        picture('ice', { id: 'ice', hidden: true }),
        picture('front', { shows: 'cupFront' }),
        node('places', {}, [picture('柠檬1', { shows: 'lemon', at: [-104, 164], hidden: true })]),
      ]),
      node('fruit', {}, [picture('柠檬1', { shows: 'lemon', at: [160, -270] })]),
      node('tools', {}, [
        tool('雪克杯1', { ...shaker, at: [390, -110], scale: 0.86 }, [
          picture('load', { shows: 'shaken', color: 0xffdcb8 }),
          picture('front', { shows: 'shakerFront' }),
        ]),
      ]),
    ]),
    watchingCat({ at: [-590, -280], scale: 0.5 }),
  ],
);
