import type { Node, Place, Point } from '../../../engine';

/** Where things are laid out: its middle, from a node, and its size. */
export interface Room {
  at: Place;
  size: Place;
  /** Things stand in so many rows in it, one before the other. Otherwise they lie anywhere. */
  rows?: number;
}

const STEP = 24;
/** To hide something is worse than any way, the more of it the worse. */
const HIDES = 2000;

/** Worse than any heap. */
const TABOO = 1e6;

/** The spot nearest to the middle of a room where a thing hides least of the others, and nothing of one. Places are the world's. */
export function freeSpot(thing: Node, others: readonly Node[], origin: Node, { at: [x, y], size, rows }: Room, spared?: Node): Point {
  const { width, height } = thing.worldBox;
  const boxes = others.map(({ worldBox }) => worldBox);
  const taboo = spared ? [spared.worldBox] : [];
  const hides = (spot: Point, ofThese: typeof boxes): number => {
    let sum = 0;
    for (const box of ofThese) {
      const across = Math.min(spot.x + width / 2, box.x + box.width) - Math.max(spot.x - width / 2, box.x);
      const up = Math.min(spot.y + height / 2, box.y + box.height) - Math.max(spot.y - height / 2, box.y);
      if (across > 0 && up > 0) sum += (across * up) / Math.min(width * height, box.width * box.height);
    }
    return sum;
  };
  // All of it should lie in the room.
  const [across, up] = [size[0] - thing.width, size[1] - thing.height].map((free) => Math.max(0, free / 2)) as [number, number];
  // In rows they stand close together.
  const [stepAcross, stepUp] = rows ? [STEP / 3, size[1] / rows] : [STEP, STEP];
  let best = origin.toWorld({ x, y });
  let least = Infinity;
  for (let dx = -across; dx <= across; dx += stepAcross) {
    for (let dy = -up; dy <= up; dy += stepUp) {
      const spot = origin.toWorld({ x: x + dx, y: y + dy });
      const cost = Math.hypot(dx, dy) + HIDES * hides(spot, boxes) + TABOO * hides(spot, taboo);
      if (cost >= least) continue;
      best = spot;
      least = cost;
    }
  }
  return best;
}
