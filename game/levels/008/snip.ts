import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { flyOff } from '../../gameform/care/fly-off';
import { lookFor } from '../../gameform/tools/look-for';

const SNIP_SECONDS = 0.1;

/** One snip of the scissors for each claw. */
export function snip(nail: Node, scissors: Node): void {
  flyOff(nail, nail.angle > 0 ? -130 : 130);
  nail.active = false;
  Lite.audio?.playAudio('剪猫指甲');
  lookFor(SNIP_SECONDS, scissors, 'texture/剪刀开', 'texture/剪刀关');
}
