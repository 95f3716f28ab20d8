import type { Texture } from 'pixi.js';

/** A picture ready to be drawn, measured in design units. */
export class SpriteFrame {
  /** Makes it anew, if it is a text. */
  writer: (() => SpriteFrame) | null = null;

  constructor(
    readonly name: string,
    readonly texture: Texture,
    readonly width: number,
    readonly height: number,
    /** How many of the texture's own measure make a unit. */
    readonly density = 1,
  ) {}
}
