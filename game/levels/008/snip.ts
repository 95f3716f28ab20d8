import { bezierTo, by, call, frames, later, Node, Sprite, together } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';

const SNIP_SECONDS = 0.1;

/** One snip of the scissors for each claw. */
export function snip(nail: Node, scissors: Node): void {
  flyOff(nail);
  nail.active = false;
  Lite.audio?.playAudio('剪猫指甲');
  show(scissors, 'texture/剪刀开');
  later(SNIP_SECONDS, () => scissors.isValid && show(scissors, 'texture/剪刀关'));
}

function show(scissors: Node, picture: string): void {
  const frame = frames.get(picture, levelBundle(Lite.myGame.currentLevelId));
  if (frame) scissors.need('look').getComponent(Sprite)!.frame = frame;
}

/** What was cut off leaps up, turning, and falls out of sight. */
function flyOff(nail: Node): void {
  const { x, y, angle, scaleX, scaleY } = nail;
  const piece = new Node('piece');
  piece.addComponent(Sprite).frame = nail.getComponent(Sprite)!.frame;
  Object.assign(piece, { x, y, angle, scaleX, scaleY });
  nail.parent!.addChild(piece);
  const aside = angle > 0 ? -130 : 130;
  const arc = [
    { x: x + aside * 0.5, y: y + 190 },
    { x: x + aside, y: y + 120 },
    { x: x + aside * 1.6, y: y - 420 },
  ];
  piece.run(
    together(bezierTo(0.9, arc), by(0.9, { angle: aside * -5 })),
    call(() => piece.destroy()),
  );
}
