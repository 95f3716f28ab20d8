import type { Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { AreaCounter } from './area-counter';
import { centreLiesIn } from './geometry';
import type { ItemData } from './item-data';
import { levelPutItem } from './level-put-item';

/** What is placed lies below everything loose, in the order of the slots. */
const BELOW_SLOTS = 100;

/**
 * A part of something bigger. With a detect area (a plate, a tray) it may be let go anywhere on that and finds its slot
 * by itself; without one it has to come close to the slot. Levels say how close, and what happens then (`placed`).
 */
export class levelDetectPutItem extends levelPutItem {
  detectNode: Node | null = null;
  /** Units from the slot within which it snaps when there is no detect area. */
  protected readonly magnet: number = 50;

  override setData(data: ItemData): void {
    super.setData(data);
    this.detectNode = data.detectNode ?? null;
  }

  protected override fits(slot: Node): boolean {
    const { node, detectNode } = this;
    if (detectNode) return centreLiesIn(node, detectNode);
    const place = Common.toNodeSpaceAR(slot, node.parent);
    return Math.hypot(node.x - place.x, node.y - place.y) < this.magnet;
  }

  protected override placed(): void {
    this.node.zIndex = this.mUnlockNode!.zIndex - BELOW_SLOTS;
    super.placed();
    this.detectNode?.getComponent(AreaCounter)?.addNum();
  }

  protected override lifted(): void {
    super.lifted();
    this.detectNode?.getComponent(AreaCounter)?.takeNum();
  }

  protected override sendBack(_zIndex: number | null): void {
    super.sendBack(this.initZindex);
  }
}
