import { hide, to, wait, type Node } from '../../../engine';
import { complete } from '../../gameform/tools/layer';
import type { Course } from '../../gameform/course/step';
import type { levelMap29 } from './map';
import { each } from './wounds';

const HEALING = 120;

/** The cream soaks in. Below it the wound is dry and pale: nobody takes it for one that is still to be treated. */
function soakIn(cream: Node): void {
  const number = cream.name.at(-1)!;
  cream.run(wait(0.3), to(1, { opacity: 0 }), hide);
  cream.parent!.need(`处理ticket${number}`).active = false;
  cream.parent!.need(`伤口${number}`).opacity = HEALING;
}

/** A stray cat is cleaned and shaved, its wounds are healed, and it gets a bath and something to eat. */
export const course: Course<levelMap29> = [
  { tool: '毛巾_1', wipes: 'ticket1', brush: 100 },
  { tool: '剃毛刀_2', wipes: 'ticket2', brush: 80 },
  { tool: '棉球_3', wipes: each('伤口ticket'), along: each('处理ticket'), guards: 'ticket1', after: (map) => map.takeHeart() },
  { tool: '药水_4', paints: each('修补ticket'), brush: 80, cells: 90, guards: 'ticket1' },
  {
    tool: '棉签_5',
    paints: each('涂抹ticket'),
    along: each('修补ticket'),
    cells: 90,
    early: () => true,
    ends: (layer, from) => complete(layer, from, () => soakIn(layer)),
  },
  { tool: '创口贴_6', puts: each('创口贴'), guards: 'ticket1', after: (map) => map.healed() },
  {
    tool: '香波_7',
    paints: 'ticket6',
    shown: 95,
    brush: 100,
    foam: 0,
    ends: (layer, from) => complete(layer, from, () => layer.run(wait(0.2), to(0.6, { opacity: 0 }), hide)),
    after: (map) => map.onShowCatMater(),
  },
  { tool: '食物_8', puts: '嘴部' },
];
