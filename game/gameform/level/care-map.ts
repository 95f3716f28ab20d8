import type { MakeableClass, Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import type { ItemCount } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import { isLayer, setPixelsLen } from '../tools/layer';
import type { levelToolItem, ToolData } from '../tools/level-tool-item';
import { playLoss, playWin, type LossEnding, type WinEnding } from './ending';
import { levelMap } from './level-map';

/**
 * A level of tools and steps. What happens when so many steps are done, how it ends and which effects its tools bring
 * are data; only the step that is due is counted.
 */
export abstract class careMap extends levelMap {
  /** What is worked on: its children are the layers. */
  roleNode!: Node;
  /** What follows when so many steps are done. */
  protected readonly after: Readonly<Record<number, () => void>> = {};
  /** Entities that tools show, by name: they go when the level does. */
  protected readonly effects: readonly string[] = [];

  protected abstract get win(): WinEnding;
  protected abstract get loss(): LossEnding;

  override willHide(data?: EntityData): void {
    super.willHide(data);
    for (const name of ['ef_ganjing', ...this.effects]) Lite.entity.hideAllEntity(name);
    this.unscheduleAll();
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.itemNumCur = 0;
    for (const child of this.hideItemNode?.children ?? []) child.active = false;
    if (this.dropItemNode) this.dropItemNode.active = true;
  }

  override onChangeItemNum(payload: ItemCount): void {
    const { step = this.currentStep } = payload;
    if (!this.isOwnCount(payload) || step !== this.currentStep) return;
    this.itemNumCur += payload.isAdd ? 1 : -1;
    this.after[this.itemNumCur]?.();
    if (this.itemNumCur === this.itemNumTotal) this.onGameOver(true);
  }

  override onGameOver(isWin: boolean): void {
    if (!this.beginEnd(isWin)) return;
    if (isWin) playWin(this, this.win);
    else playLoss(this, this.loss);
  }

  /** Cleans every layer and measures it whole. */
  protected prepareLayers(cell = 80, brush = cell, holder = this.roleNode): void {
    for (const layer of holder.children) if (isLayer(layer)) setPixelsLen(layer, cell, brush);
  }

  /** A layer that another one has covered goes when that shows whole. */
  protected retire(name: string): void {
    this.scheduleOnce(() => (this.roleNode.child(name)!.active = false), 0.5);
  }

  /** Gives every tool of a tray its class, and what all of them know; `more` is what a level's own class asks for. */
  protected equip<Data extends ToolData>(
    kind: MakeableClass<levelToolItem<Data>>,
    tools = this.showItemNode,
    more: Partial<Data> = {},
  ): void {
    const data = { targetNodeArr: [], roleNode: this.roleNode, uuid: this.node.uuid, isPutOverCanMove: true, ...more } as unknown as Data;
    for (const tool of tools.children) if (tool.child('trigger')) (tool.getComponent(kind) ?? tool.addComponent(kind)).setData(data);
  }
}
