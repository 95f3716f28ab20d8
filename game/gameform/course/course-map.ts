import { clock, type Node, type Point } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemCount } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import { gleamOver } from '../items/feedback';
import type { LossEnding, WinEnding } from '../level/ending';
import { levelMap } from '../level/level-map';
import { enter, leave, type Side } from '../level/moves';
import { FingerLayer, type FingerHelp } from '../tools/finger-layer';
import type { RowData } from '../tools/row-tool';
import { USUAL_RULES, type ToolRows, type ToolRules } from '../tools/tool-row';
import { changeTools } from '../tools/tool-change';
import { ToolTray } from '../tools/tool-tray';
import { WorkTool } from '../tools/work-tool';
import { ByHand } from './by-hand';
import { LayerPlan } from './layer-plan';
import { namedIn, Parts } from './parts';
import { Progress } from './progress';
import { Prompter } from './prompter';
import { ENTRANCE, LOOK, SceneChange } from './scene-change';
import { layersIn, toolsFrom, verbsOf, type Course, type Step } from './step';

const SPARKLE = 'particle';

/**
 * A level whose course is a list: tools paint and wipe the layers of a thing, spots are touched, places are filled, one
 * step after the other. Tools ask it what is due; it prepares what each step needs, and ends with the last one.
 */
export abstract class courseMap extends levelMap {
  /** What is worked on: its children are the layers, spots and places. */
  roleNode!: Node;

  abstract readonly course: Course;
  /** What its tools are like, by name. */
  readonly toolRows: ToolRows = {};
  protected readonly ownRules: Partial<ToolRules> = {};
  /** How the things that are worked on go and come. */
  protected readonly ways: { out: Side; in: Side } = { out: 'left', in: 'right' };
  /** Entities that go when the level does, beside those of its tools. */
  protected readonly effects: readonly string[] = [];

  progress!: Progress;
  parts!: Parts;
  layers!: LayerPlan;
  /** The tool that worked last. */
  lastTool = '';
  /** Something runs by itself. */
  isWaiting = false;
  private waits = 0;
  /** Only the course of this step waits for that. */
  private busyStep: Step | null = null;
  /** By then the thing that comes in lies still. */
  restsAt = 0;
  readonly byHand = new ByHand(this);
  readonly prompter = new Prompter(this);
  private readonly sceneChange = new SceneChange(this);
  /** They stand about in the scene, also while one of them is in the hand. */
  private ownTools: readonly Node[] = [];

  protected override get win(): WinEnding {
    return {};
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode], towards: 'left', margin: 300 };
  }

  /** All that is still to be put away, but for what sits on the work itself. */
  protected override get strewn(): readonly Node[] {
    const { progress, roleNode, view } = this;
    const holders = progress.steps.flatMap((step) => (step.things && !progress.isDone(step) ? (view.find(step.things) ?? []) : []));
    return [...new Set(holders)].filter((holder) => holder.awake && !holder.isBelow(roleNode));
  }

  get rules(): ToolRules {
    return { ...USUAL_RULES, ...this.ownRules };
  }

  override get currentStep(): number {
    return this.progress.done;
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.progress = new Progress(this.course, (step) => step.timesIn?.(this) ?? step.times ?? (this.byHand.thingsOf(step).length || 1));
    this.parts = new Parts(this.progress, this.roleNode, this.view);
    this.layers = new LayerPlan(this.progress, this.parts, this.rules);
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    const ofTools = Object.values(this.toolRows).flatMap(({ effect, foam, sheds }) =>
      [effect, foam, sheds].flatMap((one) => one?.name ?? []),
    );
    for (const name of new Set(['ef_ganjing', SPARKLE, ...ofTools, ...this.effects])) Lite.entity.hideAllEntity(name);
    this.unscheduleAll();
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.itemNumCur = 0;
    this.itemNumTotal = this.progress.steps.length;
    for (const child of this.hideItemNode?.children ?? []) child.active = false;
    if (this.dropItemNode) this.dropItemNode.active = true;
    this.layers.prepare(this.roleNode);
    this.takeToolsOf(this.roleNode);
    this.lay(0);
    this.equip();
    this.byHand.listen();
    for (const step of this.progress.due) this.begin(step);
    this.prompter.listen();
  }

  /** What is due on the thing before the player: others may wait elsewhere. */
  get dueHere(): readonly Step[] {
    return this.progress.due.filter((step) => this.parts.thingOf(step) === this.roleNode);
  }

  /** What lies on the thing that is worked on, name by name. */
  named(...names: readonly string[]): readonly Node[] {
    return names.flatMap((name) => namedIn(this.roleNode, name));
  }

  /** The steps at which a tool may work now. */
  dueFor(tool: string): readonly Step[] {
    const due = this.dueHere;
    const early = due.flatMap((step) => this.progress.next(step) ?? []).filter((next) => next.early?.(this));
    return [...due, ...early].filter((step) => step.tool === tool);
  }

  /** All that a step asks for is done. */
  report(step: Step, workedAt: Point): void {
    this.layers.close(step, workedAt);
    events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: true, uuid: this.node.uuid, step });
  }

  /** Whether it is the turn of something that the level's own code does. */
  isTurnOf(name: string): boolean {
    return this.stepsCalled(name).some((step) => this.progress.due.includes(step));
  }

  /** It is done once more. False when it is not its turn: nothing comes of it then. */
  finish(name: string): boolean {
    const step = this.stepsCalled(name).find((one) => this.progress.due.includes(one));
    if (step) events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: true, uuid: this.node.uuid, step });
    return step !== undefined;
  }

  private stepsCalled(name: string): readonly Step[] {
    const steps = this.progress.steps.filter((step) => (step.done ?? step.placed) === name);
    if (steps.length === 0) console.error(`[course] "${this.node.name}" has no step "${name}"`);
    return steps;
  }

  /** Something runs by itself: until it has, nothing else counts, neither as right nor as wrong. */
  waitFor(seconds: number | void, then: () => void): void {
    if (!seconds) {
      then();
      return;
    }
    const own = ++this.waits;
    this.keepBusy(seconds);
    this.scheduleOnce(() => {
      // Something else may run by itself since then.
      if (own === this.waits) this.keepBusy(0);
      if (!this.isSettled) then();
    }, seconds);
  }

  /** The last thing runs by itself: how it ends is settled already, and time stands still. */
  endAfter(seconds: number, isWon = true): number {
    this.decide(isWon);
    this.scheduleOnce(() => this.onGameOver(isWon), seconds);
    return seconds;
  }

  /** With a step, work goes on in the courses beside that. */
  keepBusy(seconds: number, step: Step | null = null): void {
    this.busyStep = step;
    this.unschedule(this.beFree);
    this.isWaiting = seconds > 0;
    if (seconds > 0) this.scheduleOnce(this.beFree, seconds);
  }

  private readonly beFree = (): void => void (this.isWaiting = false);

  /** A step has to wait for what runs by itself. */
  holdsUp(step: Step): boolean {
    const { isWaiting, busyStep, progress } = this;
    return isWaiting && (busyStep === null || progress.besides(busyStep) === progress.besides(step));
  }

  /** Whoever has done something else sees what was due. */
  callForDue(): void {
    this.prompter.callForDue();
  }

  /** Whoever hesitates sees what is due without a tool. */
  remind(): void {
    for (const step of this.dueHere) if (!step.tool) this.prompter.callFor(step);
  }

  /** What shows that a step is due. */
  calling(step: Step): readonly Node[] {
    return this.prompter.thingsFor(step);
  }

  /** What helps whoever rubs a layer with the finger. */
  get fingerHelp(): FingerHelp {
    return {};
  }

  /** Whoever is quicker than what still runs by itself has done nothing wrong. */
  override onErrorGameOver(payload?: { isNoShow?: boolean } | void): void {
    if (this.isWaiting) return;
    this.prompter.pointOut();
    super.onErrorGameOver(payload);
  }

  /** A tool names its step; a thing that was put where it belongs is told by its name. */
  override onChangeItemNum(report: ItemCount): void {
    if (!this.isOwnCount(report)) return;
    const { due, steps } = this.progress;
    const isThings = ({ placed, done: name = placed, ...one }: Step) =>
      name ? name === report.node?.name : !one.tool && verbsOf(one).length === 0;
    const step = steps.find((one) => one === report['step']) ?? this.byHand.stepFor(report.node) ?? due.find(isThings);
    if (step) this.count(step, report.isAdd);
  }

  private count(step: Step, isAdd: boolean): void {
    const before = this.progress.due;
    const ended = this.progress.count(step, isAdd ? 1 : -1);
    if (ended.length === 0) return;
    this.itemNumCur = this.progress.done;
    this.prompter.forget();
    this.scheduleOnce(this.rejoice);
    for (const one of ended) {
      this.byHand.end(one);
      one.after?.(this);
    }
    const { due } = this.progress;
    for (const next of due) if (!before.includes(next)) this.begin(next);
    const [left] = due;
    if (!left) this.onAllDone();
    // What is left to do lies on a thing that has made way for another since.
    else if (!due.some((step) => this.parts.thingOf(step) === this.roleNode)) this.begin(left);
  }

  protected begin(step: Step): void {
    const thing = this.parts.thingOf(step);
    if (thing !== this.roleNode) this.turnTo(thing, step);
    const foam = step.tool ? this.toolRows[step.tool]?.foam : undefined;
    if (!step.early) this.layers.ready(step, this.parts.named(step, foam?.on));
    if (!step.tool && layersIn(step).length > 0) this.rubWithFinger(step);
    if ((step.lays || step.swaps) && this.progress.done > 0) this.lay(this.progress.steps.indexOf(step), step.swaps);
    step.before?.(this);
    this.byHand.begin(step);
    this.prompter.begin(step);
  }

  /** A frame later: what ends the level has more to show. */
  protected readonly rejoice = (): void => {
    if (!this.isSettled) events.send(FrameworkEvent.SHOW_CAT_EMO, true);
  };

  private turnTo(thing: Node, step: Step): void {
    this.sceneChange.to(thing, step);
    this.roleNode = thing;
    this.layers.prepare(thing);
    this.takeToolsOf(thing);
  }

  /** A scene may have tools of its own, which stand about in it: its child "tools". */
  private takeToolsOf(thing: Node): void {
    const own = thing.child('tools');
    if (!own) return;
    // What is still in the hand belongs to the scene before.
    for (const tool of this.ownTools) if (tool.parent !== this.showItemNode) tool.getComponent(WorkTool)?.onTouchEnd();
    this.showItemNode = own;
    this.ownTools = [...own.children];
    this.equip();
  }

  /** A thing is done. It gleams once more, and leaves; its first child is the thing itself. One in pieces has nothing to gleam yet. */
  dismiss(thing: Node): void {
    const isClean = this.progress.steps.some((step) => this.parts.thingOf(step) === thing && !step.off && this.progress.isDone(step));
    if (isClean) {
      gleamOver(thing.children[0]!);
      Lite.entity.hideAllEntity(SPARKLE);
      Lite.entity.showEntity(SPARKLE, thing, {});
    }
    leave(thing, this.ways.out, { after: LOOK });
  }

  bringIn(thing: Node): void {
    this.restsAt = clock.now() + ENTRANCE * 1000;
    enter(thing, this.ways.in, { after: LOOK });
  }

  /** Puts the tools on the tray that are due from a step on. */
  protected lay(step: number, swaps = false): void {
    this.layTools(toolsFrom(this.progress.steps, step), swaps);
  }

  protected layTools(names: readonly (string | null)[], swaps = false): void {
    const tray = this.showItemNode.getComponent(ToolTray);
    if (tray) tray[swaps ? 'swap' : 'lay'](names);
    else changeTools(this.ownTools, names, this.progress.done > 0);
  }

  /** Gives every tool its class, and what it is like. */
  protected equip(holder = this.showItemNode): void {
    const { rules, roleNode, node } = this;
    for (const tool of holder.children) {
      const row = this.toolRows[tool.name];
      if (!row) continue;
      const data: RowData = { row, rules, roleNode, uuid: node.uuid };
      tool.ensure(row.is ?? WorkTool).setData(data);
    }
  }

  private rubWithFinger(step: Step): void {
    for (const layer of this.parts.of(step)) {
      const done = (at: Point) => {
        this.layers.finish(step, layer, at);
        if (this.parts.of(step).every((part) => this.progress.isFinished(step, part))) this.report(step, at);
      };
      layer.ensure(FingerLayer).begin(done, this.fingerHelp);
    }
  }
}
