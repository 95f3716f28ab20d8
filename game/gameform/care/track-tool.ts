import type { Node, TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { complete, isLayer, wipedShare } from '../tools/layer';
import { meetsInTool } from '../tools/contact';
import type { ToolRow } from '../tools/tool-row';
import { WorkTool } from '../tools/work-tool';
import { Aims } from './aims';
import { trackOf, type trackMap } from './track-map';

/** What a tool does in a level of several tracks. */
export interface TrackRow extends ToolRow {
  /** By track: what it must not touch out of turn, and how much of that's size counts to either side. A half is all of it. */
  guards: readonly (readonly [name: string, share: number])[];
  /** What it works on that is no layer, by step. At a step that is not among its works it may go on there, but is not due. */
  spots?: Readonly<Record<number, string>>;
  /** By layer: when it is done, in percent of its cells. */
  cells?: Readonly<Record<string, number>>;
  /** By layer: what follows then. Without it, a wiped layer is gone and a painted one shows whole. */
  then?: Readonly<Record<string, (layer: Node, workedAt: { x: number; y: number }) => void>>;
}

/** It is heard at work from this far around its place: see `meets`. */
const HEARD = 2;

/** A tool that may be due on one track and wrong on another at the same time. */
export abstract class TrackTool extends WorkTool {
  protected abstract override readonly row: TrackRow;
  /** Tracks on which it has done its step in this drag: there it may linger. */
  private readonly served = new Set<number>();
  private readonly aims = new Aims();

  override onTouchStart(event: TouchEvent): void {
    if (!this.isHeld) this.served.clear();
    super.onTouchStart(event);
  }

  override onItemMove(_event: TouchEvent): void {
    const { openSteps, dueSteps } = this;
    if (openSteps.some((step) => !this.mayWork(step) && this.meets(step))) {
      this.err();
      return;
    }
    this.accompany(dueSteps.some((step) => this.meets(step, HEARD)));
    for (const step of openSteps) if (this.mayWork(step)) this.work(step);
    this.aims.drop((place) => this.isDone(place) || (isLayer(place) && this.touches(place)));
  }

  protected override rest(): void {
    super.rest();
    this.aims.clear();
  }

  protected get openSteps(): readonly number[] {
    return (this.levelMap as trackMap).openSteps;
  }

  protected get dueSteps(): readonly number[] {
    return this.openSteps.filter((step) => step in this.row.works);
  }

  /** One of its own, if any of those that are open is. */
  protected override get currentStep(): number {
    return this.dueSteps[0] ?? this.openSteps[0]!;
  }

  protected override layersOf(step: number): readonly Node[] {
    const spots = this.row.spots?.[step];
    return spots ? this.named(spots) : super.layersOf(step);
  }

  protected override showWay(): void {
    this.aims.show(this.dueSteps.flatMap((step) => this.layersOf(step)).filter((place) => !this.isDone(place)));
  }

  protected override judge(): void {
    for (const step of this.dueSteps) super.judge(step);
  }

  protected override isDone(layer: Node): boolean {
    return wipedShare(layer) >= (this.row.cells?.[layer.name] ?? NaN);
  }

  /** What was wiped along goes with it. */
  protected override finish(layer: Node): void {
    const { along = {}, then = {} } = this.row;
    const follows = then[layer.name];
    if (follows) follows(layer, this.workedAt);
    else super.finish(layer);
    layer.isOver = true;
    const step = this.dueSteps.find((one) => this.layersOf(one).includes(layer))!;
    for (const other of (along[step] ?? []).flatMap((name) => this.named(name)))
      complete(other, this.workedAt, () => (other.active = false));
  }

  protected override report(step: number): void {
    const track = trackOf(step);
    this.served.add(track);
    events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, {
      isAdd: true,
      uuid: this.data!.uuid!,
      step: (this.levelMap as trackMap).tracks[track],
    });
    this.cheer();
  }

  /** Whether its tip is at the guarded place of a step's track; a reach of 2 makes both boxes four times as large. */
  protected meets(step: number, reach = 0.5): boolean {
    const guard = this.row.guards[trackOf(step)];
    return guard !== undefined && this.named(guard[0]).some((place) => this.touches(place, guard[1] * reach * 2, reach));
  }

  protected touches(place: Node, share = 0.5, tipShare = 0.5): boolean {
    return meetsInTool(this.node, this.tip, place, tipShare, share);
  }

  private mayWork(step: number): boolean {
    const { works, spots = {} } = this.row;
    return step in works || step in spots || this.served.has(trackOf(step));
  }
}
