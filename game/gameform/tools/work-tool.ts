import { later, type Node, type Point, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { gleamOver } from '../items/feedback';
import { Lather } from './foam';
import { pointOut } from './guide';
import { complete, fillUp, isOnThing, isPaintedOn, shownShare, wipe, wipedShare } from './layer';
import type { ToolData } from './level-tool-item';
import { isNear } from './contact';
import { RowTool } from './row-tool';
import type { ToolRules } from './tool-row';

/**
 * The tool of a level of steps: it paints or wipes the layers of the step that is due, and when it is let go, it sees
 * whether they are done. Used on its layers at a step that is not its own, it has been the wrong tool.
 */
export abstract class WorkTool<Data extends ToolData = ToolData> extends RowTool<Data> {
  /** The layers, by name and by step: looked for once. */
  private readonly found = new Map<string | number, readonly Node[]>();
  private light: Node | null = null;
  private readonly lather = new Lather();
  /** Where it last worked: at home it is turned another way. */
  protected workedAt: Point = { x: 0, y: 0 };

  override setData(data: Data): void {
    super.setData(data);
    this.found.clear();
    this.light = this.node.child('due');
    this.schedule(this.beckon, 0.3);
  }

  /** The level has laid another thing before the tools. */
  initCatJoo(thing: Node): void {
    this.catJoo = thing;
    this.found.clear();
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.lather.begin();
    this.beckon();
    if (this.isHeld && this.isDue) this.showWay();
  }

  override onItemMove(_event: TouchEvent): void {
    const { isDue } = this;
    if (!isDue && this.isMisused()) {
      this.err();
      return;
    }
    this.accompany(this.isAt(this.rules.near));
    if (isDue) this.work(this.currentStep);
  }

  override onHoming(): void {
    super.onHoming();
    if (!this.erred) this.judge(this.currentStep);
  }

  // ---- what a level may do in its own way ----

  protected get currentStep(): number {
    return this.levelMap!.currentStep;
  }

  /** Has work to do at this step. */
  protected get isDue(): boolean {
    return this.currentStep in this.row.works;
  }

  protected layersOf(step: number): readonly Node[] {
    return this.once(step, () => [this.row.works[step] ?? []].flat().flatMap((name) => this.named(name)));
  }

  /** Lights up where it works next. */
  protected showWay(): void {
    for (const layer of this.layersOf(this.currentStep)) pointOut(layer);
  }

  /** At a step that is not its own: whether its last move was one too many. */
  protected isMisused(): boolean {
    return this.isAt(this.rules.used);
  }

  /** What the tool must not touch at a wrong step, seen or unseen. */
  protected guarded(): readonly Node[] {
    return this.once('guarded', () => Object.keys(this.row.works).flatMap((step) => this.layersOf(Number(step))));
  }

  protected work(step: number): void {
    const { foam, along, feedsWater } = this.row;
    const layers = this.layersOf(step);
    if (foam && layers.some((layer) => this.rubs(layer, step)) && this.isTimely()) {
      const isOn = (point: Point) => layers.some((layer) => isOnThing(layer, point));
      for (const layer of this.named(foam.on)) this.lather.rub(layer, this.tip.worldPosition, foam, step, isOn);
    }
    if (feedsWater && layers[0]) events.send(FrameworkEvent.SHOW_LEVEL11_WATER, { progerss: wipedShare(layers[0]) });
    const point = this.workPoint;
    this.workedAt = point;
    for (const name of along?.[step] ?? []) for (const layer of this.named(name)) wipe(layer, point);
    for (const layer of layers) if (this.reaches(layer)) wipe(layer, point);
  }

  /** Whether its work shows on a layer: what is done stays as it is. */
  protected reaches(layer: Node): boolean {
    return !layer.isOver;
  }

  /** Where foam rises. */
  protected rubs(layer: Node, _step: number): boolean {
    return isNear(this.tip, layer, 0.5, 0.5);
  }

  /** Whether the step is done, now that the tool is let go. */
  protected judge(step: number): void {
    const layers = this.layersOf(step);
    if (layers.length === 0) return;
    for (const layer of layers) if (!layer.isOver && this.isDone(layer)) this.finish(layer);
    if (layers.every((layer) => layer.isOver)) this.report(step);
  }

  protected isDone(layer: Node): boolean {
    const { painted, wiped, cells } = { ...this.rules.goal, ...this.row.goal };
    if (cells !== undefined) return wipedShare(layer) >= cells;
    if (!layer.active) return false;
    const share = shownShare(layer);
    return isPaintedOn(layer) ? share >= painted : share <= wiped;
  }

  /** What was painted on shows whole, what was wiped off is gone. */
  protected finish(layer: Node): void {
    const showWhole = () => {
      fillUp(layer, this.rules.cell);
      const [picture] = layer.child('ticket_mask')!.children;
      if (picture) gleamOver(picture);
    };
    complete(layer, this.workedAt, isPaintedOn(layer) ? showWhole : () => (layer.active = false));
    layer.isOver = true;
  }

  /** A layer that is painted in one step and wiped in a later one begins anew there. */
  protected report(step: number): void {
    for (const layer of this.layersOf(step)) layer.isOver = false;
    events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: true, uuid: this.data!.uuid!, step });
    this.cheer();
  }

  // ---- inside ----

  private isAt([tipShare, layerShare]: ToolRules['near']): boolean {
    return this.guarded().some((layer) => isNear(this.tip, layer, tipShare, layerShare));
  }

  protected named(name: string): readonly Node[] {
    return this.once(name, () => this.catJoo.children.filter((child) => child.name === name));
  }

  protected once(key: string | number, find: () => readonly Node[]): readonly Node[] {
    const nodes = this.found.get(key) ?? find();
    this.found.set(key, nodes);
    return nodes;
  }

  /** A frame later, when the level has taken the step in. */
  protected cheer(): void {
    later(0, () => {
      if (this.isValid && this.levelMap && !this.levelMap.isSettled) events.send(FrameworkEvent.SHOW_CAT_EMO, true);
    });
  }

  /** Lies in the light while it waits for its turn to be taken. */
  private readonly beckon = (): void => {
    if (this.light) this.light.active = !this.isHeld && !this.isFrozen && this.isDue;
  };
}
