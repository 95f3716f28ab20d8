import { change, scenes, type Mask, type Node, type Point } from '../../../engine';
import { washAway, washOff } from './foam';

const SECONDS = 0.35;
/** Discs this far apart, and so large that they leave no gaps. */
const STEP = 64;
const DISC = 104;

const unfinished = new WeakMap<Node, () => void>();

/**
 * Once enough of a layer is done, the rest follows by itself in a widening ring around where the tool was. Then `done`
 * comes: at once when somebody can't wait.
 */
export function flood(layer: Node, mask: Mask, from: Point, done: () => void): void {
  const places = discsOver(layer, layer.toLocal(from));
  const end = () => {
    if (!unfinished.delete(layer) || !layer.isValid) return;
    washAway(layer, mask);
    done();
  };
  unfinished.set(layer, end);
  let next = 0;
  const widen = (part: number) => {
    if (!unfinished.has(layer) || !layer.isValid) return;
    const { count } = mask.strokes;
    for (; next < places.length * part; next++) mask.strokes.disc(places[next]!.x, places[next]!.y, DISC);
    washOff(layer, mask, count);
    if (part === 1) end();
  };
  scenes.root.run(change(SECONDS, 0, 1, widen));
}

/** Whoever works on a layer, measures it or cleans it finds it finished. */
export function hurry(layer: Node): void {
  unfinished.get(layer)?.();
}

/** Places all over a layer, the nearest first. */
function discsOver(layer: Node, from: Point): Point[] {
  const { x: left, y: bottom, width, height } = layer.box;
  const places: Point[] = [];
  for (let x = left; x < left + width + STEP / 2; x += STEP)
    for (let y = bottom; y < bottom + height + STEP / 2; y += STEP) places.push({ x, y });
  const distance = ({ x, y }: Point) => Math.hypot(x - from.x, y - from.y);
  return places.sort((one, other) => distance(one) - distance(other));
}
