import { clock, type Node, type Point, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import type { courseMap } from '../course/course-map';
import { layersIn, type Course, type Step } from '../course/step';
import { callOut, refuse } from '../items/feedback';
import { Aims } from './aims';
import { isNear, meetsInTool } from './contact';
import { Lather } from './foam';
import { handFor } from './hands';
import type { Hand } from './hands/hand';
import { isOnThing, isPaintedOn, shownShare, wipe, wipedShare } from './layer';
import { melt } from './melt';
import { RowTool, type RowData } from './row-tool';
import type { ToolRow, ToolRules } from './tool-row';

/** Seconds after which a tool that is held, but not at its work, is shown the way again. */
const REMINDER = 1.4;
/** A finger that only taps still moves so far. */
const TREMBLE = 14;
/** Percent of a layer that may be done before its turn. */
const SPOILED = 5;
/** Share of what a layer needs after which whoever takes the next tool may think it done. */
const NEARLY = 0.6;
/** … and after which nobody is blamed for it. */
const WELL_BEGUN = 0.3;
/** Seconds between two looks at a tool that is held still. */
const TICK = 0.05;

/**
 * The tool of a level that goes by a course. At its steps it paints or wipes layers, or touches spots; when it is let go,
 * it sees whether they are done. At any other step it may be the wrong one, as the level's rules say.
 */
export class WorkTool<Row extends ToolRow = ToolRow> extends RowTool<Row> {
  private light: Node | null = null;
  private liftedAt: Point = { x: 0, y: 0 };
  private finger: Point = { x: 0, y: 0 };
  private lastTouched = 0;
  /** Courses in which it has done a step in this drag: there it may linger. */
  private readonly served = new Set<Course>();
  private readonly lather = new Lather();
  private readonly aims = new Aims();
  /** Its ways to work that are more than rubbing and touching. */
  private readonly hands = new Map<string, Hand>();
  /** What it has been dipped into. */
  private pot: Node | null = null;
  /** For how long it has been at each spot. */
  private readonly stayed = new Map<Node, number>();
  /** Strokes that each spot has had. */
  private readonly struck = new Map<Node, number>();
  /** Where it last worked: at home it is turned another way. */
  protected workedAt: Point = { x: 0, y: 0 };

  override setData(data: RowData): void {
    super.setData(data);
    this.light = this.node.child('due');
    this.schedule(this.beckon, 0.3);
    this.schedule(this.remind, REMINDER);
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isBusy) return;
    if (this.isEmpty) {
      refuse(this.node);
      return;
    }
    const wasHeld = this.isHeld;
    super.onTouchStart(event);
    if (wasHeld || !this.isHeld) return;
    this.liftedAt = event.location;
    this.finger = event.location;
    this.served.clear();
    this.lather.begin();
    this.takeOver();
    this.beckon();
    this.showWay();
    this.schedule(this.linger, TICK);
  }

  override onTouchMove(event: TouchEvent): void {
    if (!this.isBusy) super.onTouchMove(event);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isBusy) super.onTouchEnd(event);
  }

  override onCountDownOver(): void {
    for (const hand of this.hands.values()) hand.stop?.();
    super.onCountDownOver();
  }

  override onItemMove({ location }: TouchEvent): void {
    const { due } = this;
    this.finger = location;
    this.dip(due);
    if (this.isMisused(due, Math.hypot(location.x - this.liftedAt.x, location.y - this.liftedAt.y))) {
      if (this.isSlip) {
        this.turnBack();
        this.map.callForDue();
      } else this.err();
      return;
    }
    if (due.length > 0) this.map.lastTool = this.node.name;
    this.accompany(this.isAt(due, this.rules.near));
    for (const step of due) this.work(step);
    if (this.aims.isEmpty) return;
    const { goals } = this;
    this.aims.drop((place) => !goals.includes(place) || this.meets(place, [0.5, 0.5]));
  }

  override onHoming(): void {
    super.onHoming();
    if (this.erred) return;
    const { due } = this;
    if (this.rules.misuse === 'released' && due.length === 0 && !this.map.progress.due.some(this.isHarmlessAt)) this.err();
    for (const step of due) this.judge(step);
    if (due.length === 0 && this.map.lastTool === this.node.name) this.map.callForDue();
    else if (due.length === 0 && (this.rules.misuse === 'never' || this.map.progress.due.some(this.isHarmlessAt))) this.tellKindly();
    this.map.leftUndone = this.due.find((step) => due.includes(step)) ?? null;
  }

  /** Where a wrong tool costs nothing, it still says so, and what was due calls. */
  private tellKindly(): void {
    if (this.served.size > 0 || this.map.isWaiting || !this.isAt(this.steps, this.rules.near)) return;
    this.refuseAtHome();
    this.map.callForDue();
  }

  protected override rest(): void {
    super.rest();
    this.aims.clear();
    this.unschedule(this.linger);
  }

  // ---- what a tool may do in its own way ----

  get map(): courseMap {
    return this.levelMap as courseMap;
  }

  /** Its steps that may be worked at now. */
  get due(): readonly Step[] {
    return this.map.dueFor(this.node.name);
  }

  /** What it must not touch out of its turn: all that it ever does to the thing that is worked on. */
  protected get steps(): readonly Step[] {
    return this.allSteps.filter((step) => step.tool === this.node.name);
  }

  /** What any tool does to that thing. */
  protected get allSteps(): readonly Step[] {
    const { progress, parts, roleNode } = this.map;
    return progress.steps.filter((step) => step.tool && parts.thingOf(step) === roleNode);
  }

  /** Where it has to go. */
  protected get goals(): readonly Node[] {
    return this.due.flatMap((step) => this.potFor(step) ?? this.handOf(step)?.goals(step) ?? this.unfinished(step));
  }

  /** Lights up where it works. */
  showWay(): void {
    this.aims.show(this.goals);
  }

  protected work(step: Step): void {
    if (this.potFor(step)) return;
    const hand = this.handOf(step);
    if (hand) {
      hand.work(step);
      return;
    }
    const { parts } = this.map;
    const { melts } = this.row;
    this.workedAt = this.workPoint;
    for (const layer of parts.along(step)) wipe(layer, this.workedAt);
    if (melts) melt(parts.named(step, melts), (drop) => this.meets(drop, this.rules.used));
    if (step.touches) this.touch(step);
    else this.rub(step);
  }

  /** Whether its work shows on a layer. */
  protected reaches(_layer: Node): boolean {
    return true;
  }

  /** Whether the step is done, now that the tool is let go. */
  protected judge(step: Step): void {
    this.handOf(step)?.judge(step);
    if (step.touches) this.dropOn(step);
    if (this.map.progress.isDone(step)) return;
    const parts = this.map.parts.of(step);
    if (parts.length === 0) return;
    if (layersIn(step).length > 0)
      for (const layer of this.unfinished(step)) if (this.isDone(step, layer)) this.map.layers.finish(step, layer, this.workedAt);
    if (this.unfinished(step).length === 0 && !this.map.isWaiting) this.report(step);
  }

  /** One of several things that the step asks for is done; all else waits for so many seconds first. */
  finish(step: Step, part: Node, seconds?: number | void): void {
    this.map.progress.finish(step, part);
    const isLast = this.unfinished(step).length === 0 && !step.atRelease;
    this.map.waitFor(seconds, () => isLast && this.report(step));
  }

  protected isDone({ cells, shown = this.rules.shown, left = this.rules.left }: Step, layer: Node): boolean {
    if (cells !== undefined) return wipedShare(layer) >= cells;
    if (!layer.active) return false;
    const share = shownShare(layer);
    return isPaintedOn(layer) ? share >= shown : share <= left;
  }

  report(step: Step): void {
    this.served.add(this.map.progress.besides(step));
    this.map.report(step, this.workedAt);
    if (this.row.feedsWater) events.send(FrameworkEvent.HIDE_LEVEL11_WATER);
  }

  protected override tellError(): void {
    events.send(this.map.errorEvent, {} as never);
  }

  // ---- inside ----

  /** The tool before it has left a corner that nobody sees: the rest of its work follows by itself. */
  private takeOver(): void {
    const { map } = this;
    if (map.isWaiting) return;
    for (const step of map.dueHere) {
      if (!step.tool || step.tool === this.node.name || !map.progress.after(step).some(({ tool }) => tool === this.node.name)) continue;
      // Such a tool judges in its own way.
      if (map.toolRows[step.tool]?.is) continue;
      const layers = layersIn(step).length > 0 ? this.unfinished(step) : [];
      if (layers.length === 0 || !layers.every((layer) => this.looksDone(step, layer))) continue;
      for (const layer of layers) map.layers.finish(step, layer, layer.worldPosition);
      map.report(step, this.node.worldPosition);
    }
  }

  private looksDone({ cells, shown = this.rules.shown, left = this.rules.left }: Step, layer: Node, share = NEARLY): boolean {
    if (cells !== undefined) return wipedShare(layer) >= cells * share;
    if (!layer.active) return false;
    return isPaintedOn(layer) ? shownShare(layer) >= shown * share : 100 - shownShare(layer) >= (100 - left) * share;
  }

  protected override isOnWork(worldPoint: Point): boolean {
    return this.due.some((step) => this.map.parts.of(step).some((layer) => isOnThing(layer, worldPoint)));
  }

  /** Out of its turn it touches what it works on at another step, or goes for a walk. */
  private isMisused(due: readonly Step[], way: number): boolean {
    const { progress, lastTool } = this.map;
    const { misuse, used } = this.rules;
    if (this.map.isWaiting) return false;
    if (misuse === 'never' || misuse === 'released') return false;
    if (misuse === 'moved') return due.length === 0 && lastTool !== this.node.name && way > TREMBLE;
    const open = [...due, ...progress.due.filter(this.isHarmlessAt)];
    const welcome = new Set([...this.served, ...open.map((step) => progress.besides(step))]);
    // Whoever goes on where the tool has just done its work spoils nothing.
    const done = lastTool === this.node.name ? this.steps.filter((step) => progress.isDone(step)) : [];
    if (misuse === 'touched' && due.length === 0 && this.isAt(done, used)) return false;
    const foreign = this.steps.filter((step) => !welcome.has(progress.besides(step)));
    const rubbed = misuse === 'worked' ? foreign.filter((step) => layersIn(step).length > 0) : [];
    if (rubbed.length > 0) return way > TREMBLE && rubbed.some((step) => this.spoils(step));
    return foreign.length > 0 && this.isAt(foreign, used);
  }

  /** Nobody is blamed for thinking that a layer is done when some of it is left. */
  private get isSlip(): boolean {
    const { lastTool, progress } = this.map;
    const begun = (step: Step) => this.unfinished(step).some((layer) => this.looksDone(step, layer, WELL_BEGUN));
    return (
      this.rules.misuse === 'touched' && progress.due.some((step) => step.tool === lastTool && layersIn(step).length > 0 && begun(step))
    );
  }

  /** Works though it is not its turn, and what it does stays. */
  private spoils(step: Step): boolean {
    const { parts, progress } = this.map;
    if (progress.isDone(step)) return true;
    for (const layer of parts.of(step)) wipe(layer, this.workPoint);
    return parts.of(step).some((layer) => wipedShare(layer) >= SPOILED);
  }

  private isAt(steps: readonly Step[], shares: ToolRules['near']): boolean {
    const { parts } = this.map;
    const placesOf = (step: Step) => (step.guards ? parts.named(step, step.guards) : parts.of(step));
    // Nobody works, or errs, on a thing that has long gone or has not come yet.
    const isThere = ({ parent }: Node): boolean => parent?.awake ?? false;
    return steps.some((step) => placesOf(step).some((place) => isThere(place) && this.meets(place, shares, step.share)));
  }

  meets(place: Node, [tipShare, placeShare]: ToolRules['near'], share = placeShare): boolean {
    return this.rules.turned ? meetsInTool(this.node, this.tip, place, tipShare, share) : isNear(this.tip, place, tipShare, share);
  }

  unfinished(step: Step): readonly Node[] {
    return this.map.parts.of(step).filter((part) => !this.map.progress.isFinished(step, part));
  }

  /** Paints and wipes, and what goes with it. */
  private rub(step: Step): void {
    const { parts, progress } = this.map;
    const { foam, feedsWater } = this.row;
    const layers = parts.of(step);
    if (foam && this.isTimely()) {
      const { within = (point: Point) => layers.some((layer) => layer.holds(point) && isOnThing(layer, point)) } = foam;
      for (const layer of parts.named(step, ...[foam.on].flat()))
        this.lather.rub(layer, this.workedAt, foam, step.foam, (point) => within(point, layer));
    }
    if (feedsWater && layers[0]) events.send(FrameworkEvent.SHOW_LEVEL11_WATER, { progerss: wipedShare(layers[0]) });
    const worked = layers.filter((layer) => !progress.isFinished(step, layer) && this.reaches(layer));
    const isNew = worked.map((layer) => wipe(layer, this.workedAt)).includes(true);
    if (isNew) this.shed();
  }

  private shed(): void {
    if (!this.row.sheds) return;
    const { name, type, at: [dx, dy] = [0, 0] } = this.row.sheds;
    const { roleNode } = this.map;
    const { x, y } = roleNode.toLocal(this.workedAt);
    Lite.entity.showEntity(name, roleNode, { type, x: x + dx, y: y + dy });
  }

  private touch(step: Step): void {
    const { isRipe = () => true, share, pace = 0, stay = 0, strokes = 1, does = (spot: Node) => void (spot.active = false) } = step;
    const now = clock.now();
    if (now - this.lastTouched < pace * 1000) return;
    const met = this.unfinished(step).filter((spot) => isRipe(spot) && this.meets(spot, this.rules.used, share));
    const hit = met.filter((spot) => (this.stayed.get(spot) ?? 0) >= stay);
    for (const spot of pace ? hit.slice(0, 1) : hit) {
      this.lastTouched = now;
      this.workedAt = spot.worldPosition;
      const struck = (this.struck.get(spot) ?? 0) + 1;
      this.struck.set(spot, struck);
      if (struck < strokes) {
        refuse(spot);
        continue;
      }
      this.stayed.delete(spot);
      this.finish(step, spot, does(spot, this.node, this.map));
    }
  }

  /** The tip is held beside the finger. Whoever lets the tool go with the finger on a spot meant that one. */
  private dropOn(step: Step): void {
    const { isRipe = () => true, does = (spot: Node) => void (spot.active = false) } = step;
    if (step.stay || step.strokes || this.potFor(step) || this.map.isWaiting) return;
    const spot = this.unfinished(step).find((one) => one.parent?.awake && one.active && isRipe(one) && one.holds(this.finger));
    if (!spot) return;
    const { map } = this;
    this.workedAt = spot.worldPosition;
    map.progress.finish(step, spot);
    const isOver = (): boolean => this.unfinished(step).length === 0 && !map.progress.isDone(step);
    map.waitFor(does(spot, this.node, map), () => isOver() && this.report(step));
  }

  /** Time goes by, and the tool is held, though it may not move: some spots take a while, and what was not due may be now. */
  private readonly linger = (): void => {
    if (!this.isHeld || this.isFrozen || this.isBusy) return;
    for (const step of this.due) {
      if (step.stay) this.stay(step, step.stay);
      if (step.stay || step.strokes || step.pace || step.fills || step.at) this.work(step);
    }
  };

  /** It is at some spots for a moment longer: what that does to them adds up, however often it is put down. */
  private stay(step: Step, needed: number): void {
    for (const spot of this.unfinished(step)) {
      if (!this.meets(spot, this.rules.used, step.share)) continue;
      const stayed = (this.stayed.get(spot) ?? 0) + TICK;
      this.stayed.set(spot, stayed);
      step.during?.(spot, Math.min(1, stayed / needed));
    }
  }

  // ---- dipping ----

  /** The pot that it has to be dipped into before it can do anything for a step. */
  private potFor(step: Step): Node | null {
    const [pot] = step.dips ? this.map.parts.named(step, step.dips) : [];
    return pot && pot !== this.pot ? pot : null;
  }

  private dip(due: readonly Step[]): void {
    const pots = due.flatMap((step) => this.potFor(step) ?? []);
    const dipped = pots.find((pot) => this.meets(pot, this.rules.used));
    if (!dipped) {
      const isDry = due.some((step) => this.potFor(step) && this.isAt([step], this.rules.used));
      if (isDry && this.isTimely()) callOut(pots[0]!);
      return;
    }
    this.pot = dipped;
    if (this.isTimely()) Lite.audio?.playAudio(this.row.grips ?? '刮黑头');
    const load = this.node.child('load');
    if (load) load.active = true;
    for (const one of load?.children ?? []) one.active = one.name === dipped.name;
    this.showWay();
  }

  // ---- its hands ----

  private get isBusy(): boolean {
    for (const hand of this.hands.values()) if (hand.isBusy) return true;
    return false;
  }

  /** All that was in it has been poured out. */
  private get isEmpty(): boolean {
    const own = this.map.progress.steps.filter(({ tool }) => tool === this.node.name);
    return own.length > 0 && own.every((step) => step.fills && this.map.progress.isDone(step));
  }

  private handOf(step: Step): Hand | null {
    const kind = handFor(step);
    if (!kind) return null;
    const known = this.hands.get(kind.name) ?? new kind(this as never);
    this.hands.set(kind.name, known);
    return known;
  }

  /** A step may forgive tools that have nothing to do there. */
  private readonly isHarmlessAt = ({ harmless }: Step): boolean => harmless?.includes(this.node.name) ?? false;

  private readonly remind = (): void => {
    if (this.isHeld && this.aims.isEmpty && !this.isAt(this.due, this.rules.used)) this.showWay();
  };

  /** Lies in the light when somebody wonders which tool is next. */
  private readonly beckon = (): void => {
    const isNext = (): boolean => this.map.showsNext && this.map.dueHere.some(({ tool }) => tool === this.node.name);
    if (this.light) this.light.active = !this.isHeld && !this.isFrozen && isNext();
  };
}

/** The family's name in later levels. */
export { WorkTool as levelWashToolItem };
