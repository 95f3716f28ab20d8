import type { Node, TouchEvent } from '../../../engine';
import { isLayer, wipe } from '../tools/layer';
import { isOpen, open, squeeze } from './skin';
import { TrackTool } from './track-tool';

/** A needle opens every spot that it touches, and is done with the last of them. */
export abstract class PrickTool extends TrackTool {
  protected override work(step: number): void {
    const spots = this.layersOf(step);
    const fresh = spots.filter((spot) => !isOpen(spot) && this.touches(spot, this.shareOf(spot)));
    for (const spot of fresh) open(spot);
    if (fresh.length > 0 && spots.every(isOpen)) this.report(step);
  }

  protected override judge(): void {}

  protected override isDone(spot: Node): boolean {
    return isOpen(spot);
  }

  private shareOf({ name }: Node): number {
    return this.row.guards.find(([guarded]) => guarded === name)![1];
  }
}

/** An extractor rubs layers off, and presses out what the needle has opened: one plug at a time. */
export abstract class SqueezeTool extends TrackTool {
  protected override work(step: number): void {
    const places = this.layersOf(step);
    if (places.every(isLayer)) {
      super.work(step);
      return;
    }
    const ripe = places.find((spot) => !spot.lock && isOpen(spot) && this.touches(spot));
    if (ripe) squeeze(ripe);
  }

  protected override isDone(place: Node): boolean {
    return isLayer(place) ? super.isDone(place) : place.lock === true;
  }

  protected override finish(place: Node): void {
    if (isLayer(place)) super.finish(place);
    else place.isOver = true;
  }
}

/** A swab with cream: on a pimple it leaves some out of turn as well, and that counts later. */
export abstract class CreamTool extends TrackTool {
  override onItemMove(event: TouchEvent): void {
    const isDue = (layer: Node) => this.dueSteps.some((step) => this.layersOf(step).includes(layer));
    for (const layer of this.named('ticket5')) if (!isDue(layer)) wipe(layer, this.workPoint);
    super.onItemMove(event);
  }
}
