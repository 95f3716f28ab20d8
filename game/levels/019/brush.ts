import { call, Component, sineOut, to, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { land } from '../../gameform/items/feedback';
import { levelItem } from '../../gameform/items/level-item';
import { bringIntoReach } from '../../gameform/items/reach';
import type { levelMap19 } from './map';

/** The pieces of the picture are plain things with a rule. */
export { levelPutItem as level19PutItem } from '../../gameform/items/level-put-item';

const INK_SECONDS = 2;

/** A stroke that is still to be painted. */
export class markItem extends Component {
  isMark = false;

  /** It darkens by itself, whatever the brush does meanwhile. */
  ink(done: () => void): void {
    const { node } = this;
    this.isMark = true;
    node.opacity = 0;
    node.active = true;
    Lite.audio?.playAudio('毛笔');
    node.run(to(INK_SECONDS, { opacity: 255 }, sineOut), call(done));
  }
}

/** The brush: held by the end of its handle, it paints with its tip. */
export class level19Item extends levelItem<levelMap19> {
  protected override grip = { x: 52, y: -52 };

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.node.scale = 1;
  }

  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    if (!this.isFrozen) this.map.paint(this.node.need('written').worldPosition);
  }

  override onTouchEnd(event?: TouchEvent): void {
    super.onTouchEnd(event);
    if (!this.isFrozen) bringIntoReach(this.node, this.map.view, this.grip);
  }

  /** It has nothing to do until the picture is put together. */
  override get isCounted(): boolean {
    return !this.map.canPaint;
  }

  /** Its work is done. */
  layDown(place: { x: number; y: number }): void {
    land(this.node, () => {
      this.comeBack();
      Object.assign(this.node, { position: place, angle: 0 });
    });
  }
}
