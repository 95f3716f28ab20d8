import { by, call, forever, make, part, picture, screen, sineInOut, to, toAndFro, wait, type Node, type NodeSpec } from '../../../engine';
import { Lite } from '../../core/lite';
import { Lively } from '../../core/widgets/lively';
import { hop, nudge } from './feedback';
import { levelPutItem } from './level-put-item';

const SLIDE_SECONDS = 0.25;

/** How far it slips towards the edge, and comes back. */
const HINT = 110;

/** The light at a side of the screen, while something is in the hand that has to go over it. */
const WAY_OUT = { size: [360, 760], color: 0xff7a2c, opacity: 255 } as const;

/** Arrows in that light run out of the screen. */
const ARROWS = { start: 130, end: 70 } as const;

/** Shows that a thing is left: it hops, or shows where it has to go. */
export function callFor(thing: Node): void {
  const rubbish = thing.getComponent(levelDropItem);
  if (rubbish) rubbish.showWay();
  else hop(thing, 12);
}

/** A thing to be thrown away: let go at an edge of the screen it slides out and is gone, as it is in its bin. */
export class levelDropItem extends levelPutItem {
  mIsDrop = false;
  private waysOut: readonly Node[] = [];
  /** How far from its middle it reaches an edge, in parts of its size. */
  protected readonly reach: number = 1 / 2;

  override onEnable(): void {
    super.onEnable();
    this.mIsDrop = false;
  }

  /** It has no place to stand upright in. */
  override onAreaAngle(): void {}

  protected override markPlaces(isHeld: boolean): void {
    super.markPlaces(isHeld);
    for (const light of this.waysOut) if (light.isValid) light.destroy();
    this.waysOut = isHeld && this.goesOut ? [0, screen.width].map((x) => this.wayOut(x)) : [];
    const { opacity } = WAY_OUT;
    for (const light of this.waysOut) light.run(toAndFro(0.4, { opacity }, { opacity: opacity * 0.6 }));
  }

  /** Slips towards its bin, or towards the nearer side of the screen, which lights up. */
  showWay(): void {
    const { node, bin } = this;
    const { x } = node.worldPosition;
    const edge = x < screen.width / 2 ? 0 : screen.width;
    nudge(node, (bin?.worldPosition.x ?? edge) < x ? -HINT : HINT);
    if (!this.goesOut) return;
    const light = this.wayOut(edge);
    light.run(
      to(0.4, { opacity: WAY_OUT.opacity }, sineInOut),
      wait(0.4),
      to(0.4, { opacity: 0 }, sineInOut),
      call(() => light.destroy()),
    );
  }

  /** Over an edge, and not into a bin. */
  protected get goesOut(): boolean {
    return !this.bin;
  }

  override onHoming(): void {
    this.onIsDrop();
    if (!this.mIsDrop) super.onHoming();
  }

  /** Right, left, top, bottom: the first edge that it reaches. The way out is just long enough to hide it. */
  onIsDrop(): void {
    const { x, y } = this.node.worldPosition;
    const w = this.node.width * Lite.myGame.view_scale;
    const h = this.node.height * Lite.myGame.view_scale;
    const [across, up] = [w * this.reach, h * this.reach];
    if (x + across >= screen.width) this.onDrop({ x: w - (x + w / 2 - screen.width) });
    else if (x - across <= 0) this.onDrop({ x: -(w - (w / 2 - x)) });
    else if (y + up >= screen.height) this.onDrop({ y: h - (y + h / 2 - screen.height) });
    else if (y - up <= 0) this.onDrop({ y: -(h - (h / 2 - y)) });
  }

  onDrop(way: { x?: number; y?: number }): void {
    if (this.mIsDrop) return;
    this.mIsDrop = true;
    this.isPutOver = true;
    // Measured on screen, moved in a view that may be smaller.
    const scale = Lite.myGame.view_scale;
    this.node.run(
      by(SLIDE_SECONDS, { x: (way.x ?? 0) / scale, y: (way.y ?? 0) / scale }),
      call(() => this.slidOut()),
    );
  }

  /** Nothing of it is to be seen any more. */
  protected slidOut(): void {
    this.node.active = false;
    this.count(true);
  }

  /** At the left or right edge; dark as yet. */
  private wayOut(x: number): Node {
    const { view } = this.levelMap!;
    const { size, color } = WAY_OUT;
    const light = make(picture('wayOut', { shows: 'glow', size, color, opacity: 0 }, [arrowsTo(x === 0 ? -1 : 1)]));
    view.addChild(light);
    light.position = view.toLocal({ x, y: screen.height / 2 });
    return light;
  }
}

function arrowsTo(side: -1 | 1): NodeSpec {
  const does = forever(
    to(0, { x: -side * ARROWS.start, opacity: 0 }),
    to(0.15, { opacity: 255 }),
    to(0.5, { x: -side * ARROWS.end }, sineInOut),
    to(0.15, { opacity: 0 }),
    wait(0.2),
  );
  return picture('arrows', { shows: 'swipe', scale: [-side, 1], with: [part(Lively, { does })] });
}
