import type { Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemCount } from '../../core/event/payloads';
import { hop } from './feedback';
import { centreIn } from './fits';
import type { ItemData } from './item-data';
import { levelPutItem } from './level-put-item';

/** A container: its own loose parts go into it first, then it can be put in its place with them. */
export class levelCombItem extends levelPutItem {
  /** What is in it stays there. */
  protected readonly keepsParts: boolean = true;
  override fits = centreIn();
  showItemNode!: Node;
  hideItemNode!: Node;
  areaNode!: Node;
  /** All parts are in. */
  mIsCombOver = false;
  mItemNumTotal = 0;
  mItemNumCur = 0;

  override onEnable(): void {
    super.onEnable();
    const { node } = this;
    this.showItemNode = node.child('showItemNode')!;
    this.hideItemNode = node.child('hideItemNode')!;
    this.areaNode = node.child('areaNode')!;
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, this.onChangeItemNum);
  }

  override onDisable(): void {
    super.onDisable();
    events.off(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this);
  }

  override setData(data: ItemData): void {
    super.setData(data);
    this.mIsCombOver = false;
    this.mItemNumCur = 0;
    const slots = this.hideItemNode.children;
    this.mItemNumTotal = slots.length;
    for (const slot of slots) slot.active = false;
    for (const part of [...this.showItemNode.children].reverse()) this.layOut(part);
  }

  onChangeItemNum({ uuid, isAdd }: ItemCount): void {
    if (uuid !== this.node.uuid) return;
    this.mItemNumCur += isAdd ? 1 : -1;
    this.mIsCombOver = this.mItemNumCur === this.mItemNumTotal;
    if (this.mIsCombOver) this.filled();
  }

  /** It can be put away now, even where it lies over its place already. */
  protected filled(): void {
    hop(this.node, 20);
  }

  protected override isReady(): boolean {
    return this.mIsCombOver && super.isReady();
  }

  /** A part lies about in the level, also after it was dragged: not in the container, or it would move along with it. */
  private layOut(part: Node): void {
    const item = part.getComponent(levelPutItem) ?? part.addComponent(levelPutItem);
    part.moveInto(this.levelMap!.view);
    item.parentNode = part.parent!;
    item.into = this.showItemNode;
    item.fixed = this.keepsParts;
    item.setData({
      targetNodeArr: this.hideItemNode.children.filter((slot) => slot.name === part.name),
      areaNode: this.areaNode,
      uuid: this.node.uuid,
    });
  }
}
