import { boxAround, make, picture, toAndFro, type Box, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { poseOf } from '../items/pose';
import { glimmer, pointOut } from './guide';
import { isLayer, piecesLeft } from './layer';

/** The rings' own size: places are ringed loosely, large ones tightly, and closely where so many would run into each other. */
const LOOSE = 1.25;
const TIGHT = 1.05;
const CLOSE = 0.94;
const MANY = 8;
const LEAST = 84;
/** What is larger is lit up instead. */
const MOST = 200;
/** What is left may be a strip too faint for anybody to see it shimmer: its ring may be longer. */
const STRIP = 360;
/** More rings than that say nothing. */
const PIECES = 6;
/** Things that lie nearer than this share of a ring are a heap, and a heap up to this size has one ring. */
const HEAP = { share: 0.54, most: 320 };

interface Ring {
  node: Node;
  /** What the tool has to get to: the place, or a piece of it. */
  goal: Node;
  place: Node;
}

/** Shows where the held tool works: golden rings around small places, until it gets there, and a light over large ones. */
export class Aims {
  private rings: Ring[] = [];

  show(places: readonly Node[]): void {
    this.clear();
    const [room, most] = [places.length > MANY ? CLOSE : LOOSE, mostOf(places)];
    const small: Node[] = [];
    // Of a layer, only what is left to do counts.
    const left = places.map((place) => ({ place, pieces: piecesLeft(place).slice(0, PIECES) }));
    const hasRings = left.some((one) => fitRings(one));
    for (const one of left) {
      const { place, pieces } = one;
      if (fitRings(one, hasRings)) for (const piece of pieces) this.ringPiece(place, piece);
      else if (seenSides(place, place)[1] <= (isLayer(place) ? MOST : most)) small.push(place);
      else if (isLayer(place)) glimmer(place);
      else pointOut(place);
    }
    for (const heap of heapsOf(small)) {
      const around = heap.length > 1 ? boxAround(heap.map(boxOf)) : null;
      if (around && seenSides(heap[0]!.parent!, around)[1] <= HEAP.most) this.ringHeap(heap[0]!, around);
      else for (const place of heap) this.ring(place, room);
    }
  }

  get isEmpty(): boolean {
    return this.rings.length === 0;
  }

  drop(isReached: (goal: Node, place: Node) => boolean): void {
    this.rings = this.rings.filter(({ node, goal, place }) => {
      const isDone = isReached(goal, place);
      if (isDone) node.destroy();
      return !isDone;
    });
  }

  clear(): void {
    this.drop(() => true);
  }

  private ring(place: Node, room: number): void {
    const { parent, position, width, height, angle } = place;
    const scale = Math.abs(place.scale);
    const size = scale * (seenSides(place, place)[1] > MOST ? Math.min(room, TIGHT) : room);
    const node = ringAround(parent!, position, width * size, height * size);
    node.angle = angle;
    this.rings.push({ node, goal: place, place });
  }

  private ringHeap(first: Node, { x, y, width, height }: Box): void {
    const node = ringAround(first.parent!, { x: x + width / 2, y: y + height / 2 }, width * LOOSE, height * LOOSE);
    this.rings.push({ node, goal: node, place: first });
  }

  private ringPiece(place: Node, { x, y, width, height }: Box): void {
    const parent = place.parent!;
    const middle = parent.toLocal(place.toWorld({ x: x + width / 2, y: y + height / 2 }));
    const node = ringAround(parent, middle, width * place.scale * LOOSE, height * place.scale * LOOSE);
    this.rings.push({ node, goal: node, place });
  }
}

/** What lies together, each thing with those that nearly cover it. */
function heapsOf(places: readonly Node[]): readonly (readonly Node[])[] {
  let heaps: Node[][] = [];
  for (const place of places) {
    const isNear = (other: Node): boolean => {
      const ring = Math.max(LEAST / enlarged(place.parent!), place.width * Math.abs(place.scale) * LOOSE);
      return other.parent === place.parent && Math.hypot(other.x - place.x, other.y - place.y) < ring * HEAP.share;
    };
    const near = heaps.filter((heap) => heap.some(isNear));
    heaps = [...heaps.filter((heap) => !near.includes(heap)), [...near.flat(), place]];
  }
  return heaps;
}

/** How it lies in its parent. */
function boxOf({ x, y, width, height, scale }: Node): Box {
  const [wide, high] = [width * Math.abs(scale), height * Math.abs(scale)];
  return { x: x - wide / 2, y: y - high / 2, width: wide, height: high };
}

/** The shorter side of a place, or of a piece of it, and the longer one. */
function seenSides(place: Node, { width, height }: Pick<Box, 'width' | 'height'>): readonly [number, number] {
  const scale = Math.abs(place.scale) * enlarged(place.parent!);
  return [Math.min(width, height) * scale, Math.max(width, height) * scale];
}

/** Beside another layer whose pieces are ringed, larger ones are too: nobody would see these shimmer. */
function fitRings({ place, pieces }: { place: Node; pieces: readonly Box[] }, isBesideRings = false): boolean {
  const fits = (piece: Box): boolean => {
    const [short, long] = seenSides(place, piece);
    return long <= MOST || (place.coverage!.isBegun && (isBesideRings || short <= LEAST) && long <= STRIP);
  };
  return pieces.length > 0 && pieces.every(fits);
}

/** Spots of one kind are all ringed, or none: a single ring would say that its spot comes first. */
function mostOf(places: readonly Node[]): number {
  const hasSmall = places.some((place) => !isLayer(place) && seenSides(place, place)[1] <= MOST);
  return hasSmall ? STRIP : MOST;
}

/** A face may be seen from near, and with it all that lies on it. */
const enlarged = (parent: Node): number => poseOf(parent).scale / Lite.myGame.view_scale;

function ringAround(parent: Node, { x, y }: Point, width: number, height: number): Node {
  const least = LEAST / enlarged(parent);
  const ring = make(picture('aim', { at: [x, y], size: [Math.max(least, width), Math.max(least, height)] }));
  parent.addChild(ring);
  ring.run(toAndFro(0.4, { scale: 1.08 }, { scale: 1 }));
  return ring;
}
