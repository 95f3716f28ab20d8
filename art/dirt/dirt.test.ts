import sharp from 'sharp';
import { expect, it } from 'vitest';
import { toSvg, type Picture } from '../picture';
import { bar } from '../shapes';
import { paint } from '../style';
import { grades, over, type Dirt } from './index';
import { kinds } from './kinds';

const thing = paint(300, 220, bar(10, 10, 280, 200, 40, '#4fb3b5'));
const face = [150, 110, 50, 40] as const;

/** How much of the thing shows through at each place, from 0 to 1. */
async function opacities(picture: Picture): Promise<number[]> {
  const { data } = await sharp(Buffer.from(toSvg(picture, 0.5)))
    .extractChannel('alpha')
    .raw()
    .toBuffer({ resolveWithObject: true });
  return [...data].map((alpha) => alpha / 255);
}
const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);

const names = Object.keys(kinds) as Dirt['kind'][];

it.each(names)('%s leaves a good part of the thing free, and its face', async (kind) => {
  const [body, dirt] = await Promise.all([thing, over(thing, { kind, covers: 0.9, size: 0.6, spares: [face] })].map(opacities));
  expect(sum(dirt!) / sum(body!)).toBeLessThan(0.68);
  if (kind === 'haze') return;
  const isOnFace = (index: number) => Math.hypot(((index % 150) - face[0] / 2) / (face[2] / 2), (Math.floor(index / 150) - face[1] / 2) / (face[3] / 2)) < 0.6;
  expect(Math.max(...dirt!.filter((_, index) => isOnFace(index)))).toBeLessThan(0.1);
});

it.each(names)('less %s lies where there was some before', async (kind) => {
  const [before, after] = await Promise.all(grades(thing, [1, 0.4], { kind, covers: 0.5, size: 0.6 }).map(opacities));
  expect(sum(after!)).toBeLessThan(sum(before!) * 0.75);
  const isNew = after!.filter((opacity, index) => opacity > 0.5 && before![index]! < 0.1);
  expect(isNew.length / after!.length).toBeLessThan(0.01);
});
