import type { MakeableClass, Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { careMap } from '../level/care-map';
import type { LossEnding, WinEnding } from '../level/ending';
import { setPixelsLen } from '../tools/layer';
import './events';
import { FingerLayer } from './finger-layer';
import type { StepItem } from './step-item';
import { tablesOf, type LayerRow, type PutRow, type Step } from './step-table';

const CELL = 80;

/**
 * A level that goes by a table of steps: things are put in place, layers are worked by a tool or by the finger. What is
 * put and what is worked are children of `roleNode`, found by their names.
 */
export abstract class levelStepMap extends careMap {
  /** Its children are named as the table names the tools. */
  tools!: Node;
  /** What lies beside a tool, by the tool's name: palettes and stands. */
  boxNode!: Node;
  areaNode: Node | null = null;
  /** Shows how the finger rubs. */
  hand: Node | null = null;

  step = 0;
  mToolsArr: readonly string[] = [];
  putStepObj: Readonly<Record<string, PutRow>> = {};
  ticketStepObj: Readonly<Record<number, LayerRow>> = {};
  /** What is counted is the end: something is taken off. */
  override itemNumTotal = 1;

  protected abstract readonly steps: readonly Step[];
  protected abstract readonly putItem: MakeableClass<StepItem>;
  protected abstract readonly layerTool: MakeableClass<StepItem>;
  /** The tools of the steps before this one lie on the tray together; then there is one at a time. */
  protected readonly togetherUntil: number = 0;
  /** What changes when a step begins. */
  protected readonly entering: Readonly<Record<number, () => void>> = {};
  /** Drops that the finger rubs in. */
  protected readonly drops: readonly string[] = [];

  protected override get win(): WinEnding {
    return { result: 5 };
  }
  protected override get loss(): LossEnding {
    const { showItemNode, hideItemNode, tools, boxNode, dropItemNode } = this;
    return { sweeps: [showItemNode, hideItemNode, tools, boxNode, dropItemNode], towards: 'right', margin: 200, seconds: 0.6, rest: 1 };
  }

  override get currentStep(): number {
    return this.step;
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on('LEVEL_76_STEP_CHANGE', this, this.onStepChange);
    events.on('LEVEL_76_TICKET_STEP_CHANGE', this, this.onTicketStepChange);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    Object.assign(this, tablesOf(this.steps));
    this.prepareLayers();
    for (const [name, { step, targetName }] of Object.entries(this.putStepObj)) this.arm(name, this.putItem, step, [targetName]);
    for (const { tool, step, ticketArr = [] } of Object.values(this.ticketStepObj))
      if (tool) this.arm(tool, this.layerTool, step, ticketArr);
    this.lay(this.mToolsArr.slice(0, this.togetherUntil || 1));
    this.onSetTicket();
  }

  onStepChange({ putName }: { putName: string }): void {
    const row = this.putStepObj[putName];
    if (row?.step === this.step) this.countReport(row);
  }

  onTicketStepChange(): void {
    const row = this.ticketStepObj[this.step];
    if (row) this.countReport(row);
  }

  /** A step begins. */
  protected onSetTicket(): void {
    const { step, mToolsArr, togetherUntil } = this;
    this.entering[step]?.();
    const { ticketArr = [], tool, brush = CELL } = this.ticketStepObj[step] ?? {};
    for (const layer of this.parts(...ticketArr)) {
      setPixelsLen(layer, CELL, brush);
      if (!tool) this.rubWithFinger(layer, brush);
    }
    if (step > 0 && step >= togetherUntil) this.lay([mToolsArr[step] ?? '']);
  }

  /** Children of the worked thing, name by name. */
  protected parts(...names: readonly string[]): Node[] {
    return names.flatMap((name) => this.roleNode.children.filter((part) => part.name === name));
  }

  private countReport(row: PutRow | LayerRow): void {
    if (this.isSettled) return;
    row.curStep += 1;
    if (row.curStep !== row.maxStep) return;
    this.step += 1;
    events.send(FrameworkEvent.SHOW_CAT_EMO, true);
    this.onSetTicket();
  }

  private arm(name: string, kind: MakeableClass<StepItem>, step: number, targets: readonly string[]): void {
    const { roleNode, boxNode, node, tools } = this;
    const data = { boxNode, step, targetNodeArr: this.parts(...targets), uuid: node.uuid, isPutOverCanMove: true, roleNode };
    for (const tool of tools.children) if (tool.name === name) (tool.getComponent(kind) ?? tool.addComponent(kind)).setData(data);
  }

  /** Only these tools lie on the tray, and what belongs to them. */
  private lay(names: readonly string[]): void {
    for (const child of [...this.tools.children, ...this.boxNode.children]) child.active = names.includes(child.name);
  }

  private rubWithFinger(layer: Node, brush: number): void {
    const rubbed = layer.getComponent(FingerLayer) ?? layer.addComponent(FingerLayer);
    Object.assign(rubbed, { brush, hand: this.hand, drops: this.parts(...this.drops), done: () => this.onTicketStepChange() });
    rubbed.begin();
  }
}
