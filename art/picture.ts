import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** A picture as the build sees it: vector markup in a box, y down, origin at the upper left. */
export interface Picture {
  width: number;
  height: number;
  /** Markup inside the <svg> element. */
  markup: string;
  /** Pixels for each unit: 2 keeps things sharp on a phone, soft backgrounds do with 1. */
  density: number;
}

/** The pictures of one bundle, by the names that its scenes use. */
export type Pictures = Record<string, Picture>;

export function draw(width: number, height: number, markup: string, density = 2): Picture {
  return { width, height, markup, density };
}

interface IconSet {
  width: number;
  icons: Record<string, { body: string; width?: number }>;
}

let icons: IconSet | undefined;

/** Read as plain data: as an import, its 30 MB would go through the compiler at every start. */
function fluent(): IconSet {
  const file = createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json');
  return (icons ??= JSON.parse(readFileSync(file, 'utf8')) as IconSet);
}

/** A ready-made object of the shared look, `size` units wide and high, optionally turned or mirrored. */
export function emoji(name: string, size: number, { turn = 0, mirror = false } = {}): Picture {
  const icon = fluent().icons[name];
  if (!icon) throw new Error(`There is no emoji picture "${name}"`);
  const scale = size / (icon.width ?? fluent().width);
  const half = size / 2;
  const flip = mirror ? `translate(${size} 0) scale(-1 1) ` : '';
  return draw(size, size, `<g transform="rotate(${turn} ${half} ${half}) ${flip}scale(${scale})">${icon.body}</g>`);
}

/** One picture inside another, its upper left corner at (x, y). */
export function place(picture: Picture, x: number, y: number, scale = 1): string {
  return `<g transform="translate(${x} ${y}) scale(${scale})">${ownIds(picture.markup)}</g>`;
}

let copies = 0;

/** Gradients and filters are found by id: each copy gets ids of its own, or the first one would serve all. */
export function ownIds(markup: string): string {
  const suffix = `_${++copies}`;
  return markup
    .replace(/\bid="([^"]+)"/g, `id="$1${suffix}"`)
    .replace(/url\(#([^)]+)\)/g, `url(#$1${suffix})`)
    .replace(/href="#([^"]+)"/g, `href="#$1${suffix}"`);
}

export function toSvg({ width, height, markup }: Picture, density = 1): string {
  const size = `width="${width * density}" height="${height * density}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ${size} viewBox="0 0 ${width} ${height}">${markup}</svg>`;
}
