import { later, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import type { ItemCount } from '../../core/event/payloads';
import { callOut } from '../../gameform/items/feedback';
import { StorageMap } from '../../gameform/storage/storage-map';
import { PotItem } from './items';
import { tree } from './tree';

/** A tea table is laid, and tea is poured, until one wants to sit down. */
export class levelMap15 extends StorageMap {
  treeNode!: Node;
  pot!: Node;
  cups: readonly Node[] = [];
  cakes: readonly Node[] = [];

  override onShow(data?: EntityData): void {
    const things = this.showItemNode.children;
    this.cups = things.filter((thing) => thing.child('tea'));
    this.cakes = things.filter((thing) => thing.child('cake_g'));
    super.onShow(data);
    this.itemNumTotal += this.cups.length;
  }

  override onChangeItemNum(payload: ItemCount): void {
    super.onChangeItemNum(payload);
    if (this.isSettled) this.treeNode.getComponent(tree)!.onClick();
    else if (this.pot.getComponent(PotItem)!.isReadyToPour && this.emptyCup) this.inviteToPour();
  }

  /** The pot won't leave its place for good any more, only for a cup. */
  private inviteToPour(): void {
    const { pot } = this;
    this.view.find('pot-slot')!.active = false;
    later(0.4, () => pot.isValid && callOut(pot));
  }

  /** The one on the left first. */
  get emptyCup(): Node | undefined {
    return [...this.cups].sort((one, other) => one.x - other.x).find((cup) => !cup.need('tea').active);
  }
}
