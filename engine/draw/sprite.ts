import { NineSliceSprite, Sprite as Quad, TilingSprite, type Container, type Texture } from 'pixi.js';
import type { SpriteFrame } from '../assets/sprite-frame';
import { Component } from '../scene/component';
import { Fill, type FillShape } from './fill';
import { LookEffect, type Look } from './shine';

export type SpriteType = 'simple' | 'sliced' | 'tiled' | 'filled';
/** Units from the left, top, right and bottom edge that keep their size in a sliced picture. */
export type Insets = readonly [left: number, top: number, right: number, bottom: number];

/** Draws a picture over the node's rectangle. */
export class Sprite extends Component {
  /** 'frame': the node takes the size of each picture it is given. 'custom': it keeps its own. */
  sizeMode: 'frame' | 'custom' = 'frame';
  insets: Insets = [0, 0, 0, 0];
  private picture: SpriteFrame | null = null;
  private kind: SpriteType = 'simple';
  private quad: Quad | NineSliceSprite | TilingSprite | null = null;
  private fill: Fill | null = null;
  private worn: Look | null = null;
  private effect: LookEffect | null = null;

  get frame(): SpriteFrame | null {
    return this.picture;
  }
  set frame(frame: SpriteFrame | null) {
    if (frame === this.picture) return;
    this.picture = frame;
    if (frame && this.sizeMode === 'frame') this.node.setSize(frame.width, frame.height);
    this.redraw();
  }

  get type(): SpriteType {
    return this.kind;
  }
  set type(type: SpriteType) {
    if (type === this.kind) return;
    this.kind = type;
    this.redraw(true);
  }

  /** The visible share of a filled picture, 0 to 1. */
  get fillRange(): number {
    return this.fill?.range ?? 1;
  }
  set fillRange(range: number) {
    this.ownFill().range = range;
  }

  get fillShape(): FillShape {
    return this.ownFill().shape;
  }
  set fillShape(shape: FillShape) {
    this.ownFill().shape = shape;
  }

  /** A way of colouring the picture, such as `gray` or `shine()`. Given anew, a shine starts afresh. */
  get look(): Look | null {
    return this.worn;
  }
  set look(look: Look | null) {
    if (this.effect) this.quad?.removeEffect(this.effect);
    this.worn = look;
    this.wearLook();
  }

  /** What is drawn, for effects that act on the picture itself. */
  get drawing(): Container | null {
    return this.quad;
  }

  /** Also on a node that sleeps: it may be shown later, or its pixels read. */
  override get enabled(): boolean {
    return super.enabled;
  }
  override set enabled(enabled: boolean) {
    super.enabled = enabled;
    if (this.quad) this.quad.visible = enabled && this.picture !== null;
  }

  override onLoad(): void {
    this.redraw();
  }

  override onDestroy(): void {
    this.node.events.off('size', this.fit, this);
    if (this.quad && !this.quad.destroyed) this.quad.destroy();
    this.quad = null;
  }

  private ownFill(): Fill {
    this.fill ??= new Fill(this.node);
    return this.fill;
  }

  private wearLook(): void {
    if (!this.quad || !this.worn) return;
    this.effect = new LookEffect(this.worn, this.quad);
    this.quad.addEffect(this.effect);
  }

  private redraw(fresh = false): void {
    const frame = this.picture;
    if (fresh && this.quad) {
      this.quad.destroy();
      this.quad = null;
    }
    if (!frame) {
      if (this.quad) this.quad.visible = false;
      return;
    }
    if (!this.quad) {
      this.quad = this.makeQuad(frame);
      this.node.art.addChild(this.quad);
      this.node.events.on('size', this.fit, this);
      this.wearLook();
    }
    this.quad.texture = frame.texture;
    this.quad.visible = this.enabled;
    this.fit();
  }

  private makeQuad({ texture, density }: SpriteFrame): Quad | NineSliceSprite | TilingSprite {
    if (this.kind === 'tiled') return new TilingSprite({ texture, tileScale: { x: 1 / density, y: 1 / density } });
    if (this.kind !== 'sliced') return new Quad(texture);
    const [leftWidth, topHeight, rightWidth, bottomHeight] = this.insets.map((inset, side) =>
      Math.max(0, inset * density - border(texture)[side]!),
    ) as [number, number, number, number];
    return new NineSliceSprite({ texture, leftWidth, topHeight, rightWidth, bottomHeight });
  }

  private fit(): void {
    const { quad, picture, node } = this;
    if (!quad || !picture) return;
    const { x, y, width, height } = node.box;
    quad.position.set(x, -(y + height));
    if (quad instanceof NineSliceSprite) {
      // It shows only what the atlas has kept, and stretches that.
      const { density } = picture;
      const [left, top, right, bottom] = border(picture.texture);
      quad.scale.set(1 / density);
      quad.position.set(x + left / density, top / density - (y + height));
      quad.width = width * density - left - right;
      quad.height = height * density - top - bottom;
    } else quad.setSize(width, height);
    if (this.kind === 'filled') quad.mask = this.ownFill().draw();
  }
}

/** The transparent pixels that the atlas has cut off a picture: left, top, right and bottom. */
function border({ trim, orig }: Texture): Insets {
  return trim ? [trim.x, trim.y, orig.width - trim.x - trim.width, orig.height - trim.y - trim.height] : [0, 0, 0, 0];
}
