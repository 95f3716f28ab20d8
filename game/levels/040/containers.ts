import { Sprite, type Point, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { shutBefore } from '../../gameform/items/cover';
import { callOut, hop, unfold } from '../../gameform/items/feedback';
import type { ItemData } from '../../gameform/items/item-data';
import { levelCombItem } from '../../gameform/items/level-comb-item';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { showPicture } from '../../gameform/level/changes';

/** A finger that moves less only taps. */
const TAP = 20;
/** The last thing is seen in its place before the lid falls. */
const LOOK_SECONDS = 0.4;

/** A vanity case, a wallet: a tap opens it. With all its things in, it shuts for good and can be packed. */
export class level40Case extends levelCombItem {
  protected override readonly keepsParts = false;
  isOpen = false;
  private shut: string | null = null;
  private touchedAt: Point | null = null;

  override setData(data: ItemData): void {
    super.setData(data);
    this.show(false);
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isFrozen) this.touchedAt = event.location;
  }

  /** It also hears when a finger leaves something inside. */
  override onTouchEnd(event?: TouchEvent): void {
    const { touchedAt } = this;
    this.touchedAt = null;
    if (!touchedAt) return;
    super.onTouchEnd(event);
    const { x, y } = event?.location ?? { x: Infinity, y: 0 };
    if (Math.hypot(x - touchedAt.x, y - touchedAt.y) < TAP && !this.mIsCombOver && !this.isOpen && !this.isFrozen) this.open();
  }

  protected override filled(): void {
    this.scheduleOnce(this.close, LOOK_SECONDS);
  }

  protected override isReady(): boolean {
    const missing = this.levelMap!.view.children.find(({ tss }) => tss?.data?.uuid === this.node.uuid);
    if (missing) callOut(missing);
    return !this.isOpen && super.isReady();
  }

  open(): void {
    Lite.audio?.playAudio('盒子打开');
    this.show(true);
    unfold(this.node, 0.6);
  }

  private readonly close = (): void => {
    if (!this.mIsCombOver || !this.isOpen) return;
    Lite.audio?.playAudio('盒子关上');
    const { width } = this.node;
    this.show(false);
    unfold(this.node, width / this.node.width);
    this.scheduleOnce(() => hop(this.node, 20), 0.12);
  };

  private show(isOpen: boolean): void {
    const { node } = this;
    this.shut ??= this.getComponent(Sprite)!.frame!.name;
    this.isOpen = isOpen;
    showPicture(node, isOpen ? `${this.shut}Open` : this.shut);
    for (const inside of node.children) inside.active = isOpen;
    this.hideItemNode.active = true;
    this.onChangeInitZindex(isOpen ? 1 : 0);
  }
}

/**
 * Something of a case: it goes in only while that is open, and can be taken out again. Under a shut one it would be lost from
 * sight; on the zipped pouch it stays.
 */
export class level40SmallItem extends levelPutItem {
  override onHoming(): void {
    const itsCase = this.into!.parent!.getComponent(level40Case)!;
    const zipped = itsCase.isOpen && shutBefore(this.node, this.behind);
    if (itsCase.isOpen && !zipped) {
      super.onHoming();
      return;
    }
    if (zipped) callOut(zipped);
    else if (itsCase.node.holds(this.node.worldPosition)) {
      this.node.position = this.takenFrom;
      callOut(itsCase.node);
    }
    this.missed();
  }

  /** What lies about is swept away with the rest, not hidden in a case that is shut. */
  override onCountDownOver(): void {
    if (!this.isPutOver) this.node.moveInto(this.levelMap!.showItemNode);
  }
}
