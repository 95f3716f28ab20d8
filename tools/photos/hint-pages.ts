import sharp, { type OverlayOptions, type Sharp } from 'sharp';
import { digits } from '../../art/digits';
import { draw, place, toSvg } from '../../art/picture';
import { DESIGN } from '../../engine/screen';
import type { Language } from '../../game/core/language/languages';
import { partAround } from '../../player/part-of-screen';
import { TELLS } from '../../player/telling';
import type { Moment } from '../../player/moments';
import { pointer } from './pointer';

/** In the shape of the screen, as large as the hint window shows it on a sharp phone. */
const PAGE = { width: 1200, height: 675 };
const GAP = 12;
const ROUND = 22;
const BADGE = 60;
/** No closer than this, or nobody knows what it is a part of. */
const CLOSEST = 460;
const MARGIN = 30;
/** As in a grid of four. */
const LARGEST_HAND = 1.3;
/** What a hand needs beside what it touches. */
const ROOM_FOR_HAND = 70;
/** More of them are too small on a phone. */
const MOST = 9;
/** With so few, nobody misses those that hardly say anything. */
const ENOUGH = 4;

interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

interface Size {
  width: number;
  height: number;
}

/** Splits the moments over the pages, in order: one alone fills its page, more stand in a numbered grid. */
export async function hintPages(all: readonly Moment[], language: Language, pages: number): Promise<Sharp[]> {
  if (pages === 0) return [];
  const moments = worthTelling(all, pages);
  const startOf = (page: number): number => Math.round((page * moments.length) / pages);
  return Promise.all(
    Array.from({ length: pages }, (_, page) => layOut(moments.slice(startOf(page), startOf(page + 1)), language, startOf(page))),
  );
}

/** Those that tell the most, and others when there is room for all of them: a course with gaps would mislead. Few pictures are filled up with any. */
function worthTelling(all: readonly Moment[], pages: number): readonly Moment[] {
  const best = all.filter(({ tells }) => tells === TELLS.much);
  if (best.length > MOST * pages) {
    throw new Error(
      `${best.length} pictures are too many for ${pages === 1 ? 'one page' : `${pages} pages`}: let "shows" in the play leave some out`,
    );
  }
  const kept = new Set(best);
  for (const wanted of [TELLS.some, TELLS.little]) {
    const more = all.filter(({ tells }) => tells === wanted);
    const room = MOST * pages - kept.size;
    const isWelcome = kept.size < ENOUGH * pages || (wanted === TELLS.some && more.length <= room);
    if (isWelcome) for (const moment of more.slice(0, room)) kept.add(moment);
  }
  return all.filter((moment) => kept.has(moment));
}

async function layOut(moments: readonly Moment[], language: Language, countBefore: number): Promise<Sharp> {
  if (moments.length <= 1) return alone(moments[0]!, language);
  const cells = cellsFor(moments).map(async (cell, index) => {
    const moment = moments[index]!;
    const { left, top } = cell;
    const seen = nearby(moment, cell.width / cell.height);
    const photo = sharp(bytes(moment.pictures[language])).extract(seen).resize({ width: cell.width, height: cell.height });
    const shown = sharp(
      await photo
        .composite(handIn(moment, seen, cell))
        .png()
        .toBuffer(),
    );
    return [
      { input: await rounded(shown, cell), left, top },
      { input: badge(countBefore + index + 1), left: left + 6, top: top + 6 },
      ...(await inCorner(moment.tools, cell)),
    ];
  });
  const page = sharp({ create: { ...PAGE, channels: 4, background: '#0000' } });
  // Composed at once: what follows a composition would run before it.
  return sharp(
    await page
      .composite((await Promise.all(cells)).flat())
      .png()
      .toBuffer(),
  );
}

/** All of the screen, on a page of its own. */
async function alone(moment: Moment, language: Language): Promise<Sharp> {
  const photo = sharp(bytes(moment.pictures[language])).resize(PAGE);
  const hand = handIn(moment, { left: 0, top: 0, ...DESIGN }, PAGE);
  return sharp(await rounded(sharp(await photo.composite(hand).png().toBuffer()), PAGE));
}

function cellsFor(moments: readonly Moment[]): Box[] {
  const columns = Math.ceil(Math.sqrt(moments.length));
  const rows = Math.ceil(moments.length / columns);
  const width = Math.floor((PAGE.width - GAP * (columns - 1)) / columns);
  const tallest = Math.floor((PAGE.height - GAP * (rows - 1)) / rows);
  return moments.map(({ scene }, index) => {
    const row = Math.floor(index / columns);
    // The last row may be shorter: it stands in the middle.
    const missing = Math.max(0, (row + 1) * columns - moments.length);
    const left = Math.round(((index % columns) + missing / 2) * (width + GAP));
    // Nothing is cut off where all of the screen counts.
    const height = scene ? tallest : Math.min(tallest, Math.round((width * PAGE.height) / PAGE.width));
    return { left, top: Math.round(row * (tallest + GAP) + (tallest - height) / 2), width, height };
  });
}

export const bytes = (url: string): Buffer => Buffer.from(url.split(',')[1]!, 'base64');

/** What is held and what it works on, in the shape of its cell and within the photograph. */
function nearby({ scene, pointer }: Moment, ratio: number): Box {
  const margin = MARGIN + (pointer ? ROOM_FOR_HAND : 0);
  const { x, y, width, height } = partAround(scene ?? { x: 0, y: 0, ...DESIGN }, ratio, CLOSEST, margin);
  return { left: Math.round(x), top: Math.round(y), width: Math.floor(width), height: Math.floor(height) };
}

function rounded(photo: Sharp, { width, height }: Size): Promise<Buffer> {
  const mask = toSvg(draw(width, height, `<rect width="${width}" height="${height}" rx="${ROUND}"/>`));
  return photo
    .composite([{ input: Buffer.from(mask), blend: 'dest-in' }])
    .png()
    .toBuffer();
}

/** The hand is as large in every picture of a page, however near that is. */
function handIn({ pointer: hand }: Moment, seen: Box, cell: Size): OverlayOptions[] {
  if (!hand) return [];
  const scale = cell.width / seen.width;
  const inCell = ({ x, y }: { x: number; y: number }) => ({ x: (x - seen.left) * scale, y: (y - seen.top) * scale });
  const size = Math.min(LARGEST_HAND, Math.min(cell.width, cell.height) / 260);
  return [{ input: pointer(cell, inCell(hand.at), hand.to && inCell(hand.to), hand.turns, size) }];
}

/** Tools as large as a third of the cell, side by side: within the photograph they may be small, or half hidden. */
async function inCorner(tools: readonly string[], cell: Box): Promise<OverlayOptions[]> {
  const size = Math.round(Math.min(Math.min(cell.width, cell.height) * (tools.length > 1 ? 0.36 : 0.44), (cell.width - 8) / tools.length));
  const disc = `<circle cx="50" cy="50" r="47" fill="#fffaf0" stroke="#f2675c" stroke-width="5"/>`;
  const room = Math.round(size * 0.72);
  const top = cell.top + cell.height - size - 4;
  const discs = tools.map(async (tool, index) => {
    const { data, info } = await sharp(bytes(tool))
      .trim()
      .resize({ width: room, height: room, fit: 'inside' })
      .png()
      .toBuffer({ resolveWithObject: true });
    const left = cell.left + cell.width - 4 - (tools.length - index) * size;
    return [
      { input: Buffer.from(toSvg(draw(100, 100, disc), size / 100)), left, top },
      { input: data, left: left + Math.round((size - info.width) / 2), top: top + Math.round((size - info.height) / 2) },
    ];
  });
  return (await Promise.all(discs)).flat();
}

function badge(number: number): Buffer {
  const figures = [...String(number)].map((figure) => digits[`digit-${figure}`]!);
  const scale = figures.length > 1 ? 0.52 : 0.74;
  const width = figures.reduce((sum, { width: own }) => sum + own, 0) * scale;
  let x = (BADGE - width) / 2;
  const writing = figures.map((figure) => {
    const markup = place(figure, x, (BADGE - figure.height * scale) / 2, scale);
    x += figure.width * scale;
    return markup;
  });
  const disc = `<circle cx="30" cy="30" r="28" fill="#ffe27a" stroke="#fff7ea" stroke-width="4"/>`;
  return Buffer.from(toSvg(draw(BADGE, BADGE, disc + writing.join(''))));
}
