import type { TouchEvent } from '../../../engine';
import { Face } from './face';
import { TrackTool } from './track-tool';

const LIES_SECONDS = 4;

/** A towel that is laid on its place and does its work there by itself. Its child "anim" shows how it lies. */
export abstract class TowelTool extends TrackTool {
  override onTouchStart(event: TouchEvent): void {
    if (!this.isPutOver) super.onTouchStart(event);
  }

  /** It may be carried anywhere: only where it is let go counts. */
  override onItemMove(): void {}

  override onHoming(): void {
    this.rest();
    const place = this.openSteps.find((step) => this.meets(step));
    if (place !== undefined && place in this.row.works) {
      this.lie(place);
      return;
    }
    if (place !== undefined) this.err();
    super.onHoming();
  }

  protected override judge(): void {}

  private lie(step: number): void {
    const { node, catJoo } = this;
    const [place] = this.layersOf(step);
    this.isPutOver = true;
    catJoo.addChild(node);
    node.position = place!.position;
    this.spread(true);
    this.startLoop(this.row.clip!.name);
    catJoo.getComponent(Face)?.enjoy(LIES_SECONDS);
    this.scheduleOnce(() => this.getUp(step), LIES_SECONDS);
  }

  private getUp(step: number): void {
    this.stopLoop();
    this.spread(false);
    this.isPutOver = false;
    this.comeBack();
    super.onHoming();
    this.report(step);
  }

  private spread(isSpread: boolean): void {
    this.node.child('anim')!.active = isSpread;
    for (const name of ['look', 'shader']) this.node.child(name)!.active = !isSpread;
  }
}
