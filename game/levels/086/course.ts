import { oneByOne, type Course, type Step } from '../../gameform/course/step';
import { nearest } from '../../gameform/items/fits';
import type { levelMap86 } from './map';

/** The lamp is held over the fan, and switched on there: what was soft is hard then. */
const harden = (set: (map: levelMap86) => void): Step<levelMap86>[] => [
  { tool: '紫光灯_2', at: '紫光灯大', lays: ['紫光灯_2'], does: (_place, tool, map) => map.hang(tool) },
  { taps: '紫光灯大', lays: [], does: (_lamp, _finger, map) => map.shine(() => set(map)) },
];
/** A pond is cast into a fan coat by coat, drawn, painted and adorned. */
export const course: Course<levelMap86> = [
  ...oneByOne<levelMap86>({ tool: 'UV胶_1', paints: 'ticket1' }),
  ...harden((map) => map.setGlue()),
  ...oneByOne<levelMap86>(
    { tool: 'UV胶_1', paints: 'ticket2' },
    { tool: '勺_3', paints: 'ticket3', shown: 90, along: 'ticket2', covers: 'ticket2' },
    { tool: 'UV胶_1', paints: 'ticket4' },
  ),
  ...harden((map) => map.setWater()),
  ...oneByOne<levelMap86>({
    tool: '贴纸_4',
    at: '贴纸',
    does: (_place, tool, map) => map.stick(tool),
    after: (map) => map.bringPots(),
  }),
  {
    together: [
      [{ tool: '笔_5', dips: '../pots/绿颜料', paints: 'ticket6', shown: 75, lays: ['笔_5'] }],
      [{ tool: '笔_5', dips: '../pots/橙颜料', paints: 'ticket5', shown: 75 }],
    ],
  },
  { things: 'charms', onto: 'hooks', as: { fits: nearest(90), showsPlace: true }, lays: [], before: (map) => map.makeRoom() },
];
