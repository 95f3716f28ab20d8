import { to, type Node } from '../../../engine';

/** How windows appear: a little too large, then right. */
export function popIn(view: Node, seconds = 0.2): void {
  view.stopActions();
  view.scale = 0.5;
  view.run(to(seconds, { scale: 1.1 }), to(0.1, { scale: 1 }));
}
