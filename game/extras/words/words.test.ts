import { afterEach, expect, it, vi } from 'vitest';
import { clock, Mask, Node, node, scenes, seedRandom } from '../../../engine';
import { box, openLevel, pass, press, letGo } from '../../gameform/storage/little-level';
import { GameUtil } from './game-util';
import { TouchChachu } from './touch-chachu';
import { levelLayoutPutItem } from './word-tile';

afterEach(() => void vi.restoreAllMocks());

it('goes into the row with one tap and back with the next, and turns under a finger that stays', () => {
  const map = openLevel({
    things: [box('tea', [-300, 0], [node('tea'), node('coffee', { hidden: true })])],
    places: [box('tea', [50, 0])],
    kinds: () => ({ tea: null }),
  });
  map.itemNumTotal = 3;
  const tile = map.showItemNode.child('tea')!;
  const row = new Node('row');
  map.view.addChild(row);
  const item = Object.assign(tile.addComponent(levelLayoutPutItem), { wordLayout: row, pun: 'coffee' });
  item.setData({ uuid: map.node.uuid });
  const tap = (seconds: number): void => {
    press(tile);
    pass(seconds);
    letGo([-300, 0]);
  };
  tap(1);
  expect([tile.parent!.name, map.itemNumCur, item.myname]).toEqual(['row', 1, 'tea']);
  item.onTouchEnd();
  expect([tile.parent!.name, tile.x, map.itemNumCur]).toEqual(['showItemNode', -300, 0]);
  tap(3.1);
  expect([item.myname, tile.need('coffee').active]).toEqual(['coffee', true]);
  item.resetPos();
  expect([item.myname, map.itemNumCur]).toEqual(['tea', 0]);
});

it('rubs out what the finger covers, and only inside the outline', () => {
  const [area, holder] = [new Node('area'), new Node('mask')];
  area.setSize(100, 50);
  for (const one of [area, holder]) scenes.root.addChild(one);
  const rubber = Object.assign(area.addComponent(TouchChachu), { mask: holder.addComponent(Mask), chachutag: area });
  rubber.createRect();
  expect(rubber.maxLen).toBe(50);
  rubber.startTouchMove({ x: 0, y: 0 }, 1, 50, 0);
  const left = rubber.rects.length;
  expect([left < 50, rubber.mask.strokes.count]).toEqual([true, 1]);
  rubber.startTouchMove({ x: 0, y: 0 }, 2, 200, 200);
  expect([rubber.rects.length, rubber.mask.strokes.count]).toEqual([0, 2]);
  rubber.outline = [{ x: -50, y: -25 }, { x: 0, y: -25 }, { x: 0, y: 25 }, { x: -50, y: 25 }]; // prettier-ignore
  rubber.resetGra();
  expect([rubber.maxLen, rubber.mask.strokes.count]).toEqual([25, 0]);
  // A stripe, thinner than what it is measured with.
  rubber.outline = [{ x: -50, y: 3 }, { x: 50, y: 3 }, { x: 50, y: 6 }, { x: -50, y: 6 }]; // prettier-ignore
  rubber.resetGra();
  expect(rubber.maxLen).toBe(10);
});

it('tells times, chances and places', () => {
  seedRandom(1);
  expect([3725, 65, 5, 0].map((seconds) => GameUtil.getFormatBySecond(seconds))).toEqual(['01:2:05', '1:05', '00:05', '00:00:00']);
  expect(GameUtil.getFormatBySecond(65, 2)).toBe('1分05秒');
  vi.spyOn(clock, 'date').mockReturnValue(new Date(2024, 2, 7, 21, 30));
  expect(['20:00-22:00', '22:00-20:00', '8:00-9:30', '00', ''].map(GameUtil.judgeTime)).toEqual([true, true, false, true, true]);
  const drawn = Array.from({ length: 50 }, () => GameUtil.limitInteger(0, 1));
  expect([...new Set(drawn)].sort()).toEqual([0, 1]);
});

it.each([
  ['what the server says', 200, '{"a":1}', { a: 1 }],
  ['-1 where it refuses', 500, '{}', -1],
  ['-1 where nobody can read it', 200, '<html>', -1],
])('answers with %s', async (_, status, text, expected) => {
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(text, { status }));
  expect(await new Promise((done) => GameUtil.requestData(done, 'https://words.test'))).toEqual(expected);
});
