import { beforeEach, expect, it, vi } from 'vitest';
import { advance, instantiate, scenes, touches, type Node, type Point } from '../../../engine';
import { EntityModule } from '../../core/entity/entity-module';
import type { gameEntry } from '../../core/game-entry';
import { publishLite } from '../../core/lite';
import { levelMap3 } from './map';
import { bubblePrefab, level3 } from './scene';

let map: levelMap3;
let picture: Node;

const frames = (count: number) => {
  for (let frame = 0; frame < count; frame++) advance(1 / 60);
};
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
  frames(2);
}

// There are no pictures here, and each would be missed.
vi.spyOn(console, 'warn').mockImplementation(() => {});

beforeEach(() => {
  touches.cancelAll();
  touches.setRoot(scenes.root);
  scenes.root.destroyChildren();
  const entity = new EntityModule();
  entity.addPrefab('bubbleItem', bubblePrefab);
  publishLite({ myGame: {}, data: { getIsCatMoodMax: () => true }, entity } as unknown as gameEntry);
  const root = instantiate(level3);
  // Without pictures, things have no size of their own.
  for (const holder of ['showItemNode', 'hideItemNode']) for (const thing of root.find(holder)!.children) thing.setSize(120, 120);
  root.position = { x: 667, y: 375 };
  scenes.root.addChild(root);
  map = root.getComponent(levelMap3)!;
  picture = map.showItemNode.child('bubble1')!;
  map.willShow();
  map.onShow();
  frames(70);
  tap(picture.worldPosition);
  frames(50);
});

it('wraps the picture again when the bubbles are left too early, and keeps what was popped', () => {
  expect(fullCells()).toHaveLength(45);
  tap(fullCells()[0]!.worldPosition);
  tap({ x: 20, y: 20 });
  frames(20);
  expect([map.bubbleNode.active, picture.child('泡泡纸')!.active]).toEqual([false, true]);
  tap(picture.worldPosition);
  frames(50);
  expect(fullCells()).toHaveLength(44);
});

it('pops under a fast finger, of which little is heard, and counts the picture only after the flowers', () => {
  touches.press(1, cells()[0]!.worldPosition);
  for (const cell of cells().filter((_, index) => [0, 14].includes(index % 15))) touches.move(1, cell.worldPosition);
  touches.cancel(1);
  frames(65);
  expect(map.bubbleNode.active).toBe(false);

  hang();
  expect(map.itemNumCur).toBe(0);
  map.itemNumCur = 2;
  hang();
  expect(map.itemNumCur).toBe(3);
});
