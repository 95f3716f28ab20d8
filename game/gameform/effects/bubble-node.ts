import { call, Sprite, to, type SpriteFrame } from '../../../engine';
import { EntityLogic, type EntityData } from '../../script/entity/entity-logic';
import { events } from '../../script/event/events';
import { FrameworkEvent } from '../../script/event/framework-event';
import { Lite } from '../../script/lite';

interface BubbleData {
  /** Which of its pictures, from 1. */
  type: number;
  scale?: number;
}

/** A puff of foam that a tool leaves behind, until the layer below is done. */
export class bubbleNode extends EntityLogic<BubbleData> {
  spriteF: SpriteFrame[] = [];

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.HIDE_BUBBLE, this, this.fade);
  }

  override willHide(): void {
    events.off(FrameworkEvent.HIDE_BUBBLE, this);
    this.node.getComponent(Sprite)!.frame = null;
  }

  override onShow(): void {
    const { node, LogicData } = this;
    node.opacity = 255;
    node.stopActions();
    node.scale = LogicData?.scale || 1;
    node.getComponent(Sprite)!.frame = this.spriteF[(LogicData?.type ?? 1) - 1] ?? null;
  }

  private fade(): void {
    this.node.stopActions();
    this.node.run(to(1, { opacity: 0 }), call(() => Lite.entity.hideEntity(this)));
  }
}
