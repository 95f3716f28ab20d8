import type { Node, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { callOut } from '../../gameform/items/feedback';
import { boxesMeet } from '../../gameform/items/fits';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { showHome } from '../../gameform/items/show-home';
import { reveal } from '../../gameform/level/moves';

/** A glass cup: only one that has been over the flame holds on to a back. */
export class CupItem extends levelPutItem {
  flame!: Node;
  private isHot = false;
  override goesHome = true;

  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    if (this.isHot || this.isPutOver || !boxesMeet(this.node, this.flame)) return;
    this.isHot = true;
    Lite.audio?.playAudio('烫红');
    reveal(this.node.need('heat'), 0.3);
  }

  protected override isReady(): boolean {
    if (!this.isHot) callOut(this.flame.parent!);
    return this.isHot && super.isReady();
  }
}

/** One of them shows the way for all: over the flame, and then onto the back. */
export function showWayOfCups(cup: Node): void {
  const next = cup.parent!.children.find(({ active, tss }) => active && !tss?.isPutOver);
  if (next === cup) showHome(cup, cup.getComponent(CupItem)!.flame);
}
