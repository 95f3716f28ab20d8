import { expect, it } from 'vitest';
import { node, type Node } from '../../../engine';
import { box, drag, openLevel } from '../../gameform/storage/little-level';
import type { StorageMap } from '../../gameform/storage/storage-map';
import { levelBindItem } from './bind-item';
import { levelBookItem } from './book-item';

const thing = (map: StorageMap, name: string): Node => map.showItemNode.child(name)!;
const placeOf = ({ x, y }: Node): number[] => [Math.round(x), Math.round(y)];

it('rides on what it is bound to', () => {
  const map = openLevel({
    things: [box('bag', [0, 0]), box('charm', [-300, 0])],
    kinds: ({ showItemNode }) => ({
      charm: { item: levelBindItem, rules: { fixed: true }, data: { bindNode: showItemNode.child('bag'), bindAddPos: { x: 10, y: -40 } } },
    }),
  });
  drag(thing(map, 'charm'), [60, 0]);
  drag(thing(map, 'bag'), [200, 100]);
  expect(placeOf(thing(map, 'charm'))).toEqual([210, 60]);
  expect(map.itemNumCur).toBe(1);
});

it('stands a book on its shelf by the spine', () => {
  const map = openLevel({
    things: [box('1', [-300, 0], [node('book', { at: [80, 0], size: [20, 80] })])],
    places: [box('1', [150, 0])],
    kinds: ({ view }) => ({ 1: { item: levelBookItem, rules: { goesHome: true, fixed: true }, data: { bookNode: view.child('area') } } }),
  });
  const book = thing(map, '1');
  drag(book, [150, 0]);
  expect([map.itemNumCur, ...placeOf(book)]).toEqual([0, -300, 0]);
  drag(book, [100, 0]);
  expect([map.itemNumCur, book.child('book')!.x]).toEqual([1, 50]);
});
