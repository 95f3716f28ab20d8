import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { appear } from '../../gameform/items/appear';
import { ConditionMap } from '../../gameform/storage/condition-map';

/** A suitcase is packed. What no airport lets through stays at home. */
export class levelMap40 extends ConditionMap {
  endItemNode!: Node;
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

  protected override showDone(): void {
    appear(this.endItemNode);
  }
}
