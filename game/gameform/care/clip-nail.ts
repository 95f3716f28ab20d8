import { later, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { flyOff } from './fly-off';

const SNAP_SECONDS = 0.1;

/** The clipper, a picture with one of it "pressed" in it, snaps, and the end of a nail leaps off to one side. */
export function clipNail(end: Node, clipper: Node, aside: number): void {
  const press = (isPressed: boolean): void => {
    clipper.need('look').active = !isPressed;
    clipper.need('pressed').active = isPressed;
  };
  Lite.audio?.playAudio('剪猫指甲');
  press(true);
  later(SNAP_SECONDS, () => press(false));
  flyOff(end, aside);
  end.active = false;
}
