import { actions, easeIn, repeat, sineOut, to, wait, type Node } from '../../../engine';

/** The cleaver hacks at the air: it wants to be tapped. */
export function hack(cleaver: Node): void {
  if (actions.isRunning(cleaver)) return;
  const blow = [to(0.2, { angle: -28 }, sineOut), to(0.1, { angle: 2 }, easeIn(2)), wait(0.15)];
  cleaver.run(repeat(3, ...blow), to(0.15, { angle: -10 }));
}
