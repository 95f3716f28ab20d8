import { touches, type Point, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { follow, hop, land, twist } from '../../gameform/items/feedback';
import { levelItem } from '../../gameform/items/level-item';
import { CELL, middlesOf, type Cells } from './snacks';
import type { Tray } from './tray';
import { TAP } from './utensil';

/** Something to pack: it lies on whole cells, and a tap turns some of them. */
export class Snack extends levelItem {
  cells: Cells = [];
  tray!: Tray;
  turns = false;
  clicks = true;
  /** What follows when it has been packed. */
  then: () => void = () => {};
  private way = 0;

  override onEnable(): void {
    super.onEnable();
    // What an odd shape leaves free belongs to its neighbours in the box.
    this.node.touchShape = (point) => {
      const reach = this.isCounted ? CELL / 2 : CELL;
      return middlesOf(this.cells).some(({ x, y }) => Math.abs(point.x - x) <= reach && Math.abs(point.y - y) <= reach);
    };
  }

  /** Where the middles of its cells are on the screen, also after so many more taps. */
  blocks(taps = 0): Point[] {
    let middles = middlesOf(this.cells);
    for (let tap = 0; tap < taps; tap++) middles = middles.map(({ x, y }) => ({ x: -y, y: x }));
    return middles.map((middle) => this.node.toWorld(middle));
  }

  override get isCounted(): boolean {
    return this.tray.holds(this);
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen) return;
    this.way = touches.way;
    this.tray.free(this);
    super.onTouchStart(event);
    // As large as its cells.
    follow(this.node, () => (this.node.scale = 1));
  }

  override onTouchMove(event: TouchEvent): void {
    if (this.isFrozen || touches.way - this.way < TAP) return;
    super.onTouchMove(event);
    this.tray.show(this);
  }

  override onTouchEnd(event?: TouchEvent): void {
    const { node, tray } = this;
    land(node, () => super.onTouchEnd(event));
    if (this.isFrozen) return;
    const isTap = touches.way - this.way < TAP && event?.type === 'touchend';
    if (isTap) this.turn();
    else if (tray.take(this)) {
      Lite.audio?.playAudio('物品吸附音效');
      node.zIndex = -1;
      this.then();
      return;
    }
    const wouldFitTurned = !isTap && this.turns && [1, 2, 3].some((taps) => tray.hasRoom(this, taps));
    land(node, () => (node.position = this.initPos));
    if (wouldFitTurned) this.scheduleOnce(() => twist(node), 0.4);
  }

  private turn(): void {
    const { node } = this;
    if (this.clicks) Lite.audio?.playAudio('btnClick');
    if (this.turns) land(node, () => (node.angle += 90));
    else hop(node, 12);
  }
}
