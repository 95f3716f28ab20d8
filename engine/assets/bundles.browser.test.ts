import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { display } from '../draw/display';
import { countOpaque, readPixels } from '../draw/pixels';
import { Sprite } from '../draw/sprite';
import { advance } from '../frame';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { bundles } from './bundles';
import { frames } from './frames';

function blackSquare(): Promise<Blob> {
  const canvas = new OffscreenCanvas(10, 10);
  canvas.getContext('2d')!.fillRect(0, 0, 10, 10);
  return canvas.convertToBlob();
}

const files: Record<string, () => Promise<BodyInit>> = {
  'index.json': async () => '{"toys":"toys.json"}',
  'toys.json': async () =>
    '{"pages":[{"file":"toys.png","size":[10,10]},{"file":"more.png","size":[10,10],"late":"soon"}],' +
    '"frames":{"ball":[0,0,0,10,10,0,0,10,10,1],"kite":[1,0,0,10,10,0,0,10,10,1]}}',
  'toys.png': blackSquare,
  'more.png': blackSquare,
};
let isOnline = true;

beforeAll(async () => {
  await display.open(document.body.appendChild(document.createElement('canvas')), 0);
  vi.spyOn(window, 'fetch').mockImplementation(async (file) => {
    if (!isOnline) throw new TypeError('offline');
    return new Response(await files[String(file).replace('./', '')]!());
  });
  bundles.define('toys', async () => ({ data: { 'rules/one': 1 } }));
});

afterEach(() => bundles.release('toys'));

it('fails for all who wait, tries again when asked again, and tells everyone how far it is', async () => {
  isOnline = false;
  const results = await Promise.allSettled([bundles.load('toys'), bundles.load('toys')]);
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  isOnline = true;
  const told = [vi.fn(), vi.fn()];
  const [one, other] = await Promise.all(told.map((progress) => bundles.load('toys', progress)));
  expect(one).toBe(other);
  for (const progress of told)
    expect(progress.mock.calls).toEqual([
      [1, 2],
      [1, 1],
    ]);
  expect([one!.folder('rules', 'json'), one!.folder('nothing', 'json')]).toEqual([[1], []]);
  await expect(one!.load('two', 'json')).rejects.toThrow('two');
});

it('has pictures that come later from the start; what shows them shows nothing until they are in', async () => {
  await bundles.load('toys');
  const node = new Node();
  node.addComponent(Sprite).frame = frames.get('kite', 'toys');
  scenes.root.addChild(node);
  display.draw();
  expect([node.width, countOpaque(readPixels(node))]).toEqual([10, 0]);
  await bundles.loadRest();
  expect(countOpaque(readPixels(node))).toBe(100);
});

it('frees its pictures when released, but for those that something shows', async () => {
  advance(2);
  await bundles.load('toys');
  const node = new Node();
  const sprite = node.addComponent(Sprite);
  sprite.frame = frames.get('ball', 'toys');
  scenes.root.addChild(node);
  display.draw();
  const { source } = sprite.frame!.texture;
  const isInMemory = () => display.renderer.texture.managedTextures.includes(source);
  expect(isInMemory()).toBe(true);
  bundles.release('toys');
  await vi.waitFor(() => expect(isInMemory()).toBe(false));
  expect([frames.in('toys', 'ball'), countOpaque(readPixels(node))]).toEqual([null, 100]);
  const closed = vi.spyOn(ImageBitmap.prototype, 'close');
  advance(2);
  expect([closed.mock.calls.length, countOpaque(readPixels(node))]).toEqual([0, 100]);
  node.destroy();
  await bundles.load('toys');
  bundles.release('toys');
  await vi.waitFor(() => {
    advance(2);
    expect(closed).toHaveBeenCalledTimes(1);
  });
});
