import { boxAround, Mask, type Box, type Node } from '../../../engine';

/** The upright rectangle on screen around a thing and all that is shown in it: most scenes have no size of their own. */
export const outlineOf = (thing: Node): Box => boxAround([thing.worldPosition, ...boxesIn(thing)]);

function boxesIn(node: Node): Box[] {
  const own = node.width > 0 && node.height > 0 ? [node.worldBox] : [];
  // A mask cuts off what is larger than itself.
  if (node.getComponent(Mask)?.inverted === false) return own;
  return [...own, ...node.children.filter(({ active }) => active).flatMap(boxesIn)];
}
