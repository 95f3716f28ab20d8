import { expect, it, vi } from 'vitest';
import { node, part, Sprite, type Node, type NodeSpec } from '../../../engine';
import { Lite } from '../../core/lite';
import { drag, letGo, moveTo, openLevel, pass, press } from '../../gameform/storage/little-level';
import { level14Item } from './block';
import { HEIGHT, places, WIDTHS, type Shape } from './tower';

const block = (shape: Shape, x: number): NodeSpec =>
  node(String(shape), { at: [x, -300], size: [WIDTHS[shape], HEIGHT], with: [part(level14Item)] }, [
    node('face', { with: [part(Sprite)] }),
  ]);

/** Two narrow blocks and a wide one before an empty tower. */
function open() {
  const map = openLevel({
    id: 14,
    things: [block(1, -500), block(1, -300), block(2, 300)],
    places: places.map(({ shape, at }) => node(String(shape), { at, size: [WIDTHS[shape], HEIGHT] })),
  });
  const put = (thing: Node, place: number, aside = 0): void => {
    const [x, y] = places[place]!.at;
    drag(thing, [x + aside, y]);
  };
  return { map, blocks: map.showItemNode.children, put };
}

it.each([
  ['holds on the table', 0, 45, 1, false],
  ['topples when it is put down carelessly', 0, 47, 0, true],
  ['goes home from farther away', 0, 62, 0, false],
  ['topples with nothing under it', 4, 0, 0, true],
])('a block %s', (_, place, aside, count, falls) => {
  const { map, blocks, put } = open();
  put(blocks[0]!, place, aside);
  expect([map.itemNumCur, blocks[0]!.x === -500]).toEqual([count, !falls && count === 0]);
  pass(2.1);
  expect(Lite.myGame.isLevelOver).toBe(falls);
});

it('frightens the others while it is held over a place in the air', () => {
  const { blocks } = open();
  const [held, other] = blocks;
  const shown = vi.spyOn(other!.getComponent(level14Item)!, 'show');
  press(held!);
  for (const place of [4, 0]) moveTo(places[place]!.at);
  letGo(places[0]!.at);
  expect(shown.mock.calls.flat()).toEqual(['scared', 'asleep']);
});

it('takes the nearest place, and stays there while it carries another', () => {
  const { map, blocks, put } = open();
  const [lower, upper, wide] = blocks;
  put(wide!, 2, -40);
  expect(wide!.x).toBe(places[2]!.at[0]);
  put(lower!, 0);
  put(upper!, 4);
  put(lower!, 3);
  expect([map.itemNumCur, lower!.x]).toEqual([3, places[0]!.at[0]]);
});

it('comes down with the whole tower, and cannot be touched any more', () => {
  const { map, blocks, put } = open();
  const [first, second] = blocks;
  put(first!, 0);
  put(second!, 7);
  pass(1.5);
  press(first!);
  letGo([0, 0]);
  expect([map.itemNumCur, first!.y, second!.y]).toEqual([1, -200, -200]);
});
