import { RenderTexture, Texture, type TextureSource } from 'pixi.js';
import type { Box } from '../scene/matrix';
import type { Placed } from '../scene/placed';
import { MARGIN, type MaskEdge } from './mask-edge';
import { WHOLE, type MaskShape } from './mask-effect';
import { STROKE_SIZE, type Strokes } from './strokes';
import type { StrokesBrush } from './strokes-brush';

/** Texture pixels for each unit. The picture holds distances, so edges stay sharp on any screen. */
const DENSITY = 0.5;
/** The picture grows in steps of this many units when a tool wipes beside its layer, but not beyond this far from the anchor. */
const STEP = 128;
const FARTHEST = 1024;

/**
 * Strokes as a texture. Each is drawn into it once, before the next frame, so a wipe costs the same however much was
 * wiped before.
 */
export class StrokesPicture implements MaskShape {
  private static readonly all = new Set<StrokesPicture>();
  private static readonly waiting = new Set<StrokesPicture>();

  static drawWaiting(brush: StrokesBrush): void {
    for (const picture of StrokesPicture.waiting) picture.draw(brush);
    StrokesPicture.waiting.clear();
  }

  /** A lost graphics context takes the textures' content with it. */
  static redrawAll(): void {
    for (const picture of StrokesPicture.all) {
      picture.drawn = 0;
      picture.changed();
    }
  }

  readonly part = WHOLE;
  /** Beyond it nothing was drawn. */
  area: Box = { x: 0, y: 0, width: 0, height: 0 };
  private texture: RenderTexture | null = null;
  private drawn = 0;

  constructor(
    private readonly strokes: Strokes,
    private readonly node: Placed,
    private border: MaskEdge,
  ) {
    // Not a hook of the mask: those never run on a layer that was wiped but never shown.
    node.view.once('destroyed', () => this.destroy());
  }

  get source(): TextureSource {
    return (this.texture ?? Texture.EMPTY).source;
  }

  set edge(edge: MaskEdge) {
    if (edge === this.border) return;
    this.border = edge;
    this.drawn = 0;
    this.changed();
  }

  changed(): void {
    if (this.strokes.count < this.drawn) this.drawn = 0;
    StrokesPicture.waiting.add(this);
  }

  private draw(brush: StrokesBrush): void {
    const { records, count } = this.strokes;
    if (count === 0) return;
    this.makeRoom();
    const fresh = records.subarray(this.drawn * STROKE_SIZE, count * STROKE_SIZE);
    brush.draw(fresh, this.area, this.border, this.texture!, this.drawn === 0);
    this.drawn = count;
  }

  /** Sees to it that the texture holds the node's rectangle and all strokes; a larger one is drawn from the start. */
  private makeRoom(): void {
    const { records, count } = this.strokes;
    const { box } = this.node;
    const { x, y, width, height } = this.texture ? this.area : box;
    let [left, bottom, right, top] = [x, y, x + width, y + height];
    const margin = MARGIN + (this.border.rough ?? 0);
    for (let index = this.drawn; index < count; index++) {
      const at = index * STROKE_SIZE;
      const reach = this.strokes.reach(index) + margin;
      left = Math.min(left, records[at]! - reach);
      right = Math.max(right, records[at]! + reach);
      bottom = Math.min(bottom, records[at + 1]! - reach);
      top = Math.max(top, records[at + 1]! + reach);
    }
    // A layer that is itself that long is covered to its end.
    left = stepDown(Math.max(left, Math.min(-FARTHEST, box.x)));
    bottom = stepDown(Math.max(bottom, Math.min(-FARTHEST, box.y)));
    right = stepUp(Math.min(right, Math.max(FARTHEST, box.x + box.width)));
    top = stepUp(Math.min(top, Math.max(FARTHEST, box.y + box.height)));
    const area = { x: left, y: bottom, width: right - left, height: top - bottom };
    if (!this.texture || area.width > this.area.width || area.height > this.area.height) this.open(area);
  }

  private open(area: Box): void {
    this.texture?.destroy(true);
    this.texture = RenderTexture.create({ width: area.width, height: area.height, resolution: DENSITY, autoGarbageCollect: false });
    this.area = area;
    this.drawn = 0;
    StrokesPicture.all.add(this);
  }

  private destroy(): void {
    StrokesPicture.all.delete(this);
    StrokesPicture.waiting.delete(this);
    this.texture?.destroy(true);
    this.texture = null;
  }
}

const stepDown = (place: number) => Math.floor(place / STEP) * STEP;
const stepUp = (place: number) => Math.ceil(place / STEP) * STEP;
