import { by, easeIn, forever, to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import type { ItemCount } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import { appear } from '../../gameform/items/appear';
import { callFor } from '../../gameform/items/level-drop-item';
import { shut } from '../../gameform/level/changes';
import type { WinEnding } from '../../gameform/level/ending';
import { ConditionMap } from '../../gameform/storage/condition-map';

/** How the tail hangs out. */
export const TAIL = -28;

/** A suitcase is packed. What no airport lets through stays at home. */
export class levelMap40 extends ConditionMap {
  endItemNode!: Node;
  suitcase!: Node;
  /** The same, shut. */
  packed!: Node;
  cat!: Node;
  /** What is thrown away counts like all else. */
  protected override readonly isReady = true;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    Lite.audio?.playAudioMusic('bgm');
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    // Thrown onto the bed; the first touch sets it straight.
    this.showItemNode.need('行李17').angle = 45;
  }

  /** When only that is left which must not come along, it shows where it has to go. */
  override onChangeItemNum(payload: ItemCount): void {
    super.onChangeItemNum(payload);
    const { left } = this;
    if (!this.isSettled && left.every(({ parent }) => parent === this.dropItemNode)) left.forEach(callFor);
  }

  /** The cat jumps in, the case falls shut over it, and off they go. */
  protected override get win(): WinEnding {
    const { suitcase, showItemNode, cat } = this;
    return {
      ...super.win,
      scene: [
        { after: 1.4, clip: '盒子关上', does: () => shut([suitcase, this.view.need('emptyPlaces'), showItemNode, cat], this.packed) },
        { after: 2.2, does: () => this.rollOff() },
      ],
      cat: { plays: 'hides', onto: suitcase, at: [0, -110], scale: 0.6, inside: true, after: 0.6 },
      result: 3,
    };
  }

  private rollOff(): void {
    const { packed } = this;
    packed.need('tail').run(forever(to(0.16, { angle: TAIL + 12 }), to(0.16, { angle: TAIL - 12 })));
    packed.run(to(0.15, { angle: 5 }), to(0.15, { angle: 0 }), by(1, { x: 1300 }, easeIn(2)));
  }

  protected override showDone(): void {
    appear(this.endItemNode);
  }
}
