import { Sprite } from '../draw/sprite';
import { Component } from '../scene/component';
import type { Node } from '../scene/node';

/** Shows a part of a whole, 0 to 1, as the length of a bar: the scene draws it full. */
export class ProgressBar extends Component {
  bar: Node | null = null;
  private part = 1;
  private full: number | null = null;

  get progress(): number {
    return this.part;
  }
  set progress(progress: number) {
    this.part = Math.min(1, Math.max(0, progress));
    this.draw();
  }

  override onLoad(): void {
    this.draw();
  }

  private draw(): void {
    const { bar } = this;
    if (!bar) return;
    this.full ??= bar.width;
    const sprite = bar.getComponent(Sprite);
    // A filled picture is uncovered; any other is made shorter, which keeps the round ends of a sliced one.
    if (sprite?.type === 'filled') sprite.fillRange = this.part;
    else bar.width = this.full * this.part;
  }
}
