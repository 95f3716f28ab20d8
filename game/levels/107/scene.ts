import { node, part, picture, type Place } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Card } from './card';
import { levelMap107 } from './map';
import { cubes, recipes } from './recipes';
import { pool, wax, waxOver } from './wax';

const size = [250, 250] as const;
const papers = [0xffdcd6, 0xd9e6ff, 0xddf3dc, 0xffe1ee, 0xffefc4] as const;
const mat: Place = [24, -56];
const bowl: Place = [-332, -118];
/** Above the spoon: sixteen cubes go from there into it. */
const shelf: Place = [-330, 123];

const box = picture('盒', { id: 'box', shows: 'box', at: [120, -290] }, [
  ...recipes.map((_, index) => wax('seal', { at: [(index - 2) * 110, 0], scale: 0.38, hidden: true })),
]);

/** It hangs on the wall: what it shall look like, and what goes into it. */
const card = picture('card', { id: 'card', at: [312, 190], with: [part(Card)] }, [
  wax('seal', { at: [-70, -4], scale: 0.62 }),
  ...[0, 1, 2, 3].map((index) =>
    picture('cube', { at: [46 + (index % 2) * 66, 32 - Math.floor(index / 2) * 70] }, [picture('tick', { at: [14, -14], hidden: true })]),
  ),
  // Where there is one, the fourth place is free.
  node('pen', { at: [112, -38] }, [picture('look', { shows: '笔1', scale: 0.56 }), picture('tick', { at: [14, -14], hidden: true })]),
]);

const cells = cubes.map((color, index) =>
  tool(
    `方块${index + 1}`,
    { shows: 'cell', at: [shelf[0] + ((index % 4) - 1.5) * 77, shelf[1] + (1 - Math.floor(index / 4)) * 77], size: [74, 72], tip: [0, 0] },
    [picture('cube', { color })],
  ),
);
const stamps = recipes.map((_, index) =>
  tool(`印章${index + 1}`, {
    shows: `stamp${index + 1}`,
    at: [236 + index * 94, -52],
    scale: 1.22,
    size: [72, 132],
    tip: [0, -56],
    tipSize: [50, 30],
  }),
);
const pens = ['笔1', '笔2'].map((name, index) =>
  tool(name, { at: [488 + index * 96, -288], size: [130, 130], held: [30, -30], tip: [-51, 51], tipSize: [30, 30] }),
);

/** Wax is melted, poured and stamped; five letters wait for it. */
export const level107 = levelScene(
  107,
  levelMap107,
  { box: '#box', card: '#card', letters: '#letters', pool: '#pool', spoonful: '#spoonful', seal: '#seal' },
  'desk',
  [
    card,
    node('roleNode', { size: [1334, 750] }, [
      picture('mat', { at: mat }),
      picture('burner', { at: [bowl[0], bowl[1] - 62] }),
      node('勺位', { at: bowl, size: [130, 68] }),
      node('蜡位', { at: mat, size: [190, 190] }),
      wax('蜡', { id: 'pool', at: mat, size, hidden: true, with: [pool] }),
      ...(['笔1', '笔2'] as const).map((pen) =>
        ticket(`${pen}ticket`, { at: mat, size, edge: 'paint', hidden: true }, [picture(`paint${pen === '笔1' ? 2 : 5}`)]),
      ),
      box,
    ]),
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    node('showItemNode', {}, [
      picture('shelf', { at: shelf }),
      ...cells,
      tool(
        '勺子',
        { shows: 'spoon', at: [bowl[0] + 51, bowl[1] + 4], size: [250, 130], held: [70, 30], tip: [-110, -10], tipSize: [40, 40] },
        [
          node('load', { id: 'spoonful', at: [-51, -4], scale: [0.48, 0.31], hidden: true }, [
            picture('look', { shows: 'wax' }),
            ...waxOver(),
          ]),
        ],
      ),
      ...stamps,
      ...pens,
      tool('封蜡', { id: 'seal', shows: 'wax', at: mat, size, tip: [0, 0], tipSize: [60, 60], hidden: true }, waxOver()),
    ]),
    node(
      'letters',
      { id: 'letters' },
      recipes.map((_, index) =>
        picture('letter', {
          at: [(index - 2) * 222, 66 - Math.abs(index - 2) * 26],
          angle: (2 - index) * 5,
          scale: 1.04,
          color: papers[index],
          hidden: true,
        }),
      ),
    ),
    node('dropItemNode', {}),
  ],
);
