import type { ToolRows } from '../../gameform/tools/tool-row';
import { isOnPaw, size } from './outline';
import type { Node, Point } from '../../../engine';

/** No foam in the air beside the paw. */
function isFoamy(point: Point, foam: Node): boolean {
  const { x, y } = foam.toLocal(point);
  return isOnPaw(x + size[0] / 2, size[1] / 2 - y);
}

/** Bottles and tubes are turned over in the hand. */
export const tools: ToolRows = {
  /** Where no claw is left it can do no harm. */
  指甲: { heldAngle: 90, misuse: 'never' },
  剃毛刀: {
    heldAngle: -135,
    atRest: ['look'],
    inHand: ['anim'],
    clip: { name: '剃毛' },
    effect: { name: 'ef_mao', angle: 135, onlyNear: true },
  },
  香波: {
    heldAngle: 135,
    turnsOver: true,
    clip: { name: '泡沫清洁' },
    effect: { name: 'ef_paomo', onlyNear: true },
    foam: { name: 'level8Bub', on: 'foam', within: isFoamy },
  },
  喷雾: { heldAngle: 135, turnsOver: true, clip: { name: '喷雾' }, effect: { name: 'ef_penwu', at: [38, 8], onlyNear: true } },
  护脚膏: { heldAngle: 135, turnsOver: true, atRest: ['盖子'], clip: { name: '护脚膏' } },
};
