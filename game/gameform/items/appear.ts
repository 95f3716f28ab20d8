import { backOut, to, wait, type Node } from '../../../engine';

/** Pops up where nothing was. */
export function appear(node: Node, delay = 0): void {
  if (node.active) return;
  node.active = true;
  node.scale = 0;
  node.run(wait(delay), to(0.35, { scale: 1 }, backOut));
}
