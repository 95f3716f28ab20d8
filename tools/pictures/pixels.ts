import type { Sharp } from 'sharp';

/** One number for each pixel, row by row; its highest byte is how opaque the pixel is. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint32Array;
}

export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

export async function toPixels(image: Sharp): Promise<Pixels> {
  const { data, info } = await image.toColourspace('srgb').ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  return { width: info.width, height: info.height, data: new Uint32Array(data.buffer, data.byteOffset, data.length / 4) };
}

export const opacity = (pixel: number): number => pixel >>> 24;

export const isOpaque = ({ data }: Pixels): boolean => data.every((pixel) => opacity(pixel) === 255);

/** What the eye can't see any more: the last traces of a soft shadow. */
const faint = 2;

/** The part that shows something, with one clear pixel around it for smooth edges. Never nothing: an empty picture is one too. */
export function visibleBox({ width, height, data }: Pixels): Box {
  const isEmpty = (left: number, top: number, right: number, bottom: number): boolean => {
    for (let y = top; y <= bottom; y++) {
      for (let x = left; x <= right; x++) if (opacity(data[y * width + x]!) > faint) return false;
    }
    return true;
  };
  let [left, top, right, bottom] = [0, 0, width - 1, height - 1];
  while (top < bottom && isEmpty(left, top, right, top)) top++;
  while (bottom > top && isEmpty(left, bottom, right, bottom)) bottom--;
  while (left < right && isEmpty(left, top, left, bottom)) left++;
  while (right > left && isEmpty(right, top, right, bottom)) right--;
  [left, top] = [Math.max(left - 1, 0), Math.max(top - 1, 0)];
  [right, bottom] = [Math.min(right + 1, width - 1), Math.min(bottom + 1, height - 1)];
  return { left, top, width: right - left + 1, height: bottom - top + 1 };
}

export function cut({ width, data }: Pixels, box: Box): Pixels {
  const piece = new Uint32Array(box.width * box.height);
  for (let y = 0; y < box.height; y++) {
    const start = (box.top + y) * width + box.left;
    piece.set(data.subarray(start, start + box.width), y * box.width);
  }
  return { width: box.width, height: box.height, data: piece };
}

/** Half as wide and high: each pixel is the mean of four. Clear ones have no say in its colour. */
export function halve({ width, height, data }: Pixels): Pixels {
  const half = { width: width / 2, height: height / 2, data: new Uint32Array(data.length / 4) };
  for (let at = 0, y = 0; y < height; y += 2) {
    for (let x = 0; x < width; x += 2) half.data[at++] = mean(data, y * width + x, width);
  }
  return half;
}

function mean(data: Uint32Array, at: number, width: number): number {
  let [red, green, blue, alpha] = [0, 0, 0, 0];
  for (const index of [at, at + 1, at + width, at + width + 1]) {
    const pixel = data[index]!;
    const weight = opacity(pixel);
    red += (pixel & 255) * weight;
    green += ((pixel >>> 8) & 255) * weight;
    blue += ((pixel >>> 16) & 255) * weight;
    alpha += weight;
  }
  if (alpha === 0) return 0;
  return (
    ((Math.round(alpha / 4) << 24) | (Math.round(blue / alpha) << 16) | (Math.round(green / alpha) << 8) | Math.round(red / alpha)) >>> 0
  );
}
