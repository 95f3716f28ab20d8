import { to } from '../../../engine';
import { closeUp, oneByOne, type Course } from '../../gameform/course/step';
import { fade, reveal, vanish } from '../../gameform/level/moves';
import { moveOut } from './lodgers';
import type { levelMap85 } from './map';

const fades =
  (...names: string[]) =>
  ({ roleNode }: levelMap85): void =>
    names.forEach((name) => fade(roleNode.need(name), 1));

/** The iodine soaks in: what is stuck there is half gone already. */
const loosen = ({ roleNode }: levelMap85): void => void roleNode.need('污渍ticket').run(to(1, { opacity: 150 }));

/** Whoever sits fast in there comes out bit by bit, is carried away, and moves out. */
const lodger = { pace: 0.2, heldUntil: 100, clip: '戴美瞳', does: moveOut } as const;

/** The medicine is in, and one sees it. */
function soothe(map: levelMap85): void {
  fades('喷雾ticket')(map);
  reveal(map.roleNode.need('肚脐眼变白'), 1);
}

/** An old ring comes out, and whoever has moved in behind it; then the skin is cared for, and a new jewel sits there. */
export const course: Course<levelMap85> = [
  { off: '肚脐钉', lays: [] },
  ...closeUp<levelMap85>(
    '肚脐',
    '肚脐眼',
    oneByOne(
      { tool: '碘伏棉签', paints: '碘伏ticket', after: loosen },
      { tool: '棉签', wipes: '污渍ticket', brush: 70, before: fades('碘伏ticket') },
      { tool: '勺子', takes: '污渍', strokes: 3, ...lodger },
      { tool: '镊子', takes: '大污渍', strokes: 5, ...lodger },
      { tool: '喷雾', paints: '喷雾ticket' },
      { tool: '精油', puts: '精油滴', before: soothe },
      { paints: '精油ticket', after: (map) => map.named('精油滴', '皱纹ticket').forEach((one) => vanish(one, 0.5)) },
      { tool: '素颜霜', paints: '素颜霜ticket', along: '黑肚子ticket', before: fades('精油ticket') },
      { tool: '首饰', puts: '首饰', before: fades('素颜霜ticket') },
    ),
  ),
];
