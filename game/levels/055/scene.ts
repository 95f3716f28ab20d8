import { Mask, node, part, Particles, picture, type NodeSpec } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { swipeSign } from '../../gameform/level/swipe-sign';
import { leaps } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, slots } from '../../gameform/storage/things';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { splash, streaks } from '../../gameform/tools/water';
import { MovingBox } from './box';
import { levelMap55 } from './map';
import { dirt, floor, worktop } from './sizes';
import { FIRST_OUT, firstOut, stove, things, tops } from './things';

const sink = -532;
const fridge = 295;
/** From the floor: the cat on it has its head below the clock. */
const fridgeTop = 373;
const box = [150, -282] as const;
/** Upper edge of the tiles. */
const ledge = 300;
const spout = [-518, worktop + 92] as const;

const across = (shows: string, y: number, height: number): NodeSpec => picture(shows, { at: [150, y], size: [2900, height] });

const water: NodeSpec = node('shuiLiuNode', { id: 'shuiLiuNode', at: [spout[0], spout[1] - 46], size: [100, 130], hidden: true }, [
  picture('column', { at: [0, -2] }),
  node('jet', { at: [0, 40], with: [part(Particles, { emits: streaks({ from: [0, 0], to: [0, -80] }, { width: 14 }) })] }),
  ...splash({ width: 26 }).map((emits) => node('jet', { at: [0, -46], with: [part(Particles, { emits })] })),
]);

/** A kitchen, wider than the screen: on the right it goes on behind the fridge. */
export const level55 = levelScene(
  55,
  levelMap55,
  {
    toolsNode: '#toolsNode',
    boxNode: '#boxNode',
    faucetNode: '#faucet',
    shuiLiuNode: '#shuiLiuNode',
    partPlaces: '#partPlaces',
    thingPlaces: '#thingPlaces',
    swipeNode: '#swipe',
  },
  'wall',
  [
    ...[-874, -362, 150, 662, 1174].map((x) => picture('tiles', { at: [x, ledge - 192] })),
    across('ledge', ledge + 4, 22),
    node('roleNode', { at: [-258, ledge - dirt[1] / 2], size: dirt }, [
      ticket('wall', { size: dirt, wiped: true, edge: 'film' }, [picture('grime')]),
      ticket('wall5', { size: dirt, wiped: true }, []),
      ticket('wallclear', { size: dirt, wiped: true, edge: 'film' }, [picture('fat')]),
    ]),
    across('floor', floor - 230, 460),
    ...[-764, 1066].map((x) => picture('larder', { at: [x, floor + 283] })),
    ...tops.map((x) => picture('cupboard', { at: [x, floor + 84] })),
    picture('sink', { id: 'sink', at: [sink, floor + 104] }),
    picture('oven', { at: [stove, floor + 104] }),
    picture('fridge', { at: [fridge, floor + fridgeTop / 2], scale: [1, 0.9] }),
    node('partPlaces', { id: 'partPlaces', hidden: true }, [emptyPlaces(firstOut)]),
    node('thingPlaces', { id: 'thingPlaces', hidden: true }, [emptyPlaces(things.filter((thing) => !firstOut.includes(thing)))]),
    water,
    picture('faucet', { id: 'faucet', at: [spout[0] + 42, worktop + 88], scale: [-1, 1] }, [
      picture('lever', { at: [-40, -66], anchor: [0.5, 0.1], angle: 46 }),
      picture('drop', { shows: 'bead', at: [42, 0], hidden: true }),
    ]),
    node(
      'boxNode',
      {
        id: 'boxNode',
        at: box,
        size: [296, 190],
        with: [
          part(MovingBox, {
            mask: '#maskNode',
            showItemNode: '#showItemNode',
            lid: '#boxgaizi',
            first: FIRST_OUT,
          }),
        ],
      },
      [
        picture('boxBack', { at: [0, 88] }),
        picture('boxgaizi', { id: 'boxgaizi', shows: 'boxLid', at: [0, 92] }),
        node('maskNode', { id: 'maskNode', at: [0, 74], size: [320, 320], anchor: [0.5, 0], with: [part(Mask)] }),
        picture('boxFront'),
      ],
    ),
    looseThings(things),
    gladCat({ at: [fridge, floor + fridgeTop], scale: 0.4, with: [leaps('#sink', { at: [116, 100], plays: 'waving', after: 0.55 })] }),
    swipeSign('swipe', [590, 20], 'left'),
    slots(things),
    toolTray(
      [
        tool('清洁剂_3', { shows: '清洁剂', size: [100, 134], held: [4, -40], tip: [-34, 56] }),
        tool('海绵擦_4', { ...grip('sponge', 0.7), shows: '海绵擦', tipSize: [40, 40] }),
      ],
      { name: 'toolsNode', columns: 1, places: 1 },
    ),
  ],
);
