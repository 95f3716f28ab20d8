import { Sprite, type Node, type Point, type TouchEvent } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { follow, gleamOver, hop } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { showPicture } from '../../gameform/level/changes';
import type { levelMap42 } from './map';
import type { targetItemMgr } from './target-item-mgr';

const SCREWS = 4;
const TURN_SECONDS = 1;
/** The slot of a loose screw is aslant, that of a tight one level. */
const LOOSE_ANGLE = 50;
/** A loose one stands out of its hole, and sinks into it as it is turned. */
const LOOSE_SCALE = 1.3;
const TIGHT_SCALE = 0.85;

/** Something of the tool case. Once all is put away, whatever is taken out goes back when it is let go. */
export class level42PutItem extends levelPutItem<levelMap42> {
  private initPosByke: Point = { x: 0, y: 0 };

  override onTouchStart(event: TouchEvent): void {
    if (!this.isFixed && !this.isFrozen) this.initPosByke = this.node.position;
    super.onTouchStart(event);
  }

  override onHoming(): void {
    const { screws, node } = this;
    if (screws.getShouNaCom()) Object.assign(node, { position: this.initPosByke, angle: 0 });
    super.onHoming();
    if (screws.getScrewNum() >= SCREWS) this.map.win42();
  }

  protected get screws(): targetItemMgr {
    return this.map.screws;
  }
}

/** In the hand it shows its head, and it stays in the hole where it is let go. */
export class ScrewItem extends level42PutItem {
  private fromAside: string | null = null;
  private turned = 0;

  override onTouchStart(event: TouchEvent): void {
    if (!this.isFixed && this.screws.getShouNaCom()) this.show(true);
    super.onTouchStart(event);
  }

  override onHoming(): void {
    const hole = this.screws.getShouNaCom() ? this.screws.getBoundingByNode(this.node) : null;
    if (!hole) {
      this.show(false);
      super.onHoming();
      return;
    }
    Lite.audio?.playAudio('物品吸附音效');
    const { node } = this;
    node.moveInto(hole.parent!);
    Object.assign(node, { position: hole.position, angle: LOOSE_ANGLE, scale: LOOSE_SCALE, zIndex: 1 });
    this.isPutOver = true;
    this.isStuck = true;
  }

  /** It goes in while it is turned, and stops when the screwdriver leaves it. */
  turn(dt: number): void {
    if (this.turned >= 1) return;
    this.turned = Math.min(1, this.turned + dt / TURN_SECONDS);
    this.node.angle = LOOSE_ANGLE - (720 + LOOSE_ANGLE) * this.turned;
    this.node.scale = LOOSE_SCALE + (TIGHT_SCALE - LOOSE_SCALE) * this.turned;
    if (this.turned < 1) return;
    gleamOver(this.node);
    Lite.audio?.playAudio('物品吸附音效');
    this.screws.addScrewNum(this.node);
  }

  get isIn(): boolean {
    return this.turned >= 1;
  }

  private show(isFromAbove: boolean): void {
    this.fromAside ??= this.getComponent(Sprite)!.frame!.name;
    showPicture(this.node, isFromAbove ? 'screwTop' : this.fromAside);
  }
}

/** Turns the screw that its tip is on. */
export class DriverItem extends level42PutItem {
  private isHeld = false;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.isFrozen || !this.screws.getShouNaCom()) return;
    this.isHeld = true;
    this.grip = { x: 0, y: 0 };
    this.node.angle = 35;
  }

  /** Whoever takes it away too early sees which screws are still loose. */
  override onHoming(): void {
    this.isHeld = false;
    hush(this.node);
    super.onHoming();
    for (const screw of this.screws.loose) hop(screw, 20);
  }

  override update(dt: number): void {
    if (!this.isHeld || this.isFrozen) return;
    this.node.angle = 35;
    const tip = this.node.need('screw');
    const turning = this.screws.isRectNails(tip);
    if (!turning && this.screws.isRectNails(this.node)) this.holdBy(tip);
    const screw = turning?.getComponent(ScrewItem);
    if (!screw || screw.isIn) {
      hush(this.node);
      return;
    }
    loop(this.node, '螺丝刀');
    screw.turn(dt);
  }

  /** Whoever brings the thumb onto a screw gets the tip there. */
  private holdBy(tip: Node): void {
    const { node } = this;
    const [hand, end] = [node.worldPosition, tip.worldPosition];
    this.grip = { x: end.x - hand.x, y: end.y - hand.y };
    follow(node, () => (node.position = node.parent!.toLocal({ x: hand.x - this.grip.x, y: hand.y - this.grip.y })));
  }
}
