import { to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { oneByOne, type Course, type Step } from '../../gameform/course/step';
import { reveal } from '../../gameform/level/moves';
import type { levelMap94 } from './map';

/** While it runs, the corners stay dry: nobody lays the beaker down before time. */
const RUNNING = 0.8;

const spread = (place: Node, share: number): void => void (place.children[0]!.scale = RUNNING * Math.sqrt(share));

/** Stars tell that the beaker can be laid down. */
const twinkle = (place: Node): void => void Lite.entity.showEntity('particle', place, {});

/** It runs as long as it is held there. */
const poured = (tool: string, name: string): Step<levelMap94> => ({
  tool,
  touches: [`glue/${name}上`, `glue/${name}下`],
  stay: 2,
  during: spread,
  does(place) {
    place.children[0]!.run(to(0.25, { scale: 1 }));
    twinkle(place);
  },
  atRelease: true,
});

/** Two boards, a sea of resin between them, a beach of sand, and a polish. */
export const course: Course<levelMap94> = [
  { things: 'showNode', onto: 'hideNode', lays: [] },
  ...oneByOne<levelMap94>(
    { tool: '打磨机_1', paints: 'ticket1' },
    poured('透明胶_2', '透明胶'),
    { tool: '喷火抢_3', wipes: 'ticket2', left: 8, before: ({ roleNode }) => reveal(roleNode.need('ticket2'), 0.4) },
    poured('蓝胶_4', '蓝胶'),
    poured('绿胶_5', '绿胶'),
    { tool: '搅拌机_6', paints: 'ticket4', covers: 'glue' },
    { tool: '沙子_7', paints: 'ticket5' },
    { tool: '白胶_8', paints: 'ticket6', brush: 60 },
    { tool: '吹风机_9', paints: 'ticket7', covers: 'ticket6' },
    { tool: '贝壳_10', paints: 'ticket8', brush: 160 },
    {
      tool: '透明胶_2',
      touches: 'ticket11',
      stay: 0.5,
      during: (haze, share) => void (haze.opacity = 255 * share),
      does: twinkle,
      atRelease: true,
      after: (map) => map.takeOffMould(),
    },
    { tool: '打磨机_1', paints: 'ticket9', along: 'ticket11' },
    { tool: '刷子_11', paints: 'ticket10' },
  ),
];
