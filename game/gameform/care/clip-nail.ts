import { later, picture, type Node, type NodeSpec } from '../../../engine';
import type { NailPlace } from '../../../art/body/places';
import { Lite } from '../../core/lite';
import { rotate } from '../items/geometry';
import { flyOff } from './fly-off';

const SNAP_SECONDS = 0.1;
/** So far from the middle of a nail from near is its free end. */
const FREE_END = 66;

/** The free end of a nail of art/body/near-nails.ts. */
export function clipping(name: string, { at: [x, y], size, angle }: NailPlace): NodeSpec {
  const end = rotate({ x: 0, y: FREE_END * size }, -angle);
  return picture(name, { shows: 'clipping', at: [x + end.x, y + end.y], angle: -angle, scale: size });
}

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
