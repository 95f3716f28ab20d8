import { backOut, call, screen, to, wait, type Node } from '../../../engine';
import type { levelMap } from '../level/level-map';

const SECONDS = { limb: 0.5, tray: 0.5 };

/**
 * How a level begins in which somebody holds out a raised hand or foot: it comes down before the player, and the tray follows.
 * What it is dressed in has to be as long as the screen is high.
 */
export function lowerLimb({ view, showItemNode }: levelMap, limb: Node, done: () => void): void {
  const { y } = limb;
  Object.assign(view, { opacity: 255, y: 0 });
  limb.y = y + screen.height / view.scale;
  limb.run(to(SECONDS.limb, { y }), call(done));
  // The tray stands in the right half: so far away nothing of it is seen, however wide the screen is.
  const { x } = showItemNode;
  showItemNode.x = x + screen.width / 2 / view.scale;
  showItemNode.run(wait(SECONDS.limb), to(SECONDS.tray, { x }, backOut));
}
