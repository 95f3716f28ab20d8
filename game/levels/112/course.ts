import { within } from '../../gameform/items/fits';
import type { Course, Step } from '../../gameform/course/step';
import { enter } from '../../gameform/level/moves';
import { cut, rolled } from './handwork';
import type { levelMap112 } from './map';
import { ornaments, painted } from './places';

const put = { swaps: true, showsPlace: true, fits: within(50), goesHome: false };

/** A lump of clay becomes a figure: rolled, cut, put together, smoothed, painted and dressed. */
export const course: Course<levelMap112> = [
  {
    tool: '擀面杖_1',
    stirs: '擀面杖范围',
    way: 2600,
    from: '泥团',
    becomes: '泥板',
    meanwhile: rolled,
    shown: 100,
    atRelease: true,
    after: cut,
    lays: ['擀面杖_1'],
  },
  { things: 'loose', onto: 'neck', area: 'board', as: put, lays: [] },
  { tool: '杵子_2', paints: 'ticket1', covers: 'raw', shown: 90, brush: 110, lays: ['杵子_2'], before: (map) => map.look('near') },
  {
    together: painted.map(({ name, pot }, index): Step<levelMap112>[] => [
      {
        tool: '毛笔_3',
        dips: `../颜料/${pot}`,
        paints: name,
        shown: 90,
        brush: 56,
        ...(index === 0 && { lays: ['毛笔_3'], before: ({ pots }) => enter(pots, 'bottom', { seconds: 0.5 }) }),
      },
    ]),
  },
  ...ornaments.map(({ name }, index) => ({
    things: `showNode/${name}`,
    onto: 'hideNode',
    area: 'board',
    as: put,
    before: (map: levelMap112) => map.offer(name),
    ...(index === 0 && { lays: [] }),
  })),
];
