import { screen } from '../screen';
import { Fitted } from './fitted';

/**
 * Holds a node to the edges of the visible screen, whatever window it is seen in. Without edges the node covers the
 * whole screen. With edges it keeps its distance from them, and from notches and round corners as well; between two
 * opposite ones it stretches. Its parent's middle is the middle of the screen.
 */
export class Stretch extends Fitted {
  left: number | null = null;
  right: number | null = null;
  top: number | null = null;
  bottom: number | null = null;

  /** Also after a change of its edges. */
  fit(): void {
    const { node } = this;
    const { width, height, safe } = screen;
    const gaps = [this.left, this.right, this.top, this.bottom];
    const covers = gaps.every((gap) => gap === null);
    const [left, right, top, bottom] = covers ? [0, 0, 0, 0] : gaps;
    const across = span(node.width, width, left, right, covers ? 0 : safe.left, covers ? 0 : safe.right);
    const along = span(node.height, height, bottom, top, covers ? 0 : safe.bottom, covers ? 0 : safe.top);
    if (across) node.width = across.length;
    if (along) node.height = along.length;
    if (across) node.x = across.start - node.box.x;
    if (along) node.y = along.start - node.box.y;
  }
}

type Gap = number | null | undefined;

/** Where a node starts on a line whose middle is 0, and how long it is there; null when no end holds it. */
function span(
  length: number,
  whole: number,
  low: Gap,
  high: Gap,
  safeLow: number,
  safeHigh: number,
): { start: number; length: number } | null {
  const start = low == null ? null : low + safeLow - whole / 2;
  const end = high == null ? null : whole / 2 - high - safeHigh;
  if (start !== null) return { start, length: end === null ? length : end - start };
  return end === null ? null : { start: end - length, length };
}
