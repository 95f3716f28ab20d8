import type { Node, Point, TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import type { courseMap } from '../course/course-map';
import { layersIn, type Step } from '../course/step';
import { refuse, rubToAndFro } from '../items/feedback';
import { bringIntoReach } from '../items/reach';
import { Aims } from './aims';
import { Bath } from './bath';
import { isNear, meetsInTool } from './contact';
import { Hands } from './hands';
import { isOnThing, isWorked, wipe } from './layer';
import { melt } from './melt';
import { RowTool, type RowData } from './row-tool';
import { Rubbing } from './rubbing';
import { Spots } from './spots';
import type { ToolRow, ToolRules } from './tool-row';
import { LIFTED, Turns } from './turns';

/** Seconds after which a tool that is held, but not at its work, is shown the way again. */
const REMINDER = 1.4;
/** A finger that rests trembles so far. */
const STILL = 12;
/** Seconds between two looks at whether a tool is due: longer than its way home. */
const LIGHT_EVERY = 0.3;
/** Seconds between two looks at a tool that is held still. */
const TICK = 0.05;
/** A layer that looks done, in percent of what shows. */
const CLEAN = { shown: 90, left: 10 };

/**
 * The tool of a level that goes by a course. At its steps it paints or wipes layers, or touches spots; when it is let go,
 * it sees whether they are done. At any other step it may be the wrong one, as the level's rules say.
 */
export class WorkTool<Level extends courseMap = courseMap, Row extends ToolRow = ToolRow> extends RowTool<Level, Row> {
  private light: Node | null = null;
  private liftedAt: Point = { x: 0, y: 0 };
  finger: Point = { x: 0, y: 0 };
  /** Where the finger was when the tool last looked whether somebody needs to be shown the way. */
  private restedAt: Point | null = null;
  private readonly aims = new Aims();
  private readonly spots = new Spots(this);
  private readonly rubbing = new Rubbing(this);
  private readonly turns = new Turns(this);
  private readonly hands = new Hands(this);
  protected readonly bath: Bath = new Bath(this);
  /** Where it last worked: at home it is turned another way. */
  workedAt: Point = { x: 0, y: 0 };

  override setData(data: RowData): void {
    super.setData(data);
    this.light = this.node.child('due');
    this.schedule(this.beckon, LIGHT_EVERY);
    this.schedule(this.remind, REMINDER);
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.hands.areBusy) return;
    if (this.isEmpty) {
      refuse(this.node);
      return;
    }
    const wasHeld = this.isHeld;
    super.onTouchStart(event);
    if (wasHeld || !this.isHeld) return;
    this.liftedAt = event.location;
    this.finger = event.location;
    this.rubbing.begin();
    this.turns.begin();
    this.beckon();
    this.showWay();
    // Whoever takes the next tool, though something has to be done by hand first, sees what that is.
    if (this.due.length === 0) this.map.remind();
    this.schedule(this.linger, TICK);
  }

  override onTouchMove(event: TouchEvent): void {
    if (this.hands.areBusy) return;
    if (this.isHeld) this.finger = event.location;
    super.onTouchMove(event);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.hands.areBusy) super.onTouchEnd(event);
  }

  /** From where it lay to where it is. */
  private get way(): number {
    return Math.hypot(this.finger.x - this.liftedAt.x, this.finger.y - this.liftedAt.y);
  }

  /** What is done is done, though the finger was still on it; what it holds goes back to where it was taken. */
  override takeBack(): void {
    if (this.hands.areBusy) return;
    for (const step of this.due) if (layersIn(step).length > 0 || this.unfinished(step).length === 0) this.judge(step);
    this.hands.empty();
    super.takeBack();
  }

  override onCountDownOver(): void {
    this.hands.stop();
    super.onCountDownOver();
  }

  override onItemMove(_event: TouchEvent): void {
    const { due } = this;
    this.bath.pass(due);
    if (this.erred) return;
    if (this.turns.isMissed(due, this.way)) {
      this.err();
      return;
    }
    // Whoever only lifts the next tool may still go back to the one before.
    if (due.length > 0 && this.way > LIFTED) this.map.lastTool = this.node.name;
    // What scoops is heard each time it fills, and not on its way.
    const rubbing = due.filter(({ scoops }) => !scoops);
    this.accompany(this.isAt(rubbing, this.rules.near));
    for (const step of due) this.work(step);
    this.dropAims();
  }

  private dropAims(): void {
    if (this.aims.isEmpty) return;
    const { goals, hasEnough } = this;
    this.aims.drop((goal, place) => hasEnough || !goals.includes(place) || this.getsTo(goal) || this.isThrough(place));
  }

  /** Nothing is left to do at a layer, though others of the same step want more. */
  private readonly isThrough = (layer: Node): boolean =>
    layer.coverage !== undefined &&
    this.due.some((step) => layersIn(step).length > 0 && this.unfinished(step).includes(layer) && this.isDone(step, layer));

  /** Whether a ring has said enough. Where one goes after the other, or takes several strokes, it stays as long as the thing does. */
  protected getsTo(goal: Node): boolean {
    return !this.due.some(({ pace, strokes }) => pace ?? strokes) && this.meets(goal, [0.5, 0.5]);
  }

  override onHoming(): void {
    if (this.levelMap && this.row.staysPut && this.due.length > 0) {
      bringIntoReach(this.node, this.map.view);
      this.onInitPos();
    }
    // Before what it lends lies on the tray again. Held while the level went, there is nothing left to judge.
    if (this.levelMap && !this.erred && this.turns.isMislaid(this.due, this.way)) this.err();
    this.bath.leave();
    super.onHoming();
    // It lies in its light once it is there, and doesn't carry that home.
    this.schedule(this.beckon, LIGHT_EVERY);
    if (this.erred || !this.levelMap) return;
    const { due } = this;
    for (const step of due) this.judge(step);
    if (due.length === 0 && this.map.lastTool === this.node.name) this.map.callForDue();
    else if (due.length === 0 && (this.rules.misuse === 'never' || this.turns.isHarmless)) this.tellKindly();
    if (due.length > 0) this.map.prompter.leftUndone = this.due.find((step) => due.includes(step)) ?? null;
  }

  /** Where a wrong tool costs nothing, it still says so, and what was due calls. */
  private tellKindly(): void {
    const { hasServed, isHarmless } = this.turns;
    if (hasServed || this.map.isWaiting || !(isHarmless || this.isAt(this.steps, this.rules.near))) return;
    this.refuseAtHome();
    this.map.prompter.pointOut();
  }

  protected override rest(): void {
    super.rest();
    this.aims.clear();
    this.unschedule(this.linger);
  }

  /** Its steps that may be worked at now. */
  get due(): readonly Step[] {
    return this.map.dueFor(this.node.name);
  }

  /** What it must not touch out of its turn: what it ever does to the thing that is worked on, or what any tool does to that. */
  get steps(): readonly Step[] {
    const { map, node, rules } = this;
    const all = map.progress.steps.filter((step) => step.tool && map.parts.thingOf(step) === map.roleNode);
    const own = all.filter(({ tool }) => tool === node.name);
    const isDue = this.due.length > 0;
    if (rules.lingers && (isDue || map.lastTool === node.name) && own.length > 0) return [];
    return rules.spares === 'all' && !isDue ? all : own;
  }

  /** Where it has to go: with a colour on it to what that paints, and not to the next pot. */
  protected get goals(): readonly Node[] {
    const { bath, due } = this;
    const ready = due.filter((step) => !bath.neededFor(step));
    return (ready.length > 0 ? ready : due).flatMap(
      (step) => bath.neededFor(step) ?? this.hands.for(step)?.goals(step) ?? this.unfinished(step),
    );
  }

  /** Lights up where it works, as long as it is held. */
  showWay(): void {
    if (this.isHeld && !this.hasEnough) this.aims.show(this.goals.filter((goal) => !this.isThrough(goal)));
  }

  /** It only has to be let go, or does the rest by itself. */
  private get hasEnough(): boolean {
    const { due, hands } = this;
    return hands.areBusy || (due.length > 0 && due.every((step) => this.rubbing.hasEnough(step)));
  }

  /** What is due lies in the light, when that shines. */
  protected get isNext(): boolean {
    return this.map.dueHere.some((step) => step.tool === this.node.name && !this.map.holdsUp(step));
  }

  /** Taken before the thing lay still: that comes to it, not the other way round. */
  protected get isEarly(): boolean {
    return this.turns.isEarly;
  }

  protected work(step: Step): void {
    if (this.bath.neededFor(step)) return;
    const hand = this.hands.for(step);
    if (hand) {
      if (!this.row.waits || !this.map.holdsUp(step)) hand.work(step);
      return;
    }
    const { parts } = this.map;
    // On its way to the player a thing is small, and one dab would do all of it.
    if (this.map.holdsUp(step) && !step.touches) return;
    const { melts } = this.row;
    this.workedAt = this.workPoint;
    for (const layer of parts.along(step)) wipe(layer, this.workedAt);
    if (melts) melt(parts.named(step, melts), (drop) => this.meets(drop, this.rules.used));
    if (step.touches) this.spots.touch(step);
    else this.rubbing.rub(step);
  }

  /** Whether its work shows on a layer. */
  reaches(_layer: Node): boolean {
    return true;
  }

  /** Whether the step is done, now that the tool is let go. */
  protected judge(step: Step): void {
    this.hands.for(step)?.judge(step);
    if (step.touches && !this.bath.neededFor(step)) this.spots.drop(step, this.finger);
    if (this.map.progress.isDone(step)) return;
    const parts = this.map.parts.of(step);
    if (parts.length === 0) return;
    if (layersIn(step).length > 0)
      for (const layer of this.unfinished(step)) if (this.isDone(step, layer)) this.map.layers.finish(step, layer, this.workedAt);
    if (this.unfinished(step).length > 0 || this.map.holdsUp(step)) return;
    // Some lie so near that they have hardly been lifted.
    this.map.lastTool = this.node.name;
    this.report(step);
  }

  /** One of several things that the step asks for is done; all else waits for so many seconds first. */
  finish(step: Step, part: Node, seconds?: number | void): void {
    this.map.progress.finish(step, part);
    const isLast = this.unfinished(step).length === 0 && !step.atRelease;
    this.map.waitFor(seconds, () => isLast && this.report(step));
  }

  /** Stars tell that there is enough of it: most work only counts when the tool is let go. */
  twinkle(at: Point): void {
    const { roleNode } = this.map;
    const stars = Lite.entity.showEntity('particle', roleNode, roleNode.toLocal(at));
    // On a thing that is seen from near they would fill the screen.
    if (stars) stars.node.scale = 1 / roleNode.scale;
  }

  /** Whether there is enough of the work at a layer. */
  isDone(step: Step, layer: Node): boolean {
    const goal = { ...this.rules, ...step };
    // Some of a layer's cells lie beside the thing: nobody has to find them.
    const looksDone = (): boolean => step.cells !== undefined && isWorked(layer, goal, 0.7) && isWorked(layer, CLEAN);
    return isWorked(layer, goal) || looksDone();
  }

  report(step: Step): void {
    this.turns.serve(step);
    this.map.report(step, this.workedAt);
    if (this.row.feedsWater) events.send(FrameworkEvent.HIDE_LEVEL11_WATER);
  }

  protected override isOnWork(worldPoint: Point): boolean {
    return this.due.some((step) => this.map.parts.of(step).some((layer) => isOnThing(layer, worldPoint)));
  }

  isAt(steps: readonly Step[], shares: ToolRules['near']): boolean {
    const { parts } = this.map;
    // Nobody works, or errs, on a thing that has long gone or has not come yet.
    const isThere = ({ parent }: Node): boolean => parent?.awake ?? false;
    return steps.some((step) => parts.placesOf(step).some((place) => isThere(place) && this.meets(place, shares, step.share)));
  }

  meets(place: Node, [tipShare, placeShare]: ToolRules['near'], share = placeShare): boolean {
    return this.rules.turned ? meetsInTool(this.node, this.tip, place, tipShare, share) : isNear(this.tip, place, tipShare, share);
  }

  readonly unfinished = (step: Step): readonly Node[] =>
    this.map.parts.of(step).filter((part) => !this.map.progress.isFinished(step, part));

  /** Time goes by, and the tool is held, though it may not move: some spots take a while, and what was not due may be now. */
  private readonly linger = (dt: number): void => {
    if (!this.isHeld || this.isFrozen || this.hands.areBusy) return;
    if (this.due.some(({ dips }) => dips)) this.bath.soak();
    for (const step of this.due) {
      if (step.stay) this.spots.stay(step, step.stay, Math.max(TICK, dt));
      if (step.stay || step.strokes || step.pace || step.fills || step.at || step.suits || step.scoops) this.work(step);
    }
    this.dropAims();
  };

  /** One place each time it is let go. */
  get fillsOneByOne(): boolean {
    return false;
  }

  /** All that it does in the level. */
  get ownSteps(): readonly Step[] {
    return this.map.progress.steps.filter(({ tool }) => tool === this.node.name);
  }

  /** All that was in it has been poured out. */
  private get isEmpty(): boolean {
    const { ownSteps } = this;
    return !this.row.lasts && ownSteps.length > 0 && ownSteps.every((step) => step.fills && this.map.progress.isDone(step));
  }

  private readonly remind = (): void => {
    const { due, finger, restedAt } = this;
    const isStill = restedAt !== null && Math.hypot(finger.x - restedAt.x, finger.y - restedAt.y) < STILL;
    this.restedAt = finger;
    const isBusy = this.rubbing.hasGotOn() || !due.some((step) => layersIn(step).length > 0);
    if (!this.isHeld || !this.aims.isEmpty) return;
    if (isStill && this.wantsWork) this.showMotion();
    else if (!isBusy || !this.isAt(due, this.rules.used)) this.showWay();
  };

  /** What to do where it is held still. */
  protected showMotion(): void {
    rubToAndFro(this.node);
  }

  /** It lies on what it has to work on. Brushes that move by themselves have said so already. */
  private get wantsWork(): boolean {
    return !this.row.moves && this.due.some((step) => layersIn(step).length > 0 && this.isAt([step], this.rules.used));
  }

  /** Lies in the light when somebody wonders which tool is next. */
  private readonly beckon = (): void => {
    if (this.light) this.light.active = !this.isHeld && !this.isFrozen && this.map.prompter.isWanted && this.isNext;
  };
}
