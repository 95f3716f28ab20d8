import { later, type MakeableClass, type Node, type Point, type TouchEvent } from '../../../engine';
import { events } from '../../script/event/events';
import { FrameworkEvent } from '../../script/event/framework-event';
import { Lite } from '../../script/lite';
import { fillUp, isPaintedOn, shownShare, wipe } from './layer';
import { levelToolItem, type ToolData } from './level-tool-item';
import { isNear } from './reach';
import { USUAL_RULES, type ToolRow, type ToolRules } from './tool-row';

/**
 * The tool of a level of steps: it paints or wipes the layers of the step that is due, and when it is let go, it sees
 * whether they are done. Used on its layers at a step that is not its own, it has been the wrong tool.
 */
export abstract class WorkTool<Data extends ToolData = ToolData> extends levelToolItem<Data> {
  protected abstract readonly row: ToolRow;
  protected readonly rules: ToolRules = USUAL_RULES;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isHeld) return;
    const { held = 0, clip, effect } = this.row;
    this.node.angle = held;
    if (effect?.shows !== 'near') this.showEffect(true);
    if (clip?.plays === 'held') this.startLoop(clip.name);
  }

  override onItemMove(_event: TouchEvent): void {
    const { near, used } = this.rules;
    const isDue = this.currentStep in this.row.works;
    let isClose = false;
    for (const layer of this.allLayers()) {
      isClose ||= isNear(this.tip, layer, ...near);
      if (isDue || !isNear(this.tip, layer, ...used)) continue;
      this.err();
      return;
    }
    this.accompany(isClose);
    if (isDue) this.work(this.workPoint);
  }

  override onHoming(): void {
    super.onHoming();
    const step = this.currentStep;
    const layers = this.layersOf(step);
    if (this.erred || layers.length === 0) return;
    for (const layer of layers) if (!layer.isOver && this.isDone(layer)) this.finish(layer);
    if (layers.every((layer) => layer.isOver)) this.report(step);
  }

  // ---- what a level may do in its own way ----

  protected get currentStep(): number {
    return this.levelMap!.currentStep;
  }

  protected work(point: Point): void {
    for (const layer of this.layersOf(this.currentStep)) if (!layer.isOver) wipe(layer, point);
    for (const name of this.row.along?.[this.currentStep] ?? []) for (const layer of this.named(name)) wipe(layer, point);
  }

  protected isDone(layer: Node): boolean {
    const goal = { ...this.rules.goal, ...this.row.goal };
    if (!layer.active) return false;
    const share = shownShare(layer);
    return isPaintedOn(layer) ? share >= goal.painted : share <= goal.wiped;
  }

  /** What was painted on shows whole, what was wiped off is gone. */
  protected finish(layer: Node): void {
    if (isPaintedOn(layer)) fillUp(layer, this.rules.cell);
    else layer.active = false;
    layer.isOver = true;
  }

  /** A layer that is painted in one step and wiped in a later one begins anew there. */
  protected report(step: number): void {
    for (const layer of this.layersOf(step)) layer.isOver = false;
    const uuid = this.data!.uuid!;
    events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: true, uuid, step });
    this.cheer();
  }

  // ---- inside ----

  protected get tip(): Node {
    return this.row.tip ? this.node.child(this.row.tip)! : this.mTriggerNode;
  }

  protected get workPoint(): Point {
    const { x, y } = this.tip.worldPosition;
    const [dx, dy] = this.row.reach ?? [0, 0];
    return { x: x + dx, y: y + dy };
  }

  protected named(name: string): Node[] {
    return this.catJoo.children.filter((child) => child.name === name);
  }

  protected layersOf(step: number): Node[] {
    return [this.row.works[step] ?? []].flat().flatMap((name) => this.named(name));
  }

  protected cheer(): void {
    later(0, () => {
      if (this.isValid && this.levelMap && !this.levelMap.isSettled) events.send(FrameworkEvent.SHOW_CAT_EMO, true);
    });
  }

  protected showEffect(isShown: boolean): void {
    const { effect } = this.row;
    if (!effect) return;
    if (!this.anim?.isValid) this.anim = this.makeEffect();
    if (this.anim) this.anim.node.active = isShown;
  }

  private allLayers(): Node[] {
    return Object.keys(this.row.works).flatMap((step) => this.layersOf(Number(step)));
  }

  /** The sound and the effect of a tool that is at work. */
  private accompany(isClose: boolean): void {
    const { clip, effect } = this.row;
    if (effect?.shows === 'near') this.showEffect(isClose);
    if (!clip) return;
    if (isClose && clip.plays !== 'held') this.startLoop(clip.name);
    else if (!isClose && !clip.staysOn) this.stopLoop();
  }

  private makeEffect() {
    const { name, at: [x, y] = [0, 0], angle = 0, scale = 1, behind = false } = this.row.effect!;
    const entity = Lite.entity.showEntity(name, this.node, { x: this.tip.x + x, y: this.tip.y + y });
    if (!entity) return null;
    entity.node.angle = angle;
    entity.node.scale = scale;
    if (behind) entity.node.zIndex = -1;
    return entity;
  }
}

/** A level's tools as one class: what each does goes by its node's name. */
export function toolsByName(rows: Readonly<Record<string, ToolRow>>, rules: Partial<ToolRules> = {}): MakeableClass<WorkTool> {
  return class extends WorkTool {
    protected override readonly rules = { ...USUAL_RULES, ...rules };
    protected get row(): ToolRow {
      return rows[this.node.name]!;
    }
  };
}
