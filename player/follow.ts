import type { courseMap } from '../game/gameform/course/course-map';
import type { Step } from '../game/gameform/course/step';
import { wait } from './clock';
import { doStep } from './do-step';
import { level } from './levels';
import { moment } from './moments';

export interface FollowOptions {
  /** Steps that the hint shows: all of them, unless told. */
  shows?: (step: Step, done: number) => boolean;
  /** Ends before this step. */
  until?: (step: Step) => boolean;
  /** Seconds after each step: something may have to come into place. */
  rest?: number;
}

const running = (): courseMap => level() as courseMap;

/**
 * Does what a level's course asks for, step by step. Stops at the end, and before a step that only the level's own code
 * knows ("done", an event): the play does that itself.
 */
export async function follow({ shows = () => true, until = () => false, rest = 0.2 }: FollowOptions = {}): Promise<void> {
  for (let done = -1; !running().isSettled;) {
    const map = running();
    const [step] = map.dueHere;
    if (!step || !(step.tool || step.taps || step.off || step.things) || until(step)) return;
    if (map.progress.done === done) throw new Error(`step ${done} (${step.tool ?? 'by hand'}) doesn't end`);
    done = map.progress.done;
    await doStep(map, step, shows(step, done) ? moment : () => {});
    await wait(rest);
  }
}
