import type { Node, Point, TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { settle } from '../items/feedback';
import { complete, isPaintedOn } from '../tools/layer';
import { WorkTool } from '../tools/work-tool';
import type { levelStageMap } from './stage-map';

/** A finger that only taps still moves so far. */
const TREMBLE = 14;

/**
 * A tool of a level of stages. Its row says at which steps it works; moved at any other, wherever that is, it has been
 * the wrong one. Only the tool that worked last may still be moved: its hand is quicker than the eye.
 */
export abstract class levelStageToolItem extends WorkTool {
  private liftedAt: Point = { x: 0, y: 0 };

  /** Its number stands at the end of its name. */
  get id(): number {
    return Number(this.node.name.split('_').at(-1));
  }

  /** Lies at another height of the tray from now on, wherever it was let go just now. */
  moveHome(place: Node): void {
    const { node } = this;
    const y = place.y + (node.anchorY - 0.5) * node.height;
    if (y === this.initPos.y) return;
    const from = node.worldPosition;
    node.position = { x: this.initPos.x, y };
    this.onInitPos();
    settle(node, from);
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.liftedAt = event.location;
  }

  override onItemMove(event: TouchEvent): void {
    const { isDue, id, stageMap, liftedAt } = this;
    if (isDue && id !== stageMap.toolId) events.send('ON_SETUPTOOL', { id });
    if (id === stageMap.toolId) super.onItemMove(event);
    else if (Math.hypot(event.location.x - liftedAt.x, event.location.y - liftedAt.y) > TREMBLE) this.err();
  }

  /** Heard and seen on its whole way; what foams, only where it works. */
  protected override accompany(isNear: boolean): void {
    super.accompany(isNear || !this.row.foam);
  }

  protected get stageMap(): levelStageMap {
    return this.levelMap as levelStageMap;
  }

  protected override get isDue(): boolean {
    return this.layersOf(this.currentStep).length > 0;
  }

  /** What is done needs no tool any more, though the step may go on with something else. */
  protected override layersOf(step: number): readonly Node[] {
    return super.layersOf(step).filter((layer) => layer.active && !layer.isOver);
  }

  protected override guarded(): readonly Node[] {
    return this.layersOf(this.currentStep);
  }

  /** The thing that is worked on changes while the tools stay. */
  protected override named(name: string): readonly Node[] {
    return this.stageMap.washItem.children.filter((child) => child.name === name);
  }

  protected override rubs(layer: Node): boolean {
    return layer.holds(this.tip.worldPosition);
  }

  protected override tellError(): void {
    events.send('GAME_END', {});
  }

  /** What it wiped along goes with it, however much is left of that. */
  protected override finish(layer: Node): void {
    super.finish(layer);
    const others = (this.row.along?.[this.currentStep] ?? []).flatMap((name) => this.named(name));
    for (const other of others) complete(other, this.workedAt, () => (other.active = false));
  }

  protected override report(step: number): void {
    // What was painted on is wiped off by a later tool.
    for (const layer of super.layersOf(step)) if (isPaintedOn(layer)) layer.isOver = false;
    events.send(this.stageMap.stepEvent, { isAdd: true, uuid: this.data!.uuid!, step });
  }
}
