import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** A picture as the build sees it: vector markup in a box, y down, origin at the upper left. */
export interface Picture {
  width: number;
  height: number;
  /** Markup inside the <svg> element. */
  markup: string;
  /** Pixels for each unit: 2 keeps things sharp on a large screen, and phones get half of them. Soft backgrounds do with 1. */
  density: number;
  /** Comes when the screen of its bundle stands. */
  later?: true;
}

/** The pictures of one bundle, by the names that its scenes use. */
export type Pictures = Record<string, Picture>;

/** What a screen can do without when it opens: nobody waits for it, but for the `needed` ones. */
export const later = (pictures: Pictures, needed: readonly string[] = []): Pictures =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [name, needed.includes(name) ? picture : { ...picture, later: true }]));

/** A set that levels choose from by name: it says so when there is no such picture. */
export const choice = (of: string, pictures: Pictures): Pictures =>
  new Proxy(pictures, {
    get(all, name: string) {
      if (!(name in all)) throw new Error(`There is no "${name}" among the ${of} (npm run sheet shows them)`);
      return all[name];
    },
  });

export function draw(width: number, height: number, markup: string, density = 2): Picture {
  return { width, height, markup, density };
}

interface Icon {
  body: string;
  width?: number;
}

interface IconSet {
  width: number;
  icons: Record<string, Icon>;
}

const iconPackage = '@iconify-json/fluent-emoji';
const fileOf = createRequire(import.meta.url).resolve;
const readJson = <T>(file: string): T => JSON.parse(readFileSync(file, 'utf8')) as T;

let iconSet: IconSet | undefined;
let iconCache: string | undefined;

/** The whole set takes more than a second to read, so each icon that was asked for is kept in a file of its own. */
function fluent(name: string): Required<Icon> {
  iconCache ??= `.cache/emoji-${readJson<{ version: string }>(fileOf(`${iconPackage}/package.json`)).version}`;
  const file = `${iconCache}/${name}.json`;
  if (existsSync(file)) return readJson(file);

  iconSet ??= readJson<IconSet>(fileOf(`${iconPackage}/icons.json`));
  const icon = iconSet.icons[name];
  if (!icon) throw new Error(`There is no emoji picture "${name}"`);
  const whole = { width: iconSet.width, ...icon };
  mkdirSync(iconCache, { recursive: true });
  writeFileSync(`${file}.${process.pid}`, JSON.stringify(whole));
  renameSync(`${file}.${process.pid}`, file);
  return whole;
}

/** A ready-made object of the shared look, `size` units wide and high, optionally turned or mirrored. */
export function emoji(name: string, size: number, { turn = 0, mirror = false } = {}): Picture {
  const icon = fluent(name);
  const scale = size / icon.width;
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

/** The empty place of a thing: its shape in one flat colour. Soft enough to do with one pixel for each unit. */
export function silhouette({ width, height, markup }: Picture, colour = '#8a5a3a', opacity = 0.34): Picture {
  const flat = `<filter id="flat" x="0" y="0" width="1" height="1" filterUnits="objectBoundingBox"><feFlood flood-color="${colour}"/><feComposite in2="SourceAlpha" operator="in"/></filter>`;
  const room = `<rect width="${width}" height="${height}" fill="none"/>`;
  return draw(width, height, `<defs>${flat}</defs><g opacity="${opacity}"><g filter="url(#flat)">${room}${ownIds(markup)}</g></g>`, 1);
}

/** The same picture, larger or smaller. */
export function resize(picture: Picture, scale: number): Picture {
  return draw(picture.width * scale, picture.height * scale, place(picture, 0, 0, scale), picture.density);
}

/** The same thing in other colours: so many degrees further round the colour wheel. */
export function dyed({ width, height, markup, density }: Picture, degrees: number): Picture {
  const dye = `<filter id="dye" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix type="hueRotate" values="${degrees}"/></filter>`;
  const room = `<rect width="${width}" height="${height}" fill="none"/>`;
  return draw(width, height, `${dye}<g filter="url(#dye)">${room}${ownIds(markup)}</g>`, density);
}
