import type { Node } from '../engine';
import type { courseMap } from '../game/gameform/course/course-map';
import { layersIn, partsIn, verbsOf, type Step } from '../game/gameform/course/step';
import { RowTool } from '../game/gameform/tools/row-tool';
import { wait } from './clock';
import { doStep } from './do-step';
import { level } from './levels';
import { telling } from './moments';
import { TELLS, type Telling } from './telling';

export interface FollowOptions {
  /** Steps that the hint may show: all of them, unless told. What says least is left out by itself where a page is full. */
  shows?: (step: Step, done: number) => boolean;
  /** Ends before this step. */
  until?: (step: Step) => boolean;
  /** Seconds after each step: something may have to come into place. */
  rest?: number;
}

const running = (): courseMap => level() as courseMap;

/**
 * Does what a level's course asks for, step by step. Stops at the end, and before a step that only the level's own code
 * knows ("done", "placed"): the play does that itself.
 */
export async function follow({ shows = () => true, until = () => false, rest = 0.2 }: FollowOptions = {}): Promise<void> {
  /** Steps that the picture of another one shows as well. */
  const told = new Set<Step>();
  for (let done = -1; !running().isSettled;) {
    const map = running();
    const [step] = map.dueHere;
    if (!step || !(step.tool || step.taps || step.off || step.things) || until(step)) return;
    if (map.progress.done === done) throw new Error(`step ${done} (${step.tool ?? 'by hand'}) doesn't end`);
    done = map.progress.done;
    const isShown = shows(step, done) && !told.has(step);
    const equals = isShown ? equalsOf(map, step) : [];
    for (const equal of equals) told.add(equal);
    const besides = equals.flatMap((equal) => toolOf(map, equal) ?? []);
    await telling({ tells: isShown ? tells(map, step) : TELLS.nothing, besides }, () => doStep(map, step));
    await wait(rest);
  }
}

const toolOf = (map: courseMap, { tool }: Step): Node | undefined => map.showItemNode.children.find(({ name }) => name === tool);

/** Other tools whose turn it is as well: one picture says so better than several with numbers. */
const equalsOf = (map: courseMap, step: Step): readonly Step[] =>
  step.tool
    ? map.dueHere.filter((other) => other !== step && other.tool && other.tool !== step.tool && map.progress.next(other) === null)
    : [];

function tells(map: courseMap, step: Step): Telling {
  const { steps } = map.progress;
  // A tool does the same to other layers, but another lid is another riddle.
  const kindOf = (one: Step) => String([one.tool ?? partsIn(one), verbsOf(one), one.things]);
  const isKnown = steps.slice(0, steps.indexOf(step)).some((other) => kindOf(other) === kindOf(step));
  const isAlone = map.showItemNode.children.filter((node) => node.awake && node.getComponent(RowTool)).length === 1;
  if (!step.tool) return isKnown ? TELLS.some : TELLS.much;
  if (!isAlone && !isKnown) return TELLS.much;
  if (isAlone && isKnown) return TELLS.nothing;
  // Another wash is no riddle; another thing that is struck may be one, and a pot that comes first.
  return layersIn(step).length > 0 && !step.dips ? TELLS.little : TELLS.some;
}
