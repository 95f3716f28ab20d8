import { call, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { callOut } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';

/** Seconds from one place on the cord to the next. */
const SLIDE = 0.06;

/** It is put over the needle and slides down the cord, to the beads that are there. Large and small ones have an order. */
export class Bead extends levelPutItem {
  /** Over this it goes onto the cord, wherever on that it was let go. */
  needle!: Node;
  override goesHome = true;
  override fixed = true;

  override get isNext(): boolean {
    return !this.isPutOver && this.isNextKind;
  }

  protected override isReady(): boolean {
    if (this.isNextKind) return true;
    callOut(this.free[0]!);
    return false;
  }

  protected override placed(): void {
    const { node, free } = this;
    const place = this.mUnlockNode!;
    place.active = false;
    super.placed();
    Object.assign(node, { position: node.parent!.toLocal(this.needle.worldPosition), zIndex: 1 });
    const way = [...free].reverse().concat(place);
    node.run(
      ...way.map(({ x, y }) => to(SLIDE, { x, y })),
      call(() => Lite.audio?.playAudio('串珠')),
    );
  }

  private get isNextKind(): boolean {
    return this.free[0]?.name === this.node.name;
  }

  /** What is still free of the cord, from its knot. */
  private get free(): readonly Node[] {
    return this.places[0]!.parent!.children.filter(({ lock }) => !lock);
  }
}
