import { Texture } from 'pixi.js';
import { expect, it } from 'vitest';
import { Node, scenes, SpriteFrame, touches, type Place } from '../../../engine';
import { events } from '../../core/event/events';
import { onScreen, openLevel, pass } from '../storage/little-level';
import { CuttingBoard } from './cutting-board';

const draw = (from: Place, end: Place): void => {
  touches.press(1, onScreen(from));
  touches.move(1, onScreen(end));
  touches.lift(1, onScreen(end));
  pass(0.2);
};

/** A picture of 100 by 100 in the middle, and a plate to its right. */
function layBoard(): { board: CuttingBoard; weighed: number[] } {
  openLevel({});
  const [node, plate] = [new Node('board'), new Node('plate')];
  const weighed: number[] = [];
  node.setSize(600, 300);
  node.position = onScreen([0, 0]);
  node.addChild(plate);
  plate.setSize(120, 120);
  plate.position = { x: 200, y: 0 };
  const board = node.addComponent(CuttingBoard);
  Object.assign(board, { plate, picture: new SpriteFrame('cake', Texture.WHITE, 100, 100) });
  events.on('sendQieGao', board, ({ gra }) => weighed.push(gra));
  events.on('outQieGao', board, ({ gra }) => weighed.push(-gra));
  scenes.root.addChild(node);
  return { board, weighed };
}

const sharesOf = ({ parts }: CuttingBoard): number[] => parts.map(({ area }) => area / 10_000).sort();

it.each([
  ['all the way through', [20, 100], [20, -100], [0.3, 0.7]],
  ['into the picture, but not out of it', [-100, 80], [0, 0], [1]],
  ['beside it', [-100, 100], [-100, -100], [1]],
  ['from the plate', [200, 0], [-100, 0], [1]],
] as const)('cuts what a swipe crosses %s', (_, from, end, shares) => {
  const { board } = layBoard();
  draw(from, end);
  expect(sharesOf(board)).toEqual(shares.map((share) => expect.closeTo(share)));
});

it('cuts every part that lies in the way', () => {
  const { board } = layBoard();
  draw([0, 100], [0, -100]);
  draw([-100, 0], [100, 0]);
  expect(sharesOf(board)).toEqual([0.25, 0.25, 0.25, 0.25].map((share) => expect.closeTo(share, 1)));
});

it('weighs a part once as it comes onto the plate, and once as it leaves it', () => {
  const { board, weighed } = layBoard();
  draw([20, 100], [20, -100]);
  draw([40, 0], [200, 0]);
  draw([200, 0], [190, 0]);
  draw([190, 0], [-100, 0]);
  expect(board.parts).toHaveLength(2);
  expect(weighed).toEqual([30_000, -30_000]);
});

it('cuts itself from side to side, and loses nothing', () => {
  const { board } = layBoard();
  board.doSplit();
  expect(board.parts.length).toBeGreaterThan(15);
  expect(sharesOf(board).reduce((sum, share) => sum + share)).toBeCloseTo(1);
});
