import { to, type Node } from '../../../engine';
import { settle } from '../../gameform/items/feedback';
import type { levelDollsItem } from './dolls-item';

/** Where dolls stand. */
export const FLOOR = -260;
const GAP = 20;
const SPEED = 800;

export const itemOf = (doll: Node): levelDollsItem => doll.tss as levelDollsItem;
export const isInRow = (doll: Node): boolean => !doll.lock && !itemOf(doll).upNode;

/** The middles of things that stand side by side, evenly around 0. */
export function centresOf(widths: readonly number[]): number[] {
  const whole = widths.reduce((sum, width) => sum + width + GAP, -GAP);
  let left = -whole / 2;
  return widths.map((width) => {
    const centre = left + width / 2;
    left += width + GAP;
    return centre;
  });
}

/** Spaces dolls evenly, in the order in which they stand. A place is kept for one in the hand. */
export function spaceRow(dolls: readonly Node[], inHand: Node | null): void {
  const row = [...dolls].sort((one, other) => one.x - other.x);
  const centres = centresOf(row.map(({ width }) => width));
  for (const [place, doll] of row.entries()) {
    itemOf(doll).index = place + 1;
    if (doll !== inHand) stand(doll, centres[place]!);
  }
}

function stand(doll: Node, x: number): void {
  const letGoAt = doll.worldPosition;
  const isInAir = doll.y !== FLOOR;
  doll.y = FLOOR;
  if (isInAir) settle(doll, letGoAt);
  doll.stopActions();
  doll.run(to(Math.abs(x - doll.x) / SPEED, { x }));
  doll.tss!.onChangeInitPos({ x, y: FLOOR });
}
