import { call, sineInOut, to, toAndFro, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { hop } from '../../gameform/items/feedback';
import { playWin, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { shut } from '../../gameform/level/changes';
import { StorageMap } from '../../gameform/storage/storage-map';
import { DriverItem, ScrewItem } from './items';
import { targetItemMgr } from './target-item-mgr';

/** The case is packed, and then its plate is screwed on. */
export class levelMap42 extends StorageMap {
  /** The holder of the screw holes. */
  targetItemMgr!: Node;
  /** Hangs by one corner until it is screwed on. */
  plateNode!: Node;
  toolCase!: Node;
  lid!: Node;
  screws!: targetItemMgr;

  /** The lid falls shut. What is shut is a seat. */
  protected override get win(): WinEnding {
    const { toolCase, lid, plateNode, showItemNode } = this;
    return {
      scene: [{ after: 0.6, clip: '盒子关上', does: () => shut([toolCase, plateNode, showItemNode], lid) }],
      cat: { plays: 'sitsDown', onto: lid, at: [0, -170], scale: 1, after: 0.9 },
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode, this.dropItemNode], towards: 'right', rest: 1 };
  }

  override onShow(data?: EntityData): void {
    this.screws = new targetItemMgr(this.targetItemMgr.children);
    super.onShow(data);
    for (const hole of this.targetItemMgr.children) hole.active = false;
  }

  /** When all is in its place, the screws may be taken; that alone does not win. */
  protected override onAllDone(): void {
    if (!this.screws.getShouNaCom()) this.beginScrewing();
  }

  /** Fully turned in, all four of them. */
  win42(): void {
    if (!this.beginEnd(true)) return;
    playWin(this, this.win);
    for (const thing of this.showItemNode.children) hop(thing, 12);
  }

  /** Screws hop until they are in holes, then a screwdriver and those that it has not turned in yet. */
  protected override remind(): void {
    if (this.isSettled) return;
    if (!this.screws.getShouNaCom()) {
      super.remind();
      return;
    }
    const things = this.showItemNode.children;
    const loose = things.filter((thing) => thing.getComponent(ScrewItem));
    const driver = things.find((thing) => thing.getComponent(DriverItem));
    for (const next of loose.length > 0 ? loose : [driver, ...this.screws.loose]) if (next) hop(next, 26);
  }

  private beginScrewing(): void {
    this.screws.setShouNaCom();
    const { plateNode, targetItemMgr: holes } = this;
    const glow = (hole: Node) => hole.run(toAndFro(0.5, { opacity: 110 }, { opacity: 255 }));
    const show = () => {
      for (const hole of holes.children) {
        hole.active = true;
        glow(hole);
      }
      for (const thing of this.showItemNode.children) if (thing.getComponent(ScrewItem)) hop(thing, 26);
    };
    plateNode.run(to(0.4, { angle: 0 }, sineInOut), wait(0.1), call(show));
    Lite.audio?.playAudio('物品吸附音效');
  }
}
