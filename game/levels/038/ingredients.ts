import { backOut, to, wait, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { seenOver } from '../../gameform/items/geometry';
import { showWay } from '../../gameform/items/show-home';
import { Scoop } from '../../gameform/kitchen/jar';
import { level38PutItem } from './item';
import type { levelMap38 } from './map';

/** Syrup: a pump each time it is brought to the shaker. */
export class Syrup extends level38PutItem {
  private isTooMuch = false;

  override onItemMove(): void {
    const { map } = this;
    const { mouth, bottom } = map.shaker;
    // One pump too many is the end: that takes aim.
    if (!(map.isTurnOf('葡萄糖') ? this.isOver(mouth) : this.isAt(mouth))) return;
    this.isTooMuch = !map.finish('葡萄糖');
    if (this.isTooMuch) map.endOffers();
    map.shaker.open();
    this.pour({ over: mouth, drop: 34, tilt: -45, seconds: [0.5, 0.5, 0.2], flow: 'liquid', colour: 0xf7a82e, into: bottom, clip: '泵' });
  }

  protected override flows(seconds: number): void {
    const head = this.node.need('挤压盖');
    const { y } = head;
    head.run(to(0.2, { y: y - 10 }), wait(seconds - 0.4), to(0.2, { y }, backOut));
    this.map.shaker.show(this.map.shaker.holds('葡萄茶底') ? '葡萄茶底1' : '葡萄茶底');
  }

  protected override poured(): void {
    if (this.isTooMuch) this.map.spoil('葡萄糖');
  }
}

/** What is taken out of a machine or a jar. Only tapped, it shows where it goes. */
abstract class Portion extends Scoop<levelMap38> {
  /** As long as more of it is wanted. */
  protected abstract get goal(): Node | null;

  override onHoming(): void {
    const { node, goal } = this;
    if (goal && node.parent!.holds(node.worldPosition)) showWay(node, goal.worldPosition);
    super.onHoming();
  }
}

/** Ice cubes from the machine. */
export class Ice extends Portion {
  protected get goal(): Node | null {
    return this.map.isTurnOf('制冰机') ? this.map.shaker.mouth : null;
  }

  /** The drink gets its sugar first, to the last drop. */
  override get isReady(): boolean {
    return !this.map.syrup.isPouring;
  }

  override onItemMove(): void {
    const { map } = this;
    const { shaker } = map;
    if (!seenOver(this.node, shaker.mouth)) return;
    this.empty();
    Lite.audio?.playAudio('冰块');
    shaker.open();
    shaker.show(shaker.holds('冰块底') ? '冰块底1' : '冰块底');
    if (!map.finish('制冰机')) map.scheduleOnce(() => map.spoil(map.isTurnOf('葡萄糖') ? '葡萄糖' : '制冰机'), 0.3);
  }
}

export class Milk extends level38PutItem {
  override onItemMove(): void {
    const { map } = this;
    const { mouth, bottom } = map.shaker;
    if (!map.isTurnOf('牛奶') || !this.isOver(mouth)) return;
    this.pour({ over: mouth, drop: 30, tilt: -45, seconds: [0.5, 0.5, 0.5], flow: 'liquid', colour: 0xffffff, into: bottom, clip: '倒奶' });
  }

  /** Brought too early, it says what comes first. */
  override onHoming(): void {
    const { map } = this;
    if (!map.isTurnOf('牛奶') && this.isOver(map.shaker.mouth)) map.callForDue();
    super.onHoming();
  }

  protected override flows(): void {
    this.map.shaker.show('牛奶底');
  }

  protected override poured(): void {
    this.map.shaker.close();
    this.map.finish('牛奶');
  }
}

/** Whipped cream: it is held upside down. */
export class Cream extends level38PutItem {
  protected override get isFree(): boolean {
    return this.map.isTurnOf('奶油') || this.map.isTurnOf('碧根果');
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.isHeld) this.turnOver();
  }

  override onItemMove(): void {
    const { map } = this;
    const { mouth } = map.cup;
    if (!map.isTurnOf('奶油') || !this.isOver(mouth)) return;
    this.pour({ over: mouth, drop: 92, tilt: 180, seconds: [0, 0.5, 0], flow: 'paste', colour: 0xfffaf0, into: mouth, clip: '挤奶油' });
  }

  protected override flows(seconds: number): void {
    this.map.cup.crown(seconds);
  }

  protected override poured(): void {
    this.map.finish('奶油');
  }
}

/** One pecan, for the very top. */
export class Pecan extends Portion {
  protected get goal(): Node | null {
    return this.isReady ? this.map.cup.top : null;
  }

  override get isReady(): boolean {
    return this.map.isTurnOf('碧根果');
  }

  override onItemMove(): void {
    const { map } = this;
    if (!seenOver(this.node, map.cup.top)) return;
    map.cup.addPecan(this.node);
    this.empty();
    Lite.audio?.playAudio('物品吸附音效');
    map.finish('碧根果');
  }
}
