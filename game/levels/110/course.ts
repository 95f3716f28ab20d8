import { easeIn, hide, to, type Node } from '../../../engine';
import { onThing, oneByOne, type Course, type Step } from '../../gameform/course/step';
import { enter, leave } from '../../gameform/level/moves';
import type { levelMap110 } from './map';

const named = (name: string, count: number): string[] => Array.from({ length: count }, (_, index) => `../nitu/${name}${index + 1}`);

const fall = (lump: Node): void => {
  lump.run(to(0.5, { y: -900, angle: lump.angle + 40 }, easeIn(2)), hide);
};

/** A brush that has to be dipped into the basin, which stands there for so long. */
const dipped = (tool: string, paints: string): Step<levelMap110> => ({
  tool,
  dips: '../boxBowl',
  paints,
  before: ({ basin }) => enter(basin, 'bottom', { seconds: 0.5 }),
  after: ({ basin }) => leave(basin, 'bottom', { seconds: 0.5 }),
});

/** A shoe is dug out of the mud, washed twice, dried and dyed. */
export const course: Course<levelMap110> = [
  { off: named('dirty', 4), lays: [] },
  ...oneByOne<levelMap110>({
    tool: '铲子',
    touches: named('图层', 11),
    pace: 0.5,
    strokes: 2,
    does: fall,
    atRelease: true,
    after: (map) => map.lift(),
  }),
  ...onThing<levelMap110>('box', oneByOne({ tool: '洗衣液', fills: 'bowl/试剂1' }, { tool: '洗衣粉', fills: 'bowl/试剂2' }), ['洗衣液']),
  ...onThing<levelMap110>(
    'roleNode',
    oneByOne(
      dipped('刷子', 'ticket2'),
      { tool: '打磨机', wipes: 'ticket2', left: 20, foam: 2 },
      { tool: '水枪', wipes: 'ticket3', along: 'ticket8', brush: 150 },
      dipped('刷子1', '洗衣粉ticket'),
      { tool: '刷子2', paints: '洗衣液ticket', along: '洗衣粉ticket', covers: '洗衣粉ticket' },
      { tool: '水枪1', wipes: '香皂ticket', along: ['洗衣液ticket', 'ticket4'], brush: 150, before: (map) => map.wet() },
      { tool: '吹风机', wipes: 'ticket5' },
      { tool: '染剂', paints: 'ticket6' },
    ),
    ['刷子'],
  ),
];
