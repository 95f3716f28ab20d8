import type { Container } from 'pixi.js';
import { Component } from '../scene/component';
import { GlyphRow, type PictureFont } from './glyph-row';
import { Writing } from './writing';

/**
 * 'grow': the node takes the text's size. 'shrink': the text fits the node's box, one line. 'wrap': the node's width
 * stays, lines break and the height follows.
 */
export type Overflow = 'grow' | 'shrink' | 'wrap';

export interface LabelStyle {
  fontSize: number;
  color: number;
  bold: boolean;
  align: 'left' | 'center' | 'right';
  lineHeight: number;
  /** A rim around the letters. */
  outline: number;
  outlineColor: number;
}

/** How a text turns into letters: the device's own fonts, or a row of pictures. */
export interface Letters {
  readonly view: Container;
  readonly width: number;
  readonly height: number;
  write(text: string, style: LabelStyle, wrapWidth: number): void;
  destroy(): void;
}

/** Shows a text. What is kept is the text as it was set; what is read and drawn has passed `Label.translate`. */
export class Label extends Component {
  static translate: (text: string) => string = (text) => text;
  private static readonly all = new Set<Label>();

  /** How often texts had to be written anew. */
  private static edition = 0;

  /** After a change of language or letters: every label shows its text anew, hidden ones when they are first seen. */
  static refreshAll(): void {
    Label.edition += 1;
    for (const label of Label.all) label.draw();
  }

  readonly style: LabelStyle = {
    fontSize: 30,
    color: 0x7a4a2a,
    bold: true,
    align: 'center',
    lineHeight: 1.25,
    outline: 0,
    outlineColor: 0xfff7ea,
  };
  private source = '';
  private shownText: string | null = null;
  private shownIn = 0;
  private flow: Overflow = 'grow';
  private letters: Letters | null = null;
  private pictures: PictureFont | null = null;

  get text(): string {
    return Label.translate(this.source);
  }
  set text(value: string) {
    this.source = value == null ? '' : String(value);
    this.draw();
  }

  get overflow(): Overflow {
    return this.flow;
  }
  set overflow(value: Overflow) {
    this.flow = value;
    this.redraw();
  }

  get font(): PictureFont | null {
    return this.pictures;
  }
  set font(font: PictureFont | null) {
    this.pictures = font;
    this.letters?.destroy();
    this.letters = null;
    this.redraw();
  }

  override onLoad(): void {
    Label.all.add(this);
    this.node.events.on('size', this.place, this);
    this.draw();
  }

  override onDestroy(): void {
    Label.all.delete(this);
    this.letters?.destroy();
    this.letters = null;
  }

  private redraw(): void {
    this.shownText = null;
    this.draw();
  }

  private draw(): void {
    const text = this.text;
    if ((text === this.shownText && this.shownIn === Label.edition) || !this.node?.isValid) return;
    this.shownText = text;
    this.shownIn = Label.edition;
    if (!this.letters) {
      this.letters = this.pictures ? new GlyphRow(this.pictures) : new Writing();
      this.node.art.addChild(this.letters.view);
    }
    this.letters.write(text, this.style, this.flow === 'wrap' ? this.node.width : 0);
    if (this.flow === 'grow') this.node.setSize(this.letters.width, this.letters.height);
    if (this.flow === 'wrap') this.node.height = this.letters.height;
    this.place();
  }

  private place(): void {
    const { letters, node, style } = this;
    if (!letters) return;
    const { x, y, width, height } = node.box;
    const scale = this.flow === 'shrink' ? Math.min(1, width / (letters.width || 1), height / (letters.height || 1)) : 1;
    letters.view.scale.set(scale);
    const spare = width - letters.width * scale;
    const left = style.align === 'left' ? 0 : style.align === 'right' ? spare : spare / 2;
    letters.view.position.set(x + left, -(y + height) + (height - letters.height * scale) / 2);
  }
}
