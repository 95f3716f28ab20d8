import type { StrewnPart } from '../../gameform/machine/strewn';

/** How high the tube runs. */
export const axis = 30;
/** The roller, from the middle of the head. */
export const inHead = [-25, 0] as const;

export const parts: readonly StrewnPart[] = [
  {
    name: '初始滚筒头moveput',
    shows: 'head',
    at: [-322, axis],
    dirt: 'headGrime',
    after: ['滚筒moveput'],
    parts: [{ name: '滚筒moveput', shows: 'roller', at: inHead }],
  },
  {
    name: '初始机头moveput',
    shows: 'body',
    at: [246, axis - 18],
    dirt: 'bodyGrime',
    after: ['储尘罩moveput', '后者过滤器内moveput'],
    parts: [
      { name: '后者过滤器内moveput', shows: 'filter', at: [148, 32], size: [92, 116] },
      { name: '气旋moveput', shows: 'cyclone', at: [-83, 4], size: [102, 90], heldBy: ['储尘罩moveput'] },
      {
        name: '储尘罩moveput',
        shows: 'cup',
        at: [-85, 4],
        size: [146, 125],
        dirt: 'cupGrime',
        heldBy: ['初始机头moveput'],
        after: ['气旋moveput'],
      },
    ],
  },
];
