import { CanvasSource, Rectangle, Texture } from 'pixi.js';
import { fonts } from '../draw/letters';
import { later } from '../time/later';
import { SMALL_SCREEN } from './manifest';
import { SpriteFrame } from './sprite-frame';

/** A picture that is only writing. It is drawn on the device, so it costs no download and is always sharp. */
export interface TextPicture {
  /** A line break begins a new line. */
  text: string;
  size: number;
  /** One colour, or two from top to bottom. */
  color: string | readonly [string, string];
  rim?: { color: string; width: number };
  /** The colour of a soft shadow below the letters. */
  shadow?: string;
  /** Longer texts are written smaller. */
  maxWidth?: number;
}

/** Without rim and shadow. */
export type PlainText = Pick<TextPicture, 'text' | 'size' | 'color'>;

/** A phone's screen shows little more than a pixel for each unit. */
const DENSITY = globalThis.matchMedia?.(SMALL_SCREEN).matches ? 1.25 : 2;
const LINE_HEIGHT = 1.3;
/** From the middle of a line down to where its letters stand. Browsers disagree on what the middle is: Safari writes lower. */
const FOOT = 0.305;
/** Between letters that are shown one by one. */
const APART = 4;
const SHADOW = { drop: 3, soft: 5 };

const fontOf = (size: number): string => `800 ${size}px ${fonts()}`;

let ruler: CanvasRenderingContext2D | null = null;

function longest(lines: readonly string[], size: number): number {
  ruler ??= document.createElement('canvas').getContext('2d')!;
  ruler.font = fontOf(size);
  return Math.max(...lines.map((line) => ruler!.measureText(line).width));
}

export function drawnText(name: string, picture: TextPicture): SpriteFrame {
  const { text, rim, shadow, maxWidth = Infinity } = picture;
  const lines = text.split('\n');
  const size = picture.size * Math.min(1, maxWidth / longest(lines, picture.size));
  const edge = (rim?.width ?? 0) + (shadow ? SHADOW.drop + SHADOW.soft : 2);
  // Measured anew: on some screens small letters are wider than large ones made smaller.
  const width = Math.ceil(longest(lines, size) + edge * 2);
  const height = Math.ceil(size * LINE_HEIGHT * lines.length + edge * 2);
  const pen = penFor(width, height);
  lines.forEach((line, index) => write(pen, line, width / 2, edge + size * LINE_HEIGHT * (index + 0.5), { ...picture, size }));
  return new SpriteFrame(name, new Texture({ source: new CanvasSource({ resource: pen.canvas }) }), width, height, DENSITY);
}

/**
 * The letters of a text, each a picture of its own and as large as they are. They share a canvas, and so a texture, and are drawn
 * when they are first seen. When the game's letters have changed they get a new one.
 */
export function drawnLetters(picture: PlainText): (letter: string) => SpriteFrame {
  const { text, size } = picture;
  const letters = [...new Set(text)];
  const columns = Math.ceil(Math.sqrt(letters.length));
  const cell = size + APART;
  let written = '';
  let pen: CanvasRenderingContext2D;
  let source: CanvasSource;
  let isWaiting = false;
  /** Once for all that a frame has drawn: the whole canvas goes to the graphics card. */
  const bring = (): void => {
    isWaiting = false;
    source.update();
  };
  return (letter) => {
    if (written !== fonts()) {
      written = fonts();
      pen = penFor(columns * cell, Math.ceil(letters.length / columns) * cell);
      source = new CanvasSource({ resource: pen.canvas });
    }
    const index = letters.indexOf(letter);
    const [x, y] = [(index % columns) * cell, Math.floor(index / columns) * cell];
    write(pen, letter, x + size / 2, y + size / 2, picture);
    if (!isWaiting) later(0, bring);
    isWaiting = true;
    const frame = new Rectangle(x * DENSITY, y * DENSITY, size * DENSITY, size * DENSITY);
    return new SpriteFrame(letter, new Texture({ source, frame }), size, size, DENSITY);
  };
}

function penFor(width: number, height: number): CanvasRenderingContext2D {
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(width * DENSITY);
  canvas.height = Math.ceil(height * DENSITY);
  // Small and drawn once: on the graphics card it would only take memory.
  const pen = canvas.getContext('2d', { willReadFrequently: true })!;
  pen.scale(DENSITY, DENSITY);
  return pen;
}

function write(pen: CanvasRenderingContext2D, line: string, x: number, y: number, { size, color, rim, shadow }: TextPicture): void {
  const foot = y + size * FOOT;
  pen.font = fontOf(size);
  pen.textAlign = 'center';
  pen.lineJoin = 'round';
  pen.shadowColor = shadow ?? 'transparent';
  // Unlike everything else, shadows don't follow the pen's scale.
  pen.shadowOffsetY = SHADOW.drop * DENSITY;
  pen.shadowBlur = SHADOW.soft * DENSITY;
  if (rim) {
    pen.strokeStyle = rim.color;
    pen.lineWidth = rim.width * 2;
    pen.strokeText(line, x, foot);
    pen.shadowColor = 'transparent';
  }
  pen.fillStyle = typeof color === 'string' ? color : fade(pen, y, size, color);
  pen.fillText(line, x, foot);
}

function fade(pen: CanvasRenderingContext2D, y: number, size: number, [top, bottom]: readonly [string, string]): CanvasGradient {
  const gradient = pen.createLinearGradient(0, y - size / 2, 0, y + size / 2);
  gradient.addColorStop(0, top);
  gradient.addColorStop(1, bottom);
  return gradient;
}
