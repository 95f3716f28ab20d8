import { clock } from '../../../engine';
import { layersIn, type Course, type Step } from '../course/step';
import { isWorked, wipe, wipedShare } from './layer';
import type { WorkTool } from './work-tool';

/** A finger that only taps still moves so far. */
const TREMBLE = 14;
/** Percent of a layer that may be done before its turn. */
const SPOILED = 5;
/** Share of what a layer needs after which whoever takes the next tool may think it done. */
const NEARLY = 0.9;
/** … and after which nobody is blamed for it. */
const WELL_BEGUN = 0.6;

/** Whether it is a tool's turn, and what becomes of it when it isn't: a mistake, a slip, or nothing at all. */
export class Turns {
  /** Courses in which it has done a step in this drag: there it may linger. */
  private readonly served = new Set<Course>();

  /** It was taken before the next thing lay still: until it is let go, that comes to it, not the other way round. */
  private isEarly = false;

  constructor(private readonly tool: WorkTool) {}

  get hasServed(): boolean {
    return this.served.size > 0;
  }

  serve(step: Step): void {
    this.served.add(this.tool.map.progress.besides(step));
  }

  /**
   * The tool is taken. Where the one before it has only left a corner that nobody sees, the rest of its work follows by
   * itself.
   */
  begin(): void {
    this.served.clear();
    const { map, node, rules, unfinished } = this.tool;
    this.isEarly = clock.now() < map.restsAt;
    if (map.isWaiting) return;
    for (const step of map.dueHere) {
      if (!step.tool || step.tool === node.name || !map.progress.after(step).some(({ tool }) => tool === node.name)) continue;
      const layers = layersIn(step).length > 0 ? unfinished(step) : [];
      if (layers.length === 0 || !layers.every((layer) => isWorked(layer, { ...rules, ...step }, NEARLY))) continue;
      for (const layer of layers) map.layers.finish(step, layer, layer.worldPosition);
      map.report(step, node.worldPosition);
    }
  }

  /** Out of its turn it touches what it works on at another step, or goes for a walk, `way` units by now. */
  isMissed(due: readonly Step[], way: number): boolean {
    const { map, node, rules, steps } = this.tool;
    const { progress, lastTool } = map;
    const { misuse, used } = rules;
    if (this.isEarly || map.isWaiting || misuse === 'never' || misuse === 'released') return false;
    if (due.length === 0 && this.isHarmless) return false;
    if (misuse === 'moved') return due.length === 0 && lastTool !== node.name && way > TREMBLE;
    const open = [...due, ...progress.due.filter(this.isHarmlessAt)];
    const welcome = new Set([...this.served, ...open.map((step) => progress.besides(step))]);
    // Whoever goes on where the tool has just done its work spoils nothing.
    const done = lastTool === node.name ? steps.filter((step) => progress.isDone(step)) : [];
    if (due.length === 0 && this.isBackAt(done)) return false;
    // What it only passes on its way back there is of no account, unless it comes next.
    const isNext = (step: Step) => progress.due.some((one) => progress.next(one) === step);
    const counts = (step: Step) => misuse !== 'touched' || done.length === 0 || isNext(step);
    // Where it works now it may come back to later, in whichever course.
    const worked = new Set(due.flatMap((step) => map.parts.of(step)));
    const isElsewhere = (step: Step) => map.parts.of(step).some((part) => !worked.has(part));
    const foreign = steps.filter((step) => !welcome.has(progress.besides(step)) && isElsewhere(step) && counts(step));
    const rubbed = misuse === 'worked' ? foreign.filter((step) => layersIn(step).length > 0) : [];
    if (rubbed.length > 0) return way > TREMBLE && rubbed.some((step) => this.spoils(step));
    return foreign.length > 0 && this.tool.isAt(foreign, used);
  }

  /** It is where it has worked; a spoon also where it was emptied. */
  private isBackAt(done: readonly Step[]): boolean {
    const { map, rules } = this.tool;
    const emptied = done.flatMap((step) => map.parts.named(step, ...[step.into ?? []].flat()));
    return this.tool.isAt(done, rules.used) || emptied.some((place) => this.tool.meets(place, rules.used));
  }

  /** Nobody is blamed for thinking that a layer is done when some of it is left. */
  get isSlip(): boolean {
    const { map, rules, unfinished } = this.tool;
    const begun = (step: Step) =>
      layersIn(step).length > 0
        ? unfinished(step).some((layer) => isWorked(layer, { ...rules, ...step }, WELL_BEGUN))
        : (map.progress.begun.get(step) ?? 0) >= WELL_BEGUN;
    const isLeft = (step: Step) => step.tool === map.lastTool && begun(step);
    return rules.misuse === 'touched' && map.progress.due.some(isLeft);
  }

  /** Something is due at which the tool may be used for nothing. */
  get isHarmless(): boolean {
    return this.tool.map.progress.due.some(this.isHarmlessAt);
  }

  private readonly isHarmlessAt = ({ harmless }: Step): boolean => harmless?.includes(this.tool.node.name) ?? false;

  /** Works though it is not its turn, and what it does stays. */
  private spoils(step: Step): boolean {
    const { map, workPoint } = this.tool;
    if (map.progress.isDone(step)) return this.tool.isAt([step], this.tool.rules.used);
    const layers = map.parts.of(step);
    for (const layer of layers) wipe(layer, workPoint);
    return layers.some((layer) => wipedShare(layer) >= SPOILED);
  }
}
