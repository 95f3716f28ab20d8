import type { Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { levelGuestItem } from '../../gameform/items/level-guest-item';

/** How far above or below the hanger its collar may be let go. */
const REACH = 50;
/** What hangs on a hanger of this number hangs in front. */
const FRONT = 2;

const topOf = ({ y, height }: Pick<Node, 'y' | 'height'>): number => y + height / 2;

/** A garment takes any free hanger: its collar has to come near. */
export class levelClothingItem extends levelGuestItem {
  override onAreaAngle(): void {}

  protected override isOn(slot: Node): boolean {
    const { node } = this;
    const { x, y } = Common.toNodeSpaceAR(slot, node.parent);
    return Math.abs(topOf(node) - topOf({ y, height: slot.height })) < REACH && Math.abs(node.x - x) < slot.width / 2;
  }

  protected override takePlaceOf(slot: Node): void {
    this.node.position = { x: slot.x, y: topOf(slot) - this.node.height / 2 };
  }

  protected override placed(): void {
    const slot = this.mUnlockNode!;
    const index = this.data!.targetNodeArr!.indexOf(slot);
    this.node.zIndex = Number(slot.name.split('g').at(-1)) === FRONT ? index + 99 : index;
    super.placed();
  }
}
