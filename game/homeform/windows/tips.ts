import { call, to, wait, type Label, type Node } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';

interface TipsData {
  str: string;
  /** Seconds until it fades; 2 when missing. */
  delayTime?: number;
}

/** A speech bubble around a text, which fades by itself. */
export class tips extends EntityLogic<TipsData> {
  /** The bubble's tail. */
  img!: Node;
  lab!: Label;

  override onShow(): void {
    const { node } = this;
    this.lab.text = this.LogicData!.str;
    // A cat that looked the other way may have said something in it before.
    this.lab.node.scaleX = 1;
    this.scheduleOnce(() => {
      node.height = this.lab.node.height + 35;
      this.img.y = -node.height / 2 - 5;
    });
    node.opacity = 255;
    node.stopActions();
    node.run(
      wait(this.LogicData!.delayTime || 2),
      to(1, { opacity: 0 }),
      call(() => Lite.entity.hideEntity(this)),
    );
  }

  override willHide(): void {
    this.unscheduleAll();
    this.node.stopActions();
  }
}
