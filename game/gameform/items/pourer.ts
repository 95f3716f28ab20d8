import { call, change, Component, HIGHEST_Z, Node, random, Shapes, sineInOut, to, type Ink, type Point } from '../../../engine';
import { hush, playOn } from '../../core/audio/loop';
import { rotate } from './geometry';

const SECONDS = { rise: 0.45, flow: 0.7, sinkBack: 0.35, fall: 0.12 };
/** How far the spout is held above what it fills. */
const DROP = 74;
/** How far the stream leaps out of the spout. */
const LEAP = 18;
/** How much wider and thinner it gets from one frame to the next. */
const RIPPLE = 0.14;
const PIECES = 8;

const tea: readonly Ink[] = [
  { line: 0xcf7a34, width: 12, opacity: 0.85 },
  { line: 0xf2ae5c, width: 7 },
  { line: 0xffe9c0, width: 2.5, opacity: 0.9 },
];

/** A can, a pot, a bottle: it rises over what it fills, tilts until it flows, and goes back to where it was. */
export class Pourer extends Component {
  /** Where it flows out, seen from the middle of the thing. */
  spout: Point = { x: 0, y: 0 };
  /** How far it tilts; negative when the spout is on the right. */
  tilt = 42;
  /** What the stream is drawn with, one over the other. */
  inks: readonly Ink[] = tea;
  clip = '倒茶';
  isPouring = false;
  private readonly stream = new Node('stream');

  override onLoad(): void {
    this.stream.addComponent(Shapes);
  }

  override onDisable(): void {
    this.stop();
  }

  /** What it pours is there already, hidden: it comes to light from its middle while it flows. */
  pour(liquid: Node, done: () => void): void {
    const { node, spout, tilt } = this;
    const { x, y, angle, zIndex } = node;
    const surface = node.parent!.toLocal(liquid.worldPosition);
    const source = { x: surface.x + LEAP * Math.sign(tilt), y: surface.y + DROP };
    const mouth = rotate(spout, tilt);
    const over = { x: source.x - mouth.x, y: source.y - mouth.y };
    const end = (): void => {
      this.isPouring = false;
      node.zIndex = zIndex;
      done();
    };
    this.isPouring = true;
    node.zIndex = HIGHEST_Z;
    node.run(
      to(SECONDS.rise, { ...over, angle: tilt }, sineInOut),
      call(() => this.flow(liquid, source)),
      change(SECONDS.flow, 0, 1, (part) => this.draw(part)),
      call(() => this.stop()),
      to(SECONDS.sinkBack, { x, y, angle }, sineInOut),
      call(end),
    );
  }

  /** Whatever it was doing: nothing flows any more. */
  stop(): void {
    this.stream.detach();
    hush(this.node);
  }

  private flow(liquid: Node, source: Point): void {
    const { node, stream } = this;
    node.parent!.addChild(stream, HIGHEST_Z);
    stream.position = source;
    playOn(this.node, this.clip);
    const { scale } = liquid;
    Object.assign(liquid, { active: true, scale: scale * 0.2, opacity: 0 });
    liquid.run(to(SECONDS.flow, { scale, opacity: 255 }));
  }

  /** It reaches down, and at the end what is left of it falls. */
  private draw(part: number): void {
    const shapes = this.stream.getComponent(Shapes)!;
    const fall = SECONDS.fall / SECONDS.flow;
    const head = Math.min(1, part / fall);
    const end = Math.max(0, (part - 1 + fall) / fall);
    const leap = -LEAP * Math.sign(this.tilt);
    const points = Array.from({ length: PIECES + 1 }, (_, index) => {
      const way = end + ((head - end) * index) / PIECES;
      return { x: leap * Math.sqrt(way), y: -DROP * way };
    });
    const wide = 1 + (random() * 2 - 1) * RIPPLE;
    shapes.clear();
    for (const ink of this.inks) shapes.line(points, { ...ink, width: (ink.width ?? 1) * wide });
  }
}
