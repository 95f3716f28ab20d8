import { beforeEach, expect, it } from 'vitest';
import { advance, Node, scenes, touches, type Point } from '../../../engine';
import type { gameEntry } from '../../core/game-entry';
import { publishLite } from '../../core/lite';
import { holesOf, type Hole } from './holes';
import { kindOf } from './kinds';
import { levelNailItem } from './nail-item';

/** A board with room for a peg in every hole; the holes of a row are 66 apart, the rows 65. */
let board: Node;
let nail: Record<string, Hole>;

const child = (parent: Node, name: string, { x, y }: Point, width: number, height: number): Node => {
  const node = new Node(name);
  node.setSize(width, height);
  node.position = { x, y };
  parent.addChild(node);
  return node;
};

beforeEach(() => {
  scenes.root.destroyChildren();
  touches.setRoot(scenes.root);
  board = child(scenes.root, 'view', { x: 600, y: 400 }, 480, 400);
  nail = holesOf(board);
  publishLite({
    audio: null,
    myGame: { isLevelOver: false, currentLevelMap: { view: board, isDecided: false, mMapPosData: { nail } } },
  } as unknown as gameEntry);
});

/** Lets go of it so far from a point of the board. */
function drop(thing: Node, { x, y }: Point, dx = 0, dy = 0): void {
  touches.press(1, thing.worldPosition);
  const place = board.toWorld({ x: x + dx, y: y + dy });
  touches.move(1, place);
  touches.lift(1, place);
  advance(0.1);
}

function peg(at: Point): Node {
  const node = child(board, 'peg', at, 20, 20);
  node.addComponent(levelNailItem).setData({});
  return node;
}

it('puts a peg into a free hole within reach, and back where it stood when there is none', () => {
  const first = peg({ x: 0, y: -300 });
  const second = peg({ x: 60, y: -300 });
  drop(first, nail['2-3']!.pos, 15, -12);
  expect(first.position).toEqual(nail['2-3']!.pos);
  drop(second, nail['2-3']!.pos, 5);
  expect(second.position).toEqual({ x: 60, y: -300 });
  drop(first, nail['2-3']!.pos, 33, 0);
  expect(first.position).toEqual(nail['2-3']!.pos);
});

it('hangs a board only on all of its pegs, which it keeps', () => {
  const pegs = [4, 5, 6].map((column) => peg({ x: column * 40, y: -300 }));
  for (const [index, one] of pegs.entries()) drop(one, nail[`${index + 4}-2`]!.pos);
  const slot = child(board, 'needNail1', { x: 150, y: -50 }, 300, 60);
  slot.active = false;
  const plank = child(board, 'needNail1', { x: -300, y: 0 }, 300, 60);
  const { item, rules, data } = kindOf(plank.name, null);
  Object.assign(plank.addComponent(item), rules).setData({ targetNodeArr: [slot], ...data });

  drop(plank, slot.position);
  expect(plank.position).toEqual({ x: -300, y: 0 });

  drop(peg({ x: 0, y: 300 }), nail['7-2']!.pos);
  drop(plank, slot.position);
  expect(plank.position).toEqual(slot.position);

  drop(pegs[0]!, nail['0-0']!.pos);
  expect(pegs[0]!.position).toEqual(nail['4-2']!.pos);
});
