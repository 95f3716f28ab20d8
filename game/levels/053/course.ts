import { later, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { flyOff } from '../../gameform/care/fly-off';
import { soakIn } from '../../gameform/care/skin';
import type { Course } from '../../gameform/course/step';
import { follow } from '../../gameform/items/feedback';
import { fade } from '../../gameform/level/moves';
import type { levelMap53 } from './map';
import { toes } from './sole';

const SNAP_SECONDS = 0.1;
/** Until the last nail is out of sight. */
const FALL_SECONDS = 1;

function cut(nail: Node, clipper: Node): void {
  const press = (isPressed: boolean): void => {
    clipper.need('look').active = !isPressed;
    clipper.need('logo2').active = isPressed;
  };
  Lite.audio?.playAudio('剪猫指甲');
  press(true);
  later(SNAP_SECONDS, () => press(false));
  flyOff(nail, nail.x < 0 ? -70 : 70);
  nail.active = false;
}

/** The wart goes along in the pliers until they are let go. */
function pull(wart: Node, pliers: Node): void {
  Lite.audio?.playAudio('挤大黑头');
  follow(wart, () => {
    wart.moveInto(pliers);
    Object.assign(wart, { position: pliers.need('trigger').position, zIndex: -1 });
  });
}

const nails: Course<levelMap53> = [
  { tool: '甲缝勾', wipes: 'ticket2' },
  {
    tool: '指甲钳',
    touches: toes.map((_, index) => `ticket3/nail${index + 1}`),
    does: cut,
    pace: SNAP_SECONDS,
    atRelease: true,
    // Nothing is left there to be cut by mistake.
    after: (map) => map.scheduleOnce(() => (map.roleNode.need('ticket3').active = false), FALL_SECONDS),
  },
];

const wart: Course<levelMap53> = [
  { tool: '刮刀', wipes: 'ticket4' },
  { tool: '钳子', touches: 'ticket5/疣', does: pull, atRelease: true, after: (map) => map.dropWart() },
  { tool: '棉签', paints: 'ticket6' },
  { tool: '纱布', puts: '纱布' },
];

const heel: Course<levelMap53> = [
  { tool: '刮刀', wipes: 'ticket10' },
  { tool: '棉签', paints: 'ticket11', ends: soakIn('ticket7') },
];

const roughSkin: Course<levelMap53> = [
  { tool: '打磨机', wipes: 'ticket9', cell: 100, brush: 100 },
  // Once the dust is gone, the spray can do no harm there.
  { tool: '喷雾', touches: '脚部死皮', guards: '脚部死皮/there', does: (dust) => fade(dust, 0.4), atRelease: true },
];

/** A foot is washed. Then its nails, a wart, the heel and a rough spot are cared for, in whichever order. */
export const course: Course<levelMap53> = [
  { tool: '水枪', wipes: 'ticket1', cell: 100, brush: 130 },
  { together: [nails, wart, heel, roughSkin] },
];
