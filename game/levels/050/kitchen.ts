import { forever, node, part, picture, to, type Emission, type NodeSpec } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { NearView } from '../../gameform/kitchen/near-view';
import { steaming } from '../../gameform/kitchen/scene';
import { tool } from '../../gameform/tools/scene';
import { level50Map2 } from './cooking';
import { level50ItemPC, level50ItemPut } from './items';
import { card, inside, placeFrom } from './sizes';

/** Before it is cooked. */
export const RAW = 0xd8a48c;

const STEAM: Partial<Emission> = { rate: 16, area: [320, 20], size: [0.7, 1.2] };
const BOTTLE = [88, 160] as const;

/** `makes` is the colour of what is in the wok then. */
const bottles = [
  { name: '油', shows: 'oilBottle', makes: 0xffcf4a },
  { name: '老抽', shows: 'darkSoy', makes: 0x9a5428 },
  { name: '料酒', shows: 'wine', makes: 0xd08a48 },
  { name: '十三香', shows: 'spice', makes: 0xc06a34 },
  { name: '生抽', shows: 'lightSoy', makes: 0xb0642e },
  { name: '啤酒', shows: 'beerBottle', makes: null },
] as const;
const dishes = [
  { name: '葱', shows: 'scallion', bits: 'scallionBits' },
  { name: '蒜', shows: 'garlic', bits: 'garlicBits' },
  { name: '姜', shows: 'ginger', bits: 'gingerBits' },
  { name: '辣椒', shows: 'pepper', bits: 'pepperBits' },
] as const;

/** What comes after what, by the names of the steps, with all that each of them takes. */
const recipe: readonly {
  name: string;
  takes: readonly { shows: string; name?: string; at?: readonly [number, number]; scale: number }[];
}[] = [
  { name: '开火', takes: [{ shows: 'gas', scale: 0.9 }] },
  { name: '油', takes: [{ shows: 'oilBottle', scale: 0.44 }] },
  {
    name: '小龙虾',
    takes: [
      [0, 18],
      [-14, -12],
      [14, -12],
    ].map(([x, y]) => ({ shows: 'crayfish', at: [x!, y!], scale: 0.42 })),
  },
  {
    name: '配菜',
    takes: dishes.map(({ name, shows }, index) => ({ name, shows, at: [index % 2 ? 23 : -23, index < 2 ? 20 : -20], scale: 0.46 })),
  },
  {
    name: '十三香',
    takes: bottles
      .filter(({ name }) => !['油', '啤酒'].includes(name))
      .map(({ name, shows }, index) => ({ name, shows, at: [index * 26 - 39, index % 2 ? -8 : 8], scale: 0.36 })),
  },
  { name: '啤酒', takes: [{ shows: 'beerBottle', scale: 0.44 }] },
  { name: '锅盖', takes: [{ shows: 'cover', scale: 0.12 }] },
  { name: '关火', takes: [{ shows: 'knobOff', scale: 0.4 }] },
];

const CRAYFISH = 10;
/** Of the stove and the wok. */
const middle = 40;
/** Under the bottles and the bowls. */
const ledges = [
  [-372, 98],
  [-372, -80],
  [477, 84],
  [477, -52],
] as const;
const flicker = forever(to(0.12, { scaleY: 1.12 }), to(0.1, { scaleY: 0.94 }), to(0.14, { scaleY: 1.04 }));

const wokNode = picture('锅', { id: 'wok', shows: 'wok', at: [middle, -54] }, [
  node('opening', { id: 'opening', at: [0, 70], size: [440, 230] }),
  node('锅内物品', { id: 'contents', at: inside.at }, [
    ...bottles.flatMap(({ name, makes }) => (makes ? [picture(name, { shows: 'oilPool', color: makes, hidden: true })] : [])),
    ...dishes.map(({ name, bits }) => picture(name, { shows: bits, z: 2, hidden: true })),
    picture('啤酒', { shows: 'beerFoam', hidden: true }),
  ]),
  picture('锅盖', { shows: 'cover', at: [0, 84], hidden: true }),
  steaming([0, 150], { hidden: true }, STEAM),
]);

export const kitchen: NodeSpec = node(
  'level50Map2',
  {
    id: 'cooking',
    size: [1334, 750],
    hidden: true,
    with: [
      part(level50Map2, {
        guoNode: '#wok',
        contents: '#contents',
        openFireNode: '#switch',
        fireNode: '#fire',
        tiaoLiaoNode: '#bottles',
        peiCaiNode: '#dishes',
        xiaNode: '#crayfish',
        gaiNode: '#lid',
        stoveNode: '#stove',
        servedNode: '#served',
        recipeNode: '#recipe',
      }),
    ],
  },
  [
    picture(
      'recipe',
      { id: 'recipe', at: [middle + 12, 212], with: [part(NearView, { level: '#root', near: { x: 12, y: 170 }, size: 1.9 })] },
      recipe.map(({ name, takes }, index) =>
        node(name, { at: [placeFrom(index) + card.places[index]! / 2 - card.size[0] / 2, 0] }, [
          picture('now', { shows: card.places[index]! > 80 ? 'nowMany' : 'now', hidden: true }),
          node(
            'look',
            {},
            takes.map(({ name: thing = 'one', ...look }) => picture(thing, look)),
          ),
          picture('tick', { at: [0, -6], hidden: true }),
        ]),
      ),
    ),
    ...ledges.map((at) => picture('ledge', { at })),
    picture('灶', { id: 'stove', shows: 'stove', at: [middle, -258], size: [520, 190] }),
    picture('fire', {
      id: 'fire',
      shows: 'flames',
      at: [middle, -158],
      anchor: [0.5, 0.1],
      hidden: true,
      with: [part(Lively, { does: flicker })],
    }),
    wokNode,
    node('开火', { id: 'switch', at: [middle, -276], size: [130, 120] }, [
      picture('打火', { shows: 'knobOff' }),
      picture('关火', { shows: 'knobOn', hidden: true }),
    ]),
    node('配菜', { id: 'dishes' }, [
      ...dishes.map((_, index) => picture('dish', { at: [404 + (index % 2) * 146, 128 - Math.floor(index / 2) * 136] })),
      ...dishes.map(({ name, shows }, index) =>
        picture(name, { shows, at: [404 + (index % 2) * 146, 166 - Math.floor(index / 2) * 136], with: [part(level50ItemPC)] }),
      ),
    ]),
    node('xiaNode', { id: 'crayfish' }, [
      picture('basin', { at: [478, -214] }),
      ...Array.from({ length: CRAYFISH }, (_, index) =>
        picture('小龙虾', {
          shows: 'crayfish',
          color: RAW,
          at: [362 + (index % 5) * 58, -174 - Math.floor(index / 5) * 70],
          angle: ((index * 37) % 50) - 25,
          with: [part(level50ItemPut)],
        }),
      ),
    ]),
    picture('锅盖', { id: 'lid', shows: 'cover', at: [430, -176], hidden: true, with: [part(level50ItemPC, { step: '锅盖' })] }),
    node(
      'tools',
      { id: 'bottles' },
      bottles.map(({ name, shows }, index) =>
        tool(name, { shows, at: [-474 + (index % 3) * 93, 184 - Math.floor(index / 3) * 178], size: BOTTLE, tip: [0, 74] }),
      ),
    ),
    node('served', { id: 'served', at: [40, -170], hidden: true }, [
      picture('虾装盘', { shows: 'feast' }),
      picture('啤酒', { shows: 'beer', at: [372, -30] }),
      steaming([0, 90], {}, STEAM),
    ]),
  ],
);
