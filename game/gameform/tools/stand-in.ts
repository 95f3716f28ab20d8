import { later, type Node } from '../../../engine';
import { settle } from '../items/feedback';
import { reveal } from '../level/moves';

/**
 * What was small in the hand works large: a lamp over the thing, a pump beside it. Nobody sees the tool meanwhile, though it
 * stays where it is: hidden, it couldn't go home.
 */
export function standIn(large: Node, tool: Node, seconds: number): void {
  reveal(large, 0.2);
  settle(large, tool.worldPosition);
  tool.opacity = 0;
  later(seconds, () => tool.isValid && (tool.opacity = 255));
}

/** The tool becomes a part of its work, which takes so long: nobody sees it go home, and it is gone from there. */
export function useUp(tool: Node, seconds: number): number {
  tool.opacity = 0;
  later(seconds + 0.1, () => tool.isValid && (tool.active = false));
  return seconds;
}
