import type { Node, Point } from '../../../engine';
import { CatBuildingCfg } from '../../sheets/cat-cfg';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { spots } from '../places';

/** As far as a cat leaps. */
const REACH = 440;

/** Where a piece lets the cat sit. */
export function seatOn(id: number): Point {
  const [x, y] = spots[CatBuildingCfg.get(id)!.posID]!.seat;
  return { x, y };
}

/** Where the cat takes its rest: on the piece that its action is made for, or on any within a leap; null for the floor. */
export function seatNear(cat: Node, made: number | null): Point | null {
  const open = CatBuildingCfg.getAll().filter(({ ID }) => Lite.data.getCatDataItemById(ID)?.isOpen);
  const seats = open.filter(({ ID }) => made === null || ID === made).map(({ ID }) => seatOn(ID));
  const near = seats.filter(({ x, y }) => Math.hypot(x - cat.x, y - cat.y) < REACH);
  return near[Common.randomNumBoth(0, near.length - 1)] ?? null;
}
