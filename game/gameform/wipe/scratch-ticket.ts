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
    events.on('touchend', this.touchEndEvent, this);
    events.on('touchcancel', this.touchEndEvent, this);
  }

  override onDisable(): void {
    const { events } = this.node;
    events.off('touchstart', this.touchStartEvent, this);
    events.off('touchmove', this.touchMoveEvent, this);
    events.off('touchend', this.touchEndEvent, this);
    events.off('touchcancel', this.touchEndEvent, this);
  }
}
