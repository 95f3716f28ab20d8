import type { Node } from '../../../engine';
import { boxesOverlap } from '../../gameform/items/geometry';

/** The holes are more than twice as far apart. */
const REACH = 48;

/** Knows the holes, and the screws that sit in them. */
export class targetItemMgr {
  private _shounaCom = false;
  /** In the order in which they were put in. */
  private readonly _screwedScrewArr: Node[] = [];
  private readonly turned = new Set<Node>();

  constructor(private readonly _nodeArr: readonly Node[]) {}

  /** All is put away: the screws may be used. */
  setShouNaCom(): void {
    this._shounaCom = true;
  }

  getShouNaCom(): boolean {
    return this._shounaCom;
  }

  /** Puts a screw into the hole that it touches, taken or not. */
  getBoundingByNode(screw: Node): Node | null {
    const hole = this._nodeArr.find((one) => boxesOverlap(screw, one)) ?? null;
    if (hole && !this._screwedScrewArr.includes(screw)) this._screwedScrewArr.push(screw);
    return hole;
  }

  /** The screw under the tip: one that can still be turned in, if there is any, or two in one hole would block each other. */
  isRectNails(tip: Node): Node | undefined {
    const { x, y } = tip.worldPosition;
    const hit = this._screwedScrewArr.filter(({ worldPosition }) => Math.hypot(worldPosition.x - x, worldPosition.y - y) < REACH).reverse();
    return hit.find((screw) => !this.turned.has(screw)) ?? hit[0];
  }

  /** They sit in their holes, but not fast yet. */
  get loose(): readonly Node[] {
    return this._screwedScrewArr.filter((screw) => !this.turned.has(screw));
  }

  addScrewNum(screw: Node): void {
    this.turned.add(screw);
  }

  getScrewNum(): number {
    return this.turned.size;
  }
}
