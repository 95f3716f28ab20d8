import { clock, TREMBLE, type Node } from '../../../engine';
import { layersIn, type Course, type Step } from '../course/step';
import { isOn } from './contact';
import { isWorked, measure, wipe, wipedShare } from './layer';
import type { WorkTool } from './work-tool';

/** Some trays lie beside the work: whoever only lifts a tool to look at it has not brought it anywhere. */
export const LIFTED = 80;
/** Percent of a layer that may be done before its turn. */
const SPOILED = 5;
/** Share of what a layer needs after which whoever takes the next tool may think it done. */
const NEARLY = 0.9;

/** Whether it is a tool's turn, and what becomes of it when it isn't: a mistake, or nothing at all. */
export class Turns {
  /** Courses in which it has done a step in this drag: there it may linger. */
  private readonly served = new Set<Course>();

  /** It was taken before the next thing lay still: until it is let go, that comes to it, not the other way round. */
  isEarly = false;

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
    const { due, map, node, rules, steps, unfinished } = this.tool;
    this.isEarly = clock.now() < map.restsAt;
    // Whether it comes to where it must not be is read off the picture, which takes a moment: the way there is long enough.
    if (due.length === 0) for (const step of steps) map.parts.placesOf(step).forEach(measure);
    if (map.isWaiting) return;
    for (const step of map.dueHere) {
      if (!step.tool || step.tool === node.name || !map.progress.after(step).some(({ tool }) => tool === node.name)) continue;
      const layers = layersIn(step).length > 0 ? unfinished(step) : [];
      if (layers.length === 0 || !layers.every((layer) => isWorked(layer, { ...rules, ...step }, NEARLY))) continue;
      for (const layer of layers) map.layers.finish(step, layer, layer.worldPosition);
      map.report(step, node.worldPosition);
    }
  }

  /** It is in the hand, `way` units from where it lay, and that is a mistake. */
  isMissed(due: readonly Step[], way: number): boolean {
    if (!this.isJudged(due)) return false;
    switch (this.tool.rules.misuse) {
      case 'moved':
        return way > TREMBLE && this.isNew(due);
      case 'touched':
        return way > LIFTED && this.amiss(due).length > 0;
      case 'worked':
        return way > LIFTED && this.amiss(due).some((step) => this.spoils(step));
      default:
        return false;
    }
  }

  /** It was let go there, and that is a mistake. */
  isMislaid(due: readonly Step[], way: number): boolean {
    if (!this.isJudged(due)) return false;
    switch (this.tool.rules.misuse) {
      case 'released':
        return this.isNew(due);
      case 'laid':
        return way > LIFTED && this.amiss(due).length > 0;
      default:
        return false;
    }
  }

  private isJudged(due: readonly Step[]): boolean {
    return !this.isEarly && !this.tool.map.isWaiting && !(due.length === 0 && this.isHarmless);
  }

  /** It has nothing to do, and has not just worked either. */
  private isNew(due: readonly Step[]): boolean {
    return due.length === 0 && this.tool.map.lastTool !== this.tool.node.name;
  }

  /** The steps that it is at before their turn, or after it. */
  private amiss(due: readonly Step[]): readonly Step[] {
    // Where it works now it may come back to later, in whichever course.
    const worked = due.flatMap((step) => this.tool.map.parts.placesOf(step));
    return this.forbidden(due).filter((step) => this.isOn(step, worked));
  }

  /** The steps whose places it must leave alone now. */
  private forbidden(due: readonly Step[]): readonly Step[] {
    const { map, node, rules, steps } = this.tool;
    const { progress, lastTool } = map;
    // Whoever goes on where the tool has just done its work spoils nothing.
    const done = due.length > 0 || lastTool === node.name ? steps.filter((step) => progress.isDone(step)) : [];
    if (due.length === 0 && this.isBackAt(done)) return [];
    const open = [...due, ...progress.due.filter(this.isHarmlessAt)];
    const welcome = new Set([...this.served, ...open.map((step) => progress.besides(step))]);
    // What it only passes on its way back there is of no account, unless it comes next.
    const isNext = (step: Step) => progress.due.some((one) => progress.next(one) === step);
    const counts = (step: Step) => rules.misuse === 'worked' || done.length === 0 || isNext(step);
    return steps.filter((step) => !welcome.has(progress.besides(step)) && counts(step));
  }

  /** What it has pulled out goes along with it. */
  private isOn(step: Step, spared: readonly Node[] = []): boolean {
    const { due, finger, map, node, tip, workPoint } = this.tool;
    // Whoever has a tool by its end, and the finger on the thing, has brought it there. One that works may hang over anything.
    const points = due.length > 0 ? [workPoint] : [workPoint, finger];
    const isThere = (place: Node): boolean => (place.parent?.awake ?? false) && !place.isBelow(node) && !spared.includes(place);
    return map.parts.placesOf(step).some((place) => isThere(place) && isOn(place, tip, points));
  }

  /** It is where it has worked, or near; a spoon also where it was emptied. */
  private isBackAt(done: readonly Step[]): boolean {
    const { tool } = this;
    const { used } = tool.rules;
    const emptied = done.flatMap((step) => tool.map.parts.named(step, step.into));
    return tool.isAt(done, used) || done.some((step) => this.isOn(step)) || emptied.some((place) => tool.meets(place, used));
  }

  /** Something is due at which the tool may be used for nothing. */
  get isHarmless(): boolean {
    return this.tool.map.progress.due.some(this.isHarmlessAt);
  }

  private readonly isHarmlessAt = ({ harmless }: Step): boolean => harmless?.includes(this.tool.node.name) ?? false;

  /** Works though it is not its turn, and what it does stays. */
  private spoils(step: Step): boolean {
    const { map, workPoint } = this.tool;
    const layers = layersIn(step).length > 0 ? map.parts.of(step) : [];
    if (layers.length === 0 || map.progress.isDone(step)) return true;
    for (const layer of layers) wipe(layer, workPoint);
    return layers.some((layer) => wipedShare(layer) >= SPOILED);
  }
}
