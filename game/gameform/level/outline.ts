import { Mask, type Box, type Node } from '../../../engine';

/** The upright rectangle on screen around a thing and all that is shown in it: most scenes have no size of their own. */
export function outlineOf(thing: Node): Box {
  const boxes = boxesIn(thing);
  const { x, y } = thing.worldPosition;
  const left = Math.min(x, ...boxes.map((box) => box.x));
  const bottom = Math.min(y, ...boxes.map((box) => box.y));
  const right = Math.max(x, ...boxes.map((box) => box.x + box.width));
  const top = Math.max(y, ...boxes.map((box) => box.y + box.height));
  return { x: left, y: bottom, width: right - left, height: top - bottom };
}

function boxesIn(node: Node): Box[] {
  const own = node.width > 0 && node.height > 0 ? [node.worldBox] : [];
  // A mask cuts off what is larger than itself.
  if (node.getComponent(Mask)?.inverted === false) return own;
  return [...own, ...node.children.filter(({ active }) => active).flatMap(boxesIn)];
}
