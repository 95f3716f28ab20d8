import { within } from '../../gameform/items/fits';
import type { Course } from '../../gameform/course/step';
import type { levelMap126 } from './map';

const chops = (slipper: string) =>
  ({
    taps: [slipper, 'cleaver'],
    calls: slipper,
    times: 5,
    does: (_: unknown, __: unknown, map: levelMap126) => map.chop(slipper),
  }) as const;
const put = (units: number) => ({ swaps: true, fits: within(units) }) as const;

/** Old shoes are cooked, chopped, melted and cast, and what comes of it are slippers. Nobody knows why the brick. */
export const course: Course<levelMap126> = [
  { things: 'layer1/shoes', onto: 'layer1/锅/soup', as: put(190) },
  { tool: '水壶', fills: '锅/锅中水' },
  { tool: '盐', fills: '锅/盐' },
  { tool: '砖块', at: '锅', does: (_, brick, map) => map.cook(brick) },
  { together: [[{ on: 'layer2', through: 'steam', ...chops('左拖鞋') }], [chops('右拖鞋')]] },
  { off: 'heel', before: (map) => map.bringHeels() },
  { on: 'layer3', through: 'steam', tool: '铲子', stirs: '盆/melting', way: 2600, from: '盆/scraps', becomes: '盆/盆内胶' },
  { on: 'layer4', through: 'steam', things: 'layer4/cup', onto: 'layer4/casting/rims', as: put(260), lays: [] },
  { things: 'layer4/cans', onto: 'layer4/casting/tins', as: put(150) },
  {
    tool: '铲子',
    scoops: '锅胶',
    into: ['casting/模具1', 'casting/模具2'],
    times: 4,
    does: (mould, _, map) => map.fill(mould),
    lays: ['铲子'],
  },
  { tool: '压鞋模具', at: ['casting/模具1', 'casting/模具2'], does: (mould, press, map) => map.press(mould, press), lays: ['压鞋模具'] },
  { tool: '打磨机', wipes: ['胶体打磨1ticket', '胶体打磨2ticket'], before: (map) => map.takeOutOfMoulds(), lays: ['打磨机'] },
  { things: 'layer4/straps', onto: 'layer4/slippers/feet', as: put(150), before: (map) => map.bringStraps(), lays: [] },
];
