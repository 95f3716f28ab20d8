import { to, type Node } from '../../../engine';
import { settle } from '../../gameform/items/feedback';

const FLOOR = -260;
const GAP = 20;
const SPEED = 800;

export const isInRow = (doll: Node): boolean => !doll.lock && !doll.isUp;

/** Stands dolls side by side around the middle, in the order in which they are. A place is kept for one in the hand. */
export function spaceRow(dolls: readonly Node[], inHand: Node | null): void {
  const row = [...dolls].sort((one, other) => one.x - other.x);
  let left = -(row.reduce((sum, { width }) => sum + width, 0) + GAP * (row.length - 1)) / 2;
  for (const [place, doll] of row.entries()) {
    doll.index = place + 1;
    if (doll !== inHand) stand(doll, left + doll.width / 2);
    left += doll.width + GAP;
  }
}

function stand(doll: Node, x: number): void {
  const letGoAt = doll.worldPosition;
  const falls = doll.y !== FLOOR;
  doll.y = FLOOR;
  if (falls) settle(doll, letGoAt);
  doll.stopActions();
  doll.run(to(Math.abs(x - doll.x) / SPEED, { x }));
  doll.tss!.onChangeInitPos({ x, y: FLOOR });
}
