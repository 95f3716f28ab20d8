import type { Node, Point, TouchEvent } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import type { levelMap } from '../level/level-map';
import { complete, wipe } from '../tools/layer';
import { levelPutItem } from './level-put-item';

/** Something to be put away, like anything else, that wipes what it passes. */
export abstract class ClothItem<Level extends levelMap = levelMap> extends levelPutItem<Level> {
  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    if (this.isFrozen) return;
    const { worldPosition } = this.node;
    for (const stain of this.stains) wipe(stain, worldPosition);
    if (this.isHeard) loop(this.node, '毛巾擦');
    else hush(this.node);
  }

  override onTouchEnd(event?: TouchEvent): void {
    const { worldPosition } = this.node;
    hush(this.node);
    super.onTouchEnd(event);
    if (this.isFrozen) return;
    for (const stain of this.stains) if (this.isGone(stain)) this.finish(stain, worldPosition);
  }

  /** Over what is dirty, unless the level says otherwise. */
  protected get isHeard(): boolean {
    const { worldPosition } = this.node;
    return this.stains.some((stain) => stain.holds(worldPosition));
  }

  /** Where the dirt is, it has its work. */
  override get isMisplaced(): boolean {
    return false;
  }

  /** What is still dirty. */
  protected abstract get stains(): readonly Node[];

  /** What little is left goes by itself. */
  protected abstract isGone(stain: Node): boolean;

  /** One of them is clean. */
  protected abstract wiped(stain: Node): void;

  private finish(stain: Node, from: Point): void {
    this.wiped(stain);
    complete(stain, from, () => (stain.active = false));
  }
}
