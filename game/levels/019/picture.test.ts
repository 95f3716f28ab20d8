import { expect, it } from 'vitest';
import { touches, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { openScene, pass } from '../../gameform/storage/little-level';
import { levelMap19 } from './map';
import { level19 } from './scene';

it('is painted once it is put together, and comes alive when every piece lies and every stroke is dry', () => {
  const map = openScene(level19, levelMap19, 19);
  const pieces = map.showItemNode.children.filter(({ name }) => name !== '画笔');
  // Pictures, and with them their sizes, are not there.
  for (const piece of pieces) piece.setSize(40, 40);
  map.willShow({});
  map.onShow();
  pass(1.2);
  const drag = (piece: Node, [x, y]: readonly [number, number]): void => {
    const goal = map.view.toWorld({ x, y });
    touches.press(1, piece.worldPosition);
    touches.move(1, goal);
    touches.lift(1, goal);
    pass(0.5);
  };
  const putBack = (piece: Node): void => {
    const { x, y } = map.hideItemNode.children.find(({ name }) => name === piece.name)!;
    drag(piece, [x, y]);
  };
  const marks = map.markNode.children;
  const paint = (mark: Node): void => map.paint(mark.worldPosition);

  for (const piece of pieces.slice(1)) putBack(piece);
  marks.forEach(paint);
  expect(marks.some(({ active }) => active)).toBe(false);

  putBack(pieces[0]!);
  paint(marks[0]!);
  pass(1.9);
  expect(map.itemNumCur).toBe(pieces.length);
  pass(0.2);
  expect(map.itemNumCur).toBe(pieces.length + 1);

  // Lifted after the first stroke, a piece stops nobody, but it is missed at the end.
  drag(pieces[0]!, [500, -200]);
  marks.forEach(paint);
  pass(4);
  expect([map.itemNumTotal - map.itemNumCur, map.isDecided]).toEqual([1, false]);
  putBack(pieces[0]!);
  expect([map.isDecided, Lite.myGame.isLevelOver]).toEqual([true, false]);
  pass(3.3);
  expect(Lite.myGame.isLevelOver).toBe(true);
});
