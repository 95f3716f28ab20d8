import { CanvasSource, Texture } from 'pixi.js';
import { SpriteFrame } from './sprite-frame';

/** A picture that is only writing. It is drawn with the device's fonts, so it costs no download and is always sharp. */
export interface TextPicture {
  text: string;
  size: number;
  /** One colour, or two from top to bottom. */
  color: string | readonly [string, string];
  rim?: { color: string; width: number };
  maxWidth?: number;
}

const DENSITY = 2;
const FONT = '"PingFang TC", "PingFang HK", "Noto Sans TC", "Noto Sans CJK TC", "Microsoft JhengHei", system-ui, sans-serif';

export function drawnText(name: string, { text, size, color, rim, maxWidth = Infinity }: TextPicture): SpriteFrame {
  const canvas = document.createElement('canvas');
  const pen = canvas.getContext('2d')!;
  const font = (height: number) => `800 ${height * DENSITY}px ${FONT}`;
  pen.font = font(size);
  const measured = pen.measureText(text).width / DENSITY;
  const fit = Math.min(1, maxWidth / measured);
  const edge = (rim?.width ?? 0) + 2;
  const width = Math.ceil(measured * fit + edge * 2);
  const height = Math.ceil(size * fit * 1.3 + edge * 2);
  canvas.width = width * DENSITY;
  canvas.height = height * DENSITY;
  pen.font = font(size * fit);
  pen.textAlign = 'center';
  pen.textBaseline = 'middle';
  pen.lineJoin = 'round';
  const [x, y] = [canvas.width / 2, canvas.height / 2];
  if (rim) {
    pen.strokeStyle = rim.color;
    pen.lineWidth = rim.width * 2 * DENSITY;
    pen.strokeText(text, x, y);
  }
  if (typeof color === 'string') pen.fillStyle = color;
  else {
    const gradient = pen.createLinearGradient(0, canvas.height * 0.2, 0, canvas.height * 0.8);
    gradient.addColorStop(0, color[0]);
    gradient.addColorStop(1, color[1]);
    pen.fillStyle = gradient;
  }
  pen.fillText(text, x, y);
  return new SpriteFrame(name, new Texture({ source: new CanvasSource({ resource: canvas }) }), width, height, DENSITY);
}
