import { actions } from './actions/runner';
import { frameWork } from './time/frame-work';
import { timers } from './time/timers';

type Step = (dt: number) => void;

const steps: Step[] = [];

/** For devices that follow game time, such as sound. */
export function everyFrame(step: Step): void {
  steps.push(step);
}

/** One step of the game, without drawing: components, then actions, then timers, then what follows them. */
export function advance(dt: number): void {
  timers.beginFrame();
  frameWork.update(dt);
  actions.update(dt);
  timers.update(dt);
  frameWork.lateUpdate(dt);
  for (const step of steps) step(dt);
}
