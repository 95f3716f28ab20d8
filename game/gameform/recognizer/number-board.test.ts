import { beforeEach, expect, it, vi } from 'vitest';
import { advance, make, Node, scenes, touches } from '../../../engine';
import { drawn } from './curve';
import { numberBoard } from './number-board';
import { NumberRecognizer } from './number-recognizer';
import type { RecognizeResult } from './point-cloud-recognizer';
import { TouchGraphics } from './touch-graphics';

const SEVEN = '0,200 160,200! 60,0';
const FOUR = '40,200 0,80! 160,80 | 110,180 110,0';

let board: Node;
let recognizer: NumberRecognizer;
let heard: string[];

/** Draws strokes `pause` seconds apart. */
function write(path: string, pause = 0.2): void {
  for (const stroke of drawn(path)) {
    touches.press(1, stroke[0]!);
    for (const point of stroke) touches.move(1, point);
    touches.lift(1, stroke.at(-1)!);
    advance(pause);
  }
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  scenes.root.destroyChildren();
  touches.setRoot(scenes.root);
  board = make(numberBoard('numberBoard', { size: [1000, 1000] }));
  recognizer = board.findComponent(NumberRecognizer)!;
  heard = [];
  board.events.on('recognizer', ({ Name }: RecognizeResult) => heard.push(Name));
  scenes.root.addChild(board);
  advance(0);
});

it('reports a clear digit as soon as the finger lifts, and nothing for a tap', () => {
  write('50,50', 2);
  expect(heard).toEqual([]);
  write(SEVEN, 0);
  expect(heard).toEqual(['7']);
});

it('waits for the second stroke of a 4, however long, and reads both together', () => {
  const [first, second] = FOUR.split(' | ') as [string, string];
  write(first, 10);
  expect(heard).toEqual([]);
  write(second, 0);
  expect(heard).toEqual(['4']);
});

it.each([
  ['4', '110,0 110,200! 0,80! 160,80'],
  ['5', '160,200 20,200! 10,110! 90,125 160,70 110,5 0,15'],
])('waits for nothing when a %s is complete in one stroke', (digit, path) => {
  write(path, 0);
  expect(heard).toEqual([digit]);
});

it('reports a doubtful digit after a second, unless the board is wiped or a second stroke comes', () => {
  recognizer.threshold = 0;
  write(SEVEN, 0.9);
  expect(heard).toEqual([]);
  advance(0.2);
  expect(heard).toEqual(['7']);
  write(SEVEN);
  board.events.emit('clearNumBoard');
  advance(2);
  expect(heard).toEqual(['7']);
  write(FOUR, 0.5);
  expect(heard).toEqual(['7', '4']);
});

it.each([
  ['the bar of a 7 is no digit', `${SEVEN} | 50,110 130,116`, '7'],
  ['nor is the foot of a 1', '0,150 60,200! 60,0 | 10,4 120,0', '1'],
  ['a 5 may get its hat first', '20,200 160,200 | 20,200 10,110! 90,125 160,70 110,5 0,15', '5'],
  ['a ring may be the head of an 8', '70,200 20,150 70,110 120,150 70,200 | 70,110 10,60 70,0 130,60 70,110', '8'],
  ['or of a 9', '110,150 60,200 10,150 60,100 110,150 | 115,195 110,0', '9'],
])('reads digits in pieces: %s', (_, path, digit) => {
  write(path);
  advance(2);
  expect(heard.join('')).toBe(digit);
});

it('does not forget a digit when the next stroke is taken away', () => {
  write('70,200 10,150 10,50 70,0 130,50 130,150 70,200', 0);
  touches.press(1, { x: 400, y: 100 });
  touches.cancel(1);
  advance(2);
  expect(heard).toEqual(['0']);
});

it('reads a doubtful digit and its neighbour as two', () => {
  recognizer.threshold = 0;
  write(`${SEVEN} | 300,200 300,0`);
  advance(2);
  expect(heard).toEqual(['7', '1']);
});

it('takes a doubtful digit at once when it continues an expected number', () => {
  recognizer.threshold = 0;
  recognizer.setNumbers(['72']);
  write(SEVEN, 0);
  expect(heard).toEqual(['7']);
});

it('keeps the trail without points that say nothing new, and takes it back step by step', () => {
  const pad = board.findComponent(TouchGraphics)!;
  for (const x of [0, 10, 13, 20, 30, 40]) pad.drawGraphics({ x, y: 5 });
  expect(pad.getTrailPoints().map(({ x }) => x)).toEqual([0, 10, 20, 30, 40]);
  const done = vi.fn();
  pad.revoke(done);
  advance(0.02);
  expect(done).not.toHaveBeenCalled();
  advance(0.02);
  expect(done).toHaveBeenCalledWith(1);
});
