import { backOut, by, call, forever, hide, screen, Sprite, to, type Node, type SpriteFrame } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { gleamOver } from '../../gameform/items/feedback';
import { leave } from '../../gameform/level/moves';
import { courseMap } from '../../gameform/course/course-map';
import type { WinEnding } from '../../gameform/level/ending';
import { drain, rise } from '../../gameform/tools/dirty-water';
import { hung } from './closing';
import { course } from './course';
import { level60PutItem } from './put-item';
import { tools } from './tools';

/** The tray sinks out of sight. */
const TRAY_WAY = 750;

export class levelMap60 extends courseMap {
  areaNode!: Node;
  /** Runs out of the dress while it is rinsed. */
  water!: Node;
  /** Where the dress is hung up at the end. */
  qunzi!: Node;
  imgEnd!: Node;
  /** What runs out at each rinse. */
  waters: SpriteFrame[] = [];
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { lit: true } as const;

  /** The dress had a bow to spare. */
  protected override get win(): WinEnding {
    const { imgEnd, qunzi } = this;
    return {
      scene: [{ does: () => this.present() }, { after: 1, shows: imgEnd }],
      cat: { plays: 'wears', with: { thing: qunzi.need('bow'), at: [62, 8], angle: -18, scale: 1 }, after: 1 },
      result: 4,
    };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_LEVEL11_WATER, this, ({ progerss }) => rise(this.water, progerss));
    events.on(FrameworkEvent.HIDE_LEVEL11_WATER, this, () => drain(this.water));
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.qunzi
      .need('衣服')
      .ensure(level60PutItem)
      .setData({
        targetNodeArr: [this.qunzi.need('衣服New')],
        areaNode: this.areaNode,
        uuid: this.node.uuid,
      });
  }

  setWater(index: number): void {
    this.water.getComponent(Sprite)!.frame = this.waters[index]!;
  }

  /** The board is put away, and the wardrobe has the stage to itself. */
  private present(): void {
    const { qunzi } = this;
    leave(qunzi.need('ironingBoard'), 'left', { seconds: 0.7 });
    qunzi.run(to(0.9, { x: -hung[0] }, backOut));
    this.scheduleOnce(() => gleamOver(qunzi.need('衣服New')), 0.9);
  }

  /** The dress goes to the wardrobe. */
  ironed(): void {
    const { roleNode, qunzi } = this;
    this.showItemNode.run(by(0.5, { y: -TRAY_WAY }), hide);
    const enter = () => {
      qunzi.active = true;
      qunzi.x = -screen.width;
      qunzi.run(to(1, { x: 0, y: 0 }, backOut));
      qunzi.need('place').run(forever(to(0.7, { opacity: 60 }), to(0.7, { opacity: 130 })));
    };
    roleNode.run(to(0.5, { x: screen.width / 2 + roleNode.width }), call(enter));
  }
}
