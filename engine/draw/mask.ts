import { Texture } from 'pixi.js';
import type { SpriteFrame } from '../assets/sprite-frame';
import { Component } from '../scene/component';
import type { Point } from '../scene/matrix';
import { PLAIN_EDGE, type MaskEdge } from './mask-edge';
import { MaskEffect, WHOLE, type MaskShape } from './mask-effect';
import './mask-pipe';
import { Strokes } from './strokes';
import { StrokesPicture } from './strokes-picture';

export type MaskKind = 'rectangle' | 'picture' | 'strokes';

/**
 * Lets a node's picture and all below it show, and take touches, only inside a shape: the node's rectangle, a picture
 * laid over that, or strokes. Inverted, everywhere else: strokes then cut holes.
 */
export class Mask extends Component {
  readonly strokes = new Strokes(() => this.strokesChanged());
  private form: MaskKind = 'rectangle';
  private stencil: SpriteFrame | null = null;
  private turned = false;
  private border = PLAIN_EDGE;
  private effect: MaskEffect | null = null;
  private drawing: StrokesPicture | null = null;

  get kind(): MaskKind {
    return this.form;
  }
  set kind(kind: MaskKind) {
    this.form = kind;
    this.refresh();
  }

  /** The shape of the kind 'picture': what is opaque in it shows. */
  get picture(): SpriteFrame | null {
    return this.stencil;
  }
  set picture(picture: SpriteFrame | null) {
    this.stencil = picture;
    this.refresh();
  }

  get inverted(): boolean {
    return this.turned;
  }
  set inverted(inverted: boolean) {
    if (inverted === this.turned) return;
    this.turned = inverted;
    this.refresh();
  }

  /** Of strokes: how their border looks. */
  get edge(): MaskEdge {
    return this.border;
  }
  set edge(edge: MaskEdge) {
    this.border = edge;
    if (this.drawing) this.drawing.edge = edge;
    this.refresh();
  }

  /** Also on a node that sleeps: its pixels may be read. */
  override get enabled(): boolean {
    return super.enabled;
  }
  override set enabled(enabled: boolean) {
    super.enabled = enabled;
    this.refresh();
  }

  override onLoad(): void {
    this.node.events.on('size', this.refresh, this);
    this.refresh();
  }

  override onDestroy(): void {
    this.node.events.off('size', this.refresh, this);
    this.take(null, false);
    this.node.touchLimit = null;
  }

  private strokesChanged(): void {
    if (!this.node.isValid) return;
    this.drawing ??= new StrokesPicture(this.strokes, this.node, this.border);
    this.drawing.changed();
    if (this.strokes.count <= 1) this.refresh();
  }

  private refresh(): void {
    if (!this.node?.isValid) return;
    const shape = this.shape();
    this.take(this.enabled ? shape : null, this.enabled && !shape && !this.turned);
    this.node.touchLimit = this.enabled ? this.lets : null;
  }

  /** Without a shape there is nothing to mask with: all of the node shows, or none of it. */
  private take(shape: MaskShape | null, hidden: boolean): void {
    const { view } = this.node;
    view.renderable = !hidden;
    this.effect ??= new MaskEffect(view);
    if (shape) {
      this.effect.shape = shape;
      this.effect.inverted = this.turned;
      this.effect.isDistance = this.form === 'strokes';
      this.effect.edge = this.border;
      view.addEffect(this.effect);
    } else view.removeEffect(this.effect);
  }

  private shape(): MaskShape | null {
    const { box } = this.node;
    if (this.form === 'strokes') return this.strokes.count > 0 ? this.drawing : null;
    if (this.form === 'rectangle') return { source: Texture.WHITE.source, part: WHOLE, area: box };
    return this.stencil && pictureShape(this.stencil, box);
  }

  private readonly lets = (point: Point): boolean => this.covers(point) !== this.turned;

  private covers({ x, y }: Point): boolean {
    if (this.form === 'strokes') return this.strokes.holds(x, y);
    const { box } = this.node;
    return x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
  }
}

/** A picture's texture lacks its transparent border: the shape lies only over the rest. */
function pictureShape({ texture }: SpriteFrame, box: MaskShape['area']): MaskShape {
  const { uvs, orig, trim } = texture;
  const kept = trim ?? orig;
  const [across, up] = [box.width / orig.width, box.height / orig.height];
  return {
    source: texture.source,
    part: [uvs.x0, uvs.y0, uvs.x2 - uvs.x0, uvs.y2 - uvs.y0],
    area: {
      x: box.x + kept.x * across,
      y: box.y + box.height - (kept.y + kept.height) * up,
      width: kept.width * across,
      height: kept.height * up,
    },
  };
}
