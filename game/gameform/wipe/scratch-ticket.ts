import { WipeLayer, type BrushSize } from './wipe-layer';

/** The wipe layer of the care, cleaning and repair levels. It can also follow touches on itself. */
export class Scratch_ticket extends WipeLayer {
  override onInit(cellSize: number, brush: number, ellipse: BrushSize | null = null, followsTouches = false): void {
    super.onInit(cellSize, brush, ellipse);
    if (followsTouches) this.openTouch();
  }

  openTouch(): void {
    const { events } = this.node;
    events.on('touchstart', this.touchStartEvent, this);
    events.on('touchmove', this.touchMoveEvent, this);
    events.on(['touchend', 'touchcancel'], this.touchEndEvent, this);
  }

  override onDisable(): void {
    this.node.events.offAll(this);
  }
}
