import { anyOf, Armature, backOut, random, Sprite, to, type Node, type SpriteFrame } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { burst } from './figures';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** The place of the bubble that was popped. */
    BUBBLE_DATA_CHANGE: number;
  }
}

interface BubbleData {
  /** Still full of air. */
  isShow: boolean;
  index: number;
}

/** One cell of the bubble wrap. Its looks are drawn by chance, so that no two are alike. */
export class bubbleItem extends EntityLogic<BubbleData> {
  showNode!: Node;
  hideNode!: Node;
  anim!: Node;
  full: SpriteFrame[] = [];
  popped: SpriteFrame[] = [];

  override onLoad(): void {
    this.node.events.on('touchstart', this.onClick, this);
    this.anim.events.on('animationend', () => (this.anim.active = false), this);
  }

  override onShow(): void {
    const { showNode, hideNode } = this;
    showNode.getComponent(Sprite)!.frame = anyOf(this.full);
    hideNode.getComponent(Sprite)!.frame = anyOf(this.popped);
    hideNode.angle = random() * 360;
    this.showAir(this.LogicData?.isShow ?? false);
    this.anim.active = false;
  }

  onClick(): void {
    const { showNode, hideNode, anim } = this;
    if (!showNode.active) return;
    Lite.audio?.playAudio('点击泡沫');
    this.showAir(false);
    hideNode.stopActions();
    hideNode.scale = 0.66;
    hideNode.run(to(0.3, { scale: 1 }, backOut));
    anim.active = true;
    anim.angle = random() * 360;
    anim.scale = 0.85 + random() * 0.4;
    const figure = anim.getComponent(Armature)!;
    // Made at the first pop: ninety of them would keep the level waiting.
    figure.puppet ??= burst;
    figure.play('boom1', 1);
    events.send(FrameworkEvent.BUBBLE_DATA_CHANGE, this.LogicData!.index);
  }

  private showAir(isShown: boolean): void {
    this.showNode.active = isShown;
    this.hideNode.active = !isShown;
  }
}
