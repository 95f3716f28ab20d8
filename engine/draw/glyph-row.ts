import { Container, Sprite as Quad } from 'pixi.js';
import type { SpriteFrame } from '../assets/sprite-frame';
import type { LabelStyle, Letters } from './label';

/** Gives the picture of a character; characters without one are left out. */
export type PictureFont = (character: string) => SpriteFrame | null;

/** Text as a row of pictures: digits that tick every second cost no new texture. */
export class GlyphRow implements Letters {
  readonly view = new Container();
  width = 0;
  height = 0;

  constructor(private readonly font: PictureFont) {}

  write(text: string, style: LabelStyle): void {
    const frames = [...text].map(this.font).filter((frame) => frame !== null);
    while (this.view.children.length < frames.length) this.view.addChild(new Quad());
    this.width = 0;
    this.height = style.fontSize;
    this.view.children.forEach((child, index) => {
      const frame = frames[index];
      child.visible = frame !== undefined;
      if (!frame) return;
      const scale = style.fontSize / frame.height;
      const quad = child as Quad;
      quad.texture = frame.texture;
      quad.setSize(frame.width * scale, style.fontSize);
      quad.x = this.width;
      this.width += frame.width * scale;
    });
  }

  destroy(): void {
    if (!this.view.destroyed) this.view.destroy({ children: true });
  }
}
