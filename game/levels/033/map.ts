import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Cover } from '../../gameform/items/cover';
import { hop } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { Basket } from '../../gameform/storage/basket';
import { StorageMap } from '../../gameform/storage/storage-map';
import { level33Drawer, callForTap } from './containers';
import { level33PlugItem } from './plug-item';

/** A fridge is filled from a basket, its boxes and drawers are shut, and then it is plugged in. */
export class levelMap33 extends StorageMap {
  basketNode!: Node;
  plug!: Node;
  /** Boxes with their lids on. */
  closedBoxes: Node[] = [];
  /** Where things are let go that belong in a drawer. */
  drawers: Node[] = [];
  /** Open boxes: once they are full they are gone. */
  trays: Node[] = [];

  protected override get win(): WinEnding {
    return { sparkle: null, clips: ['变干净'] };
  }
  protected override get loss(): LossEnding {
    const open = this.trays.filter(({ active }) => active);
    return { sweeps: [this.showItemNode, this.dropItemNode, ...open], towards: 'right', rest: 1 };
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const { closedBoxes, drawers, plug, showItemNode } = this;
    this.itemNumTotal += drawers.length + 1;
    plug.getComponent(level33PlugItem)!.setData({ uuid: this.node.uuid });
    for (const box of closedBoxes) box.active = false;
    this.basketNode.getComponent(Basket)!.fill(showItemNode.children.filter((thing) => !closedBoxes.includes(thing)));
  }

  /** Everything is stored and shut: only the plug is missing. */
  isMeetConditions(): boolean {
    return this.itemNumCur === this.itemNumTotal - 1;
  }

  protected override get tidied(): readonly Node[] {
    return this.showItemNode.children.filter(({ active }) => active);
  }

  override remind(): void {
    if (this.isSettled) return;
    const wanted = this.wantsTap;
    if (wanted?.getComponent(Cover)) callForTap(wanted);
    else if (wanted) hop(wanted, 14);
    else super.remind();
  }

  /** What has to be tapped before anything else can be put away. */
  private get wantsTap(): Node | null {
    if (this.isMeetConditions()) return this.plug;
    const drawers = this.drawers.map((drawer) => drawer.getComponent(level33Drawer)!);
    const full = drawers.find(({ wantsTap }) => wantsTap);
    if (full) return full.front;
    const [next] = this.showItemNode.children.filter(({ active, tss }) => active && !tss!.isPutOver);
    if (!next) return this.basketNode;
    const home = next.getComponent(levelPutItem)!.anywhereOn;
    return drawers.find(({ node, state }) => node === home && state === 'unopened')?.front ?? null;
  }
}
