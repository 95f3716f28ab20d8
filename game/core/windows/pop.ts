import { later, part, sequence, to, type Node, type PartSpec } from '../../../engine';
import { Entrance } from '../widgets/entrance';

const LEAVE = 0.12;

/** How windows appear: a little too large, then right. */
export const popsIn = (seconds = 0.2): PartSpec =>
  part(Entrance, { from: { scale: 0.5, opacity: 255 }, does: sequence(to(seconds, { scale: 1.1 }), to(0.1, { scale: 1 })) });

/** What lies behind them darkens meanwhile. */
export const dims = (opacity: number): PartSpec => part(Entrance, { from: { opacity: 0 }, does: to(0.2, { opacity }) });

/** How windows go: they shrink away, and `gone` runs when nothing is left to see. */
export function popOut(window: Node, gone: () => void): void {
  const view = window.awake && window.find('view');
  if (!view) {
    gone();
    return;
  }
  view.stopActions();
  const leaving = [window.child('dim')?.run(to(LEAVE, { opacity: 0 })), view.run(to(LEAVE, { scale: 0.7, opacity: 0 }))];
  // Not as an action: those stand still when the screen below it leaves meanwhile, and it would lie over the next one.
  later(LEAVE, () => {
    // Nor may they go on when the window is shown again: it would fade away.
    for (const action of leaving) if (action) action.stopped = true;
    gone();
  });
}
