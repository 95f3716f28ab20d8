import { backOut, by, call, forever, hide, screen, Sprite, to, wait, type Node, type SpriteFrame } from '../../../engine';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { careMap } from '../../gameform/level/care-map';
import { drain, rise } from '../../gameform/tools/dirty-water';
import { complete, fillUp } from '../../gameform/tools/layer';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { level60PutItem } from './put-item';
import { level60Item1 } from './tools';

const DRY_TOOLS = ['吹风机', '烫斗'];
const STAYS = ['tray', 'spot', ...DRY_TOOLS];
const LOW_TRAY = 236;
/** The tray sinks out of sight and comes back. */
const TRAY_WAY = 750;

/** A dress is washed three times, bleached, dried and ironed, and then hung up. */
export class levelMap60 extends careMap {
  areaNode!: Node;
  /** Runs out of the dress while it is rinsed. */
  water!: Node;
  /** Where the dress is hung up at the end. */
  qunzi!: Node;
  imgEnd!: Node;
  /** The water of the second and the third rinse. */
  cleanerWater: SpriteFrame[] = [];
  override itemNumTotal = 13;

  protected override readonly effects = ['ef_001', 'level60Huasa', 'level60Chuifengji', 'yundou_zhengqi', 'level60Bub'];
  protected override readonly after = {
    3: () => this.rinsed('ticket1'),
    5: () => this.setWater(0),
    6: () => this.rinsed('ticket2'),
    8: () => this.setWater(1),
    9: () => this.rinsed('ticket3'),
    10: () => this.bleached(),
    11: () => this.retire('ticket5'),
    12: () => this.ironed(),
  };

  protected override get win(): WinEnding {
    return { result: 4, picture: { node: this.imgEnd, after: 1 } };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode], towards: 'left', margin: 300 };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_LEVEL11_WATER, this, ({ progerss }) => rise(this.water, progerss));
    events.on(FrameworkEvent.HIDE_LEVEL11_WATER, this, () => drain(this.water));
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.prepareLayers();
    this.equip(level60Item1);
    for (const tool of this.showItemNode.children) if (DRY_TOOLS.includes(tool.name)) tool.active = false;
    const dress = this.qunzi.child('衣服')!;
    (dress.getComponent(level60PutItem) ?? dress.addComponent(level60PutItem)).setData({
      targetNodeArr: [this.qunzi.child('衣服New')!],
      areaNode: this.areaNode,
      uuid: this.node.uuid,
    });
  }

  override onGameOver(isWin: boolean): void {
    if (isWin) this.showItemNode.active = false;
    super.onGameOver(isWin);
  }

  /** The foam is gone with the water, and the next one begins on a whole layer. */
  private rinsed(former: string): void {
    const foam = this.roleNode.child('ticket8')!;
    complete(foam, foam.worldPosition, () => {
      Lite.entity.hideAllEntity('level60Bub');
      fillUp(foam);
    });
    drain(this.water);
    this.retire(former);
  }

  private setWater(index: number): void {
    this.water.getComponent(Sprite)!.frame = this.cleanerWater[index]!;
  }

  private bleached(): void {
    this.retire('ticket4');
    const change = () => {
      // The one in the hand too: it would come back among the dry ones.
      const inHand = this.view.children.filter(({ tss }) => tss?.parentNode === this.showItemNode);
      for (const child of [...this.showItemNode.children, ...inHand]) child.active = STAYS.includes(child.name);
      this.showItemNode.child('tray')!.height = LOW_TRAY;
    };
    this.showItemNode.run(wait(0.5), by(0.5, { y: -TRAY_WAY }), call(change), wait(0.5), by(1, { y: TRAY_WAY }, backOut));
  }

  private ironed(): void {
    const { roleNode, qunzi } = this;
    this.retire('ticket6');
    this.showItemNode.run(by(0.5, { y: -TRAY_WAY }), hide);
    const enter = () => {
      qunzi.active = true;
      qunzi.x = -screen.width;
      qunzi.run(to(1, { x: 0, y: 0 }, backOut));
      qunzi.child('place')!.run(forever(to(0.7, { opacity: 60 }), to(0.7, { opacity: 130 })));
    };
    roleNode.run(to(0.5, { x: screen.width / 2 + roleNode.width }), call(enter));
  }
}
