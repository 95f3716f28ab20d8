import { sineInOut, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import type { ItemCount } from '../../core/event/payloads';
import { StorageMap } from '../../gameform/storage/storage-map';
import { Pourer } from '../../gameform/items/pourer';
import { PotItem } from './items';
import { tree } from './tree';

/** So far the pot leans towards a cup, and so often. */
const LEANS = { angle: 16, every: 2.2 };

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
    this.schedule(this.lean, LEANS.every);
    if (pot.isValid) this.lean();
  }

  /** As if it wanted to pour: until the cups are full, it does so again and again. */
  private readonly lean = (): void => {
    const { pot } = this;
    if (!this.emptyCup || this.isSettled) this.unschedule(this.lean);
    else if (!pot.getComponent(Pourer)!.isPouring)
      pot.run(to(0.3, { angle: LEANS.angle }, sineInOut), wait(0.15), to(0.3, { angle: 0 }, sineInOut));
  };

  protected override remind(): void {
    if (!this.pot.getComponent(PotItem)!.isReadyToPour || !this.emptyCup) super.remind();
  }

  /** The one on the left first. */
  get emptyCup(): Node | undefined {
    return [...this.cups].sort((one, other) => one.x - other.x).find((cup) => !cup.need('tea').active);
  }
}
