import type { Node } from '../../../engine';
import { levelDropItem } from '../../gameform/items/level-drop-item';
import { levelMap } from '../../gameform/level/level-map';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { levelDollsItem } from './dolls-item';

/** A row of nesting dolls; when all are in one, confetti flies. */
export class levelMap5 extends levelMap {
  declare hideItemNode: Node;
  declare dropItemNode: Node;
  areaNode: Node | null = null;
  particle!: Node;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.particle.active = false;
    this.itemNumCur = 0;
    // The last doll is in no other.
    this.itemNumTotal = this.hideItemNode.children.length - 1 + this.dropItemNode.children.length;
    for (const slot of this.hideItemNode.children) slot.active = false;
    const dolls = this.showItemNode.children;
    for (const [place, doll] of dolls.entries()) {
      const item = doll.ensure(levelDollsItem);
      item.index = place + 1;
      item.setData({
        targetNodeArr: dolls.filter((other) => other.name !== doll.name),
        areaNode: this.areaNode,
        uuid: this.node.uuid,
      });
    }
    this.showItemNode.active = true;
    this.dropItemNode.active = true;
    for (const thing of this.dropItemNode.children) {
      thing.ensure(levelDropItem).setData({ uuid: this.node.uuid });
    }
  }

  override onGameOver(isWin: boolean): void {
    if (Lite.myGame.isLevelOver) return;
    super.onGameOver(isWin);
    if (!isWin) return;
    this.particle.active = true;
    events.send(FrameworkEvent.Dolls_OVER, undefined);
  }
}
