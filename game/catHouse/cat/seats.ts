import type { Node, Point } from '../../../engine';
import { CatBuildingCfg } from '../../sheets/cat-cfg';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { spots } from '../places';

/** As far as a cat leaps. */
const REACH = 290;

/** Where the cat takes its rest: on the piece that its action is made for, or on any within a leap; null for the floor. */
export function seatNear(cat: Node, made: number | null): Point | null {
  const open = CatBuildingCfg.getAll().filter(({ ID }) => Lite.data.getCatDataItemById(ID)?.isOpen);
  const places = open.filter(({ ID }) => made === null || ID === made).map(({ posID }) => spots[posID]!.seat);
  const near = places.filter(([x, y]) => Math.hypot(x - cat.x, y - cat.y) < REACH);
  const [seat] = Common.getRandomArrayElements(near, Math.min(1, near.length));
  return seat ? { x: seat[0], y: seat[1] } : null;
}
