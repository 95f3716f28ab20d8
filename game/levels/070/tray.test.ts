import { beforeEach, expect, it } from 'vitest';
import { Node, scenes } from '../../../engine';
import { drag, openScene, pass } from '../../gameform/storage/little-level';
import { levelMap70 } from './map';
import { level70 } from './scene';
import { Snack } from './snack';
import { CELL, shapes, type Cells } from './snacks';
import { Tray } from './tray';

let tray: Tray;

beforeEach(() => {
  scenes.root.destroyChildren();
  const node = new Node('tray');
  scenes.root.addChild(node);
  for (let index = 0; index < 9; index++) {
    const cell = new Node('cell');
    cell.setSize(CELL, CELL);
    cell.position = { x: (index % 3) * CELL, y: -Math.floor(index / 3) * CELL };
    node.addChild(cell);
  }
  tray = node.addComponent(Tray);
});

/** Its middle is so many cells from the middle of the first one. */
function snack(cells: Cells, column: number, row: number, angle = 0): Snack {
  const node = new Node('snack');
  scenes.root.addChild(node);
  const item = Object.assign(node.addComponent(Snack), { cells, tray });
  Object.assign(node, { angle, position: { x: column * CELL, y: -row * CELL } });
  return item;
}

it.each([
  ['snaps onto the cells below it', shapes.berries, 0.6, 0.4, 0, true],
  ['fits turned', shapes.dango, 0.1, 1.1, 90, true],
  ['that sticks out is not taken', shapes.dango, 2, 0, 0, false],
])('a snack %s', (_, cells, column, row, angle, fits) => {
  const item = snack(cells, column, row, angle);
  expect(tray.take(item)).toBe(fits);
  expect(tray.holds(item)).toBe(fits);
});

it('lies only where all of its cells are free, and gives them free again', () => {
  const rows = [0, 1, 2].map((row) => snack(shapes.dango, 1, row));
  expect(rows.map((row) => tray.take(row))).toEqual([true, true, true]);
  expect(tray.take(snack(shapes.egg, 1, 1))).toBe(false);
  tray.free(rows[1]!);
  expect(tray.take(snack(shapes.dango, 1, 0.4))).toBe(false);
  expect(tray.take(snack(shapes.dango, 1, 0.6))).toBe(true);
});

it('tells what would fit when it is turned', () => {
  for (const column of [0, 1]) tray.take(snack(shapes.dango, column, 1, 90));
  const rice = snack(shapes.riceBalls, 2, 0.5);
  expect(tray.take(rice)).toBe(false);
  expect(tray.hasRoom(rice, 1)).toBe(true);
  expect(tray.hasRoom(snack(shapes.toast, 1.5, 0.5), 1)).toBe(false);
});

it('goes home when it is tapped in the box', () => {
  const map = openScene(level70, levelMap70, 70);
  map.willShow({});
  map.onShow();
  pass(1.1);
  const spoon = map.showItemNode.need('spoon');
  const home = spoon.position;
  drag(spoon, [-42, 42]);
  pass(0.5);
  expect(spoon.getComponent(Snack)!.isCounted).toBe(true);
  drag(spoon, [spoon.x, spoon.y]);
  pass(0.5);
  expect([spoon.getComponent(Snack)!.isCounted, spoon.position, spoon.angle]).toEqual([false, home, 90]);
});
