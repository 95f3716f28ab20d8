import { Sprite, type Node, type TouchEvent } from '../../../engine';
import { loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { hop, land } from '../../gameform/items/feedback';
import type { Fit } from '../../gameform/items/fits';
import { placeOf, pointLiesIn } from '../../gameform/items/geometry';
import { levelItem } from '../../gameform/items/level-item';
import { levelToolItem } from '../../gameform/tools/level-tool-item';
import type { Bowl } from './bowl';
import type { levelMap65 } from './map';

/** Where a blade has to pass, one after the other: parts of a strip's height, from its upper edge. */
const BANDS = [0.85, 0.5, 0.15];
const HALF_BAND = 0.1;
/** Rolling begins anywhere below this: a blade may come from under the strip. */
const BEGINS = BANDS[0]! - HALF_BAND;
const ROLLED = BANDS.length;
const CALLS_EVERY = 0.6;
/** From the point at which a blade works to its edge. */
const EDGE = 12;
/** The bowl as it is seen, with what stands in it: a roll or a scoop that is let go there falls in. */
const OVER_BOWL = { width: 240, height: 250 };
export const intoBowl: Fit = (thing, bowl) => pointLiesIn(thing, placeOf(bowl, thing), OVER_BOWL);

/** A strip of frozen yogurt: a blade rolls it up from below, and then it can be taken. */
export class level65PutItem1 extends levelItem {
  /** How many bands the blade has passed. */
  id = 0;
  bowl!: Bowl;
  flat!: Sprite;
  cubes!: Node;
  private size = { width: 0, height: 0 };
  private rolled = 0;
  private isCalling = false;

  override onLoad(): void {
    super.onLoad();
    const { width, height } = this.node;
    this.size = { width, height };
  }

  /** Cut off, it lies flat. */
  override onEnable(): void {
    super.onEnable();
    this.id = 0;
    this.showRolled(0);
  }

  get isUse(): boolean {
    return this.id === ROLLED;
  }

  /** Which way a blade has to go. */
  showWay(isShown: boolean): void {
    this.node.need('up').active = isShown && this.id === 0;
  }

  /** A blade passes at so much of its height, from its upper edge. */
  initRatio(ratio: number): void {
    if (this.isUse) return;
    if (this.id === 0 ? ratio > BEGINS : Math.abs(ratio - BANDS[this.id]!) < HALF_BAND) this.id += 1;
    if (this.id === 0) {
      this.callFromBelow();
      return;
    }
    this.showWay(false);
    // The roll goes with the blade, as far as the next band.
    const end = this.isUse ? 1 : 1 - BANDS[this.id]! - HALF_BAND;
    this.showRolled(this.isUse ? 1 : Math.max(this.rolled, Math.min(1 - ratio, end)));
    if (this.isUse) hop(this.node, 14);
  }

  /** The blade is too high up: its arrow says where rolling begins. */
  private callFromBelow(): void {
    if (this.isCalling) return;
    this.isCalling = true;
    hop(this.node.need('up'), 24);
    this.scheduleOnce(() => (this.isCalling = false), CALLS_EVERY);
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.isUse) return;
    super.onTouchStart(event);
    this.bowl.beckon();
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isUse) return;
    land(this.node, () => {
      super.onTouchEnd(event);
      if (intoBowl(this.node, this.bowl.node)) this.put();
      else this.node.position = this.restPlace;
    });
  }

  override onCountDownOver(): void {}

  private put(): void {
    const { node } = this;
    Lite.audio?.playAudio('物品吸附音效');
    node.position = this.initPos;
    node.active = false;
    this.bowl.onState();
  }

  /** From its lower edge, 0 to 1. */
  private showRolled(part: number): void {
    const { node, flat, cubes, size } = this;
    this.rolled = part;
    cubes.active = part > 0;
    // As wide as the strip from the start; it only grows thicker.
    cubes.scaleY = 0.5 + part / 2;
    // The blade pushes it before itself, and what still lies flat ends in it.
    const ahead = EDGE + (cubes.height * cubes.scaleY) / 2;
    cubes.y = part === 1 ? 0 : size.height * (part - 0.5) + ahead;
    flat.fillRange = part === 0 ? 1 : Math.max(0, 1 - part - ahead / size.height);
    // A roll is taken by itself, not by the strip that it was.
    if (part < 1) node.setSize(size.width, size.height);
    else node.setSize(cubes.width, cubes.height);
    node.position = part < 1 ? this.initPos : this.restPlace;
  }

  private get restPlace() {
    return { x: this.initPos.x, y: this.initPos.y + this.size.height / 2 - this.cubes.height / 2 };
  }
}

/** Between two points of a quick hand, in units. */
const CLOSE = 8;

/** The wide blade that rolls them. */
export class level65Item12 extends levelToolItem<levelMap65> {
  private last: { x: number; y: number } | null = null;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.last = null;
    this.showWay(this.isHeld);
    // Nothing is left for the blade: rolls are taken by hand.
    const shown = this.strips.filter(({ active }) => active);
    if (this.isHeld && shown.every((strip) => strip.getComponent(level65PutItem1)!.isUse)) for (const roll of shown) hop(roll, 14);
  }

  protected override rest(): void {
    super.rest();
    this.showWay(false);
  }

  override onItemMove(): void {
    const now = this.mTriggerNode.worldPosition;
    const from = this.last ?? now;
    this.last = now;
    const steps = Math.max(1, Math.ceil(Math.hypot(now.x - from.x, now.y - from.y) / CLOSE));
    for (let step = 1; step <= steps; step++) {
      const part = step / steps;
      this.rollAt({ x: from.x + (now.x - from.x) * part, y: from.y + (now.y - from.y) * part });
    }
  }

  private showWay(isShown: boolean): void {
    for (const strip of this.strips) strip.getComponent(level65PutItem1)!.showWay(isShown);
  }

  private get strips(): readonly Node[] {
    return this.levelMap?.yogurtCubes.children ?? [];
  }

  private rollAt(point: { x: number; y: number }): void {
    for (const strip of this.strips) {
      const item = strip.getComponent(level65PutItem1)!;
      if (!strip.active || item.isUse || !strip.holds(point)) continue;
      loop(this.node, '铲子');
      item.initRatio(0.5 - strip.toLocal(point).y / strip.height);
    }
  }
}
