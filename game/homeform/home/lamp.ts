import { to, type Action, type Node } from '../../../engine';

export const LAMP_Y = 360;
const LOW_Y = 340;

const bobs = (times: number): Action[] => Array.from({ length: times }, () => [to(0.1, { y: LOW_Y }), to(0.1, { y: LAMP_Y })]).flat();

/** The hanging lamp nods: twice now and then, once when the power button is pressed. */
export function bobLamp(lamp: Node, times: number): void {
  lamp.stopActions();
  lamp.y = LAMP_Y;
  lamp.run(...bobs(times));
}
