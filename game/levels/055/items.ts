import type { Node, TouchEvent } from '../../../engine';
import { hush, playOn } from '../../core/audio/loop';
import type { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { callOut, follow, gleamOver, refuse } from '../../gameform/items/feedback';
import { centreLiesIn, placeOf, pointLiesIn } from '../../gameform/items/geometry';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { fade } from '../../gameform/level/moves';
import type { levelMap55 } from './map';

/** Something for the kitchen. What it has to wait for may still be in the box. */
export class level55PutItem extends levelPutItem<levelMap55> {
  /** Let go in its own place too early. */
  override get isMisplaced(): boolean {
    return !this.isPutOver && this.places.some((place) => !place.lock && this.isOn(place));
  }

  /** What hangs or stands in the wrong place would look put away: it goes back to where it was taken from. */
  protected override missed(): void {
    super.missed();
    const places = this.map.hideItemNode.children;
    const seemsPlaced = this.isMisplaced || places.some((place) => !place.lock && centreLiesIn(this.node, place));
    if (!seemsPlaced) return;
    this.node.position = this.takenFrom;
    refuse(this.node);
  }

  protected override isReady(): boolean {
    const isReady = super.isReady();
    const { boxNode } = this.map;
    if (!isReady && this.after.some((one) => one.isBelow(boxNode))) callOut(boxNode);
    return isReady;
  }
}

const GLEAM_SECONDS = 1;
/** Water reaches a dish from the spout down to the bottom of the sink: so far below its own middle, and in this box. */
const WATER = { below: 30, width: 100, height: 190 };

/** A plate or a bowl: first it is held under the tap. */
export class Dish extends level55PutItem {
  isWashed = false;
  private water: EntityLogic | null = null;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    // On its back it would only fill up.
    if (!this.isFrozen && !this.isFixed) follow(this.node, () => (this.node.angle = 0));
  }

  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    if (this.isFrozen || this.isFixed) return;
    const { x, y } = placeOf(this.map.shuiLiuNode, this.node);
    const isUnderWater = pointLiesIn(this.node, { x, y: y - WATER.below }, WATER);
    this.splash(isUnderWater);
    if (isUnderWater && !this.isWashed) this.wash();
  }

  override onTouchEnd(event?: TouchEvent): void {
    this.splash(false);
    super.onTouchEnd(event);
  }

  override onDisable(): void {
    super.onDisable();
    this.splash(false);
  }

  protected override isReady(): boolean {
    if (this.isWashed) return super.isReady();
    this.map.callForTap();
    return false;
  }

  private wash(): void {
    const { node } = this;
    this.isWashed = true;
    this.initAngle = 0;
    fade(this.dirt, 0.3);
    gleamOver(node);
    const gleam = Lite.entity.showEntity('particle', node, { x: 0, y: 0 });
    this.scheduleOnce(() => Lite.entity.hideEntity(gleam), GLEAM_SECONDS);
  }

  private get dirt(): Node {
    return this.node.need('wuzi');
  }

  private splash(isUnderWater: boolean): void {
    if (isUnderWater === (this.water !== null)) return;
    if (isUnderWater) {
      this.water = Lite.entity.showEntity('level55Shui', this.node, { x: 0, y: this.node.height / 2 });
      playOn(this.node, '水枪冲洗');
      return;
    }
    Lite.entity.hideEntity(this.water);
    hush(this.node);
    this.water = null;
  }
}
