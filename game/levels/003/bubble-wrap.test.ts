import { beforeEach, expect, it, vi } from 'vitest';
import { touches, type Node, type Point } from '../../../engine';
import { EntityModule } from '../../core/entity/entity-module';
import { Lite } from '../../core/lite';
import { openScene, pass } from '../../gameform/storage/little-level';
import { levelMap3 } from './map';
import { bubblePrefab, level3 } from './scene';

let map: levelMap3;
let picture: Node;

const tap = (point: Point) => {
  touches.press(1, point);
  touches.lift(1, point);
};
const cells = () => map.bubbleNode.child('layout')!.children;
const fullCells = () => cells().filter((cell) => cell.child('full')!.active);

function hang(): void {
  touches.press(1, picture.worldPosition);
  touches.move(1, map.hideItemNode.child('bubble1')!.worldPosition);
  touches.cancel(1);
  pass(1 / 30);
}

// There are no pictures here, and each would be missed.
vi.spyOn(console, 'warn').mockImplementation(() => {});

beforeEach(() => {
  touches.cancelAll();
  map = openScene(level3, levelMap3, 3);
  const entity = new EntityModule();
  entity.addPrefab('bubbleItem', bubblePrefab);
  Object.assign(Lite, { entity });
  // Without pictures, things have no size of their own.
  for (const thing of [...map.showItemNode.children, ...map.hideItemNode.children]) thing.setSize(120, 120);
  picture = map.showItemNode.child('bubble1')!;
  map.willShow();
  map.onShow();
  pass(1.2);
  tap(picture.worldPosition);
  pass(0.85);
});

it('wraps the picture again when the bubbles are left too early, and keeps what was popped', () => {
  expect(fullCells()).toHaveLength(45);
  tap(fullCells()[0]!.worldPosition);
  tap({ x: 20, y: 20 });
  pass(1 / 3);
  expect([map.bubbleNode.active, picture.child('泡泡纸')!.active]).toEqual([false, true]);
  tap(picture.worldPosition);
  pass(0.85);
  expect(fullCells()).toHaveLength(44);
});

it('pops under a fast finger, of which little is heard, and counts the picture only after the flowers', () => {
  touches.press(1, cells()[0]!.worldPosition);
  for (const cell of cells().filter((_, index) => [0, 14].includes(index % 15))) touches.move(1, cell.worldPosition);
  touches.cancel(1);
  pass(1.1);
  expect(map.bubbleNode.active).toBe(false);

  hang();
  expect(map.itemNumCur).toBe(0);
  map.itemNumCur = 2;
  hang();
  expect(map.itemNumCur).toBe(3);
});
