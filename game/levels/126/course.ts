import type { Node } from '../../../engine';
import { within } from '../../gameform/items/fits';
import { showHome } from '../../gameform/items/show-home';
import type { Course, Step } from '../../gameform/course/step';
import { leave, reveal } from '../../gameform/level/moves';
import { hack } from './hack';
import type { levelMap126 } from './map';
import { SCOOPS } from './sizes';

/** The first cut takes the cleaver there, and there it stays for the others. */
const chopped = (slipper: string, cuts: number, then: string): [first: Step<levelMap126>, others: Step<levelMap126>] => [
  { tool: '菜刀', at: slipper, does: (_, cleaver, map) => map.beginToChop(slipper, cleaver) },
  {
    taps: 'cleaver',
    beckons: hack,
    times: cuts - 1,
    does: (_, __, map) => map.chop(slipper),
    after: (map) => map.bringAfter(slipper, then),
  },
];
const [first, ...others] = [...chopped('左拖鞋', 12, '右拖鞋'), ...chopped('右拖鞋', 11, 'shoes')] as const;
/** Who looks into the pot of glue before there is a mould has spoilt nothing. */
const harmless = ['铲子'];
/** For so many more scoops of glue. */
const roomIn = (mould: Node): readonly Node[] => mould.children.filter(({ active, name }) => !active && name !== 'dent');
const put = (units: number) => ({ as: { swaps: true, fits: within(units) }, beckons: showHome }) as const;

/** Old shoes are cooked, chopped, melted and cast, and what comes of it are slippers. Nobody knows why the brick. */
export const course: Course<levelMap126> = [
  { things: 'layer1/old', onto: 'layer1/锅/soup', ...put(190) },
  { tool: '水壶', fills: '锅/锅中水' },
  { tool: '盐', fills: '锅/盐' },
  { tool: '砖块', at: '锅', does: (_, brick, map) => map.cook(brick) },
  { on: 'layer2', through: 'steam', ...first },
  ...others,
  { off: 'heel' },
  {
    on: 'layer3',
    through: 'steam',
    tool: '铲子',
    at: '盆/melting',
    does: (mass, spatula, map) => map.melt(mass, spatula),
    before: (map) => map.simmer(),
  },
  { on: 'layer4', through: 'steam', things: 'layer4/cup', onto: 'layer4/casting/rims', ...put(260), strict: true, harmless },
  { things: 'layer4/cans', onto: 'layer4/casting/tins', ...put(150), strict: true, harmless },
  {
    tool: '铲子',
    scoops: '锅胶',
    into: ['casting/模具1', 'casting/模具2'],
    times: 2 * SCOOPS,
    isRipe: (mould) => roomIn(mould).length > 0,
    does: (mould) => reveal(roomIn(mould)[0]!, 0.25),
    after: ({ roleNode }) => leave(roleNode.need('锅胶'), 'left'),
  },
  { tool: '压鞋模具', at: ['casting/模具1', 'casting/模具2'], does: (mould, press, map) => map.press(mould, press) },
  { tool: '打磨机', wipes: ['胶体打磨1ticket', '胶体打磨2ticket'], before: (map) => map.takeOutOfMoulds() },
  { things: 'layer4/straps', onto: 'layer4/slippers/feet', ...put(150), strict: true },
];
