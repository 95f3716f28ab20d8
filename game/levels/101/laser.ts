import type { TouchEvent } from '../../../engine';
import { WorkTool } from '../../gameform/tools/work-tool';

/** It stands still while it shines, and only then comes after the finger. */
export class Laser extends WorkTool {
  private isShining = false;
  private isLetGo = false;
  private missed: TouchEvent | null = null;

  shine(seconds: number): void {
    this.isShining = true;
    this.scheduleOnce(() => {
      const { missed } = this;
      this.isShining = false;
      this.missed = null;
      if (missed) super.onTouchMove(missed);
      // There may have been another one to shine at.
      if (this.isLetGo && !this.isShining) super.onTouchEnd();
    }, seconds);
  }

  override onTouchStart(event: TouchEvent): void {
    this.isLetGo = false;
    super.onTouchStart(event);
  }

  override onTouchMove(event: TouchEvent): void {
    if (this.isShining) this.missed = event;
    else super.onTouchMove(event);
  }

  override onTouchEnd(event?: TouchEvent): void {
    this.isLetGo = true;
    if (!this.isShining) super.onTouchEnd(event);
  }
}
