import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { draw, place, type Pictures } from '../../art/picture';
import { buildBundle, readManifest } from './build';
import { publish } from './publish';
import { drawings } from './sources';

const square = (fill: string) =>
  draw(20, 20, `<linearGradient id="fill"><stop stop-color="${fill}"/></linearGradient><rect width="20" height="20" fill="url(#fill)"/>`);

/** A red square far from the middle of its picture, and a blue one that fills its own. */
const pictures = (): Pictures => ({ far: draw(100, 60, place(square('#f00'), 70, 30)), full: { ...square('#00f'), density: 1 } });

let folder: string;
beforeEach(() => (folder = mkdtempSync(join(tmpdir(), 'pictures-'))));
afterEach(() => rmSync(folder, { recursive: true }));

/** The colours of a picture at some points, in its own units, found the way the game finds them: on the large page, and on the small one. */
async function colours(manifest: string, name: string, ...points: [x: number, y: number][]): Promise<string[][]> {
  const { pages, frames } = readManifest(manifest, folder);
  const [page, x, y, w, h, offsetX, offsetY, , , density] = frames[name]!;
  const { file, small = file } = pages[page]!;
  const look = async (name: string, scale: number): Promise<string[]> => {
    const { data, info } = await sharp(join(folder, name)).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
    return points.map((point) => {
      const [px, py] = [(point[0] - offsetX) * density, (point[1] - offsetY) * density];
      const at = (Math.floor((y + py) * scale) * info.width + Math.floor((x + px) * scale)) * 4;
      if (px < 0 || py < 0 || px >= w || py >= h || data[at + 3]! < 128) return 'clear';
      return data[at]! > 200 ? 'red' : data[at + 2]! > 200 ? 'blue' : 'other';
    });
  };
  return [await look(file, 1), await look(small, small === file ? 1 : 0.5)];
}

it('finds every point of a picture again, whatever was cut off and however densely it was drawn', async () => {
  const manifest = await buildBundle('test', drawings(pictures()), folder);

  const { frames } = readManifest(manifest, folder);
  expect(frames.far!.slice(3)).toEqual([42, 42, 69.5, 29.5, 100, 60, 2]);
  expect(frames.full!.slice(3)).toEqual([20, 20, 0, 0, 20, 20, 1]);
  const far = ['clear', 'red', 'red', 'clear', 'clear'];
  expect(await colours(manifest, 'far', [68, 40], [71, 31], [88, 48], [91, 40], [5, 5])).toEqual([far, far]);
  expect(await colours(manifest, 'full', [0, 0], [19, 19])).toEqual([
    ['blue', 'blue'],
    ['blue', 'blue'],
  ]);
});

it('changes names only with the pictures, and leaves no old file behind', async () => {
  const build = async (drawn: Pictures) => {
    publish({ test: await buildBundle('test', drawings(drawn), folder) }, ['test'], folder);
    return readdirSync(folder);
  };
  const first = await build(pictures());
  // The index, the manifest, the fine page in two sizes, and the soft one.
  expect(first).toHaveLength(5);
  expect(await build(pictures())).toEqual(first);

  const changed = await build({ ...pictures(), full: { ...square('#0f0'), density: 1 } });
  expect(changed.filter((file) => !first.includes(file))).toHaveLength(2);
  expect(changed).toHaveLength(5);
});

it('names a picture that no phone could show', async () => {
  const huge = { ...square('#f00'), width: 1100, markup: '<rect width="1100" height="20"/>' };
  await expect(buildBundle('test', drawings({ huge }), folder)).rejects.toThrow('"huge" is too large: 2200 × 40 pixels');
});
