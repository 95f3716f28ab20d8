import { within } from '../../gameform/items/fits';
import type { Thing } from '../../gameform/storage/things';
import { BOARD, boards, cabinet, PITCH, post } from './sizes';

/** Everything comes out of the basket, and has to be brought close to its place. */
const loose: Pick<Thing, 'lies' | 'fits'> = { lies: [0, 0], fits: within(50) };

/** In a row: names with their heights, as far apart as their share of the room is wide. */
function standing(floor: number, row: readonly (readonly [shows: string, width: number, height: number])[]): Thing[] {
  const room = cabinet.right - cabinet.frame - post.to;
  const gap = (room - row.reduce((sum, [, width]) => sum + width, 0)) / (row.length + 1);
  let x: number = post.to;
  return row.map(([shows, width, height]) => {
    x += gap + width;
    return { shows, place: [x - width / 2, floor + height / 2 - 2], ...loose };
  });
}

const [upper] = boards.shelves;
const floor = cabinet.bottom + cabinet.frame;
const inRack = (post.from + cabinet.left + cabinet.frame) / 2;

const wines = [0, 1, 2, 3].map((row): Thing => ({
  shows: 'redWine',
  name: 'redWine',
  place: [inRack, boards.rack + PITCH * (row + 0.5)],
  stands: 90,
  ...loose,
}));

const glasses = [0, 1, 2, 3, 4].map((column): Thing => ({
  shows: 'wineGlass',
  name: 'wineGlass',
  place: [post.to + 49 + column * 100, upper - BOARD - 56],
  stands: 180,
  ...loose,
}));

export const things: readonly Thing[] = [
  ...wines,
  { shows: 'keg', place: [inRack, floor + 78], ...loose },
  ...standing(upper, [
    ['whiteWine', 48, 136],
    ['rose', 52, 128],
    ['champagne', 58, 138],
    ['gin', 62, 118],
    ['cherry', 66, 106],
    ['whisky', 66, 122],
  ]),
  ...glasses,
  ...standing(floor, [
    ['shaker', 64, 124],
    ['martini', 96, 106],
    ['iceBucket', 112, 110],
    ['tumbler', 76, 78],
    ['mug', 96, 94],
  ]),
];
