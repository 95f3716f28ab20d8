import { beforeEach, expect, it, vi } from 'vitest';
import { touches, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { openScene, pass } from '../../gameform/storage/little-level';
import { levelMap5 } from './map';
import { itemOf } from './row';
import { level5 } from './scene';

let map: levelMap5;
let sounds: string[];

const doll = (number: number): Node => map.showItemNode.child(String(number)) ?? map.view.child(String(number))!;
const standsOn = (number: number): Node | null => itemOf(doll(number)).upNode;

/** Takes a doll by its foot and moves its foot through these places: dolls, and heights above their feet. */
function drag(number: number, ...way: (readonly [over: number, height: number])[]): void {
  const held = doll(number);
  touches.press(1, held.worldPosition);
  for (const [over, height] of way) {
    const from = held.worldPosition;
    const end = doll(over).toWorld({ x: 0, y: height });
    for (let step = 1; step <= 20; step++) {
      touches.move(1, { x: from.x + ((end.x - from.x) * step) / 20, y: from.y + ((end.y - from.y) * step) / 20 });
      pass(1 / 60);
    }
  }
}

function letGo(): void {
  touches.cancel(1);
  pass(1);
}

function nest(bigger: number, smaller: number): void {
  drag(bigger, [bigger, 320], [smaller, 320], [smaller, 0]);
  letGo();
}

// There are no pictures here, and each would be missed.
vi.spyOn(console, 'warn').mockImplementation(() => {});

beforeEach(() => {
  map = openScene(level5, levelMap5, 5);
  sounds = [];
  Object.assign(Lite, { audio: { playAudio: (name: string) => sounds.push(name) } });
  map.willShow();
  map.onShow();
  pass(1.2);
});

it('lets the next doll out of one that is lifted high, with all that is in it', () => {
  nest(2, 1);
  nest(3, 2);
  drag(3, [3, 100]);
  letGo();
  expect([doll(2).lock, map.itemNumCur]).toEqual([true, 2]);
  drag(3, [6, 320]);
  letGo();
  expect([doll(1).lock, doll(2).lock, map.itemNumCur]).toEqual([true, false, 1]);
});

it('stays together when it is taken by its head', () => {
  nest(2, 1);
  const { x, y } = doll(2).toWorld({ x: 0, y: doll(2).height * 0.95 });
  touches.press(1, { x, y });
  for (const way of [2, 4, 8]) touches.move(1, { x: x + way, y });
  pass(1 / 30);
  expect([doll(1).lock, Math.round(doll(2).x - doll(1).x)]).toEqual([true, 0]);
  letGo();
});

it('makes way once for each doll that is passed, whatever that holds', () => {
  nest(2, 1);
  sounds = [];
  drag(3, [5, 10]);
  const passed = sounds.filter((name) => name === '套娃音效').length;
  letGo();
  expect(passed).toBe(4);
  expect(itemOf(doll(3)).index).toBe(5);
});

it('lets one doll stand on another, but no second one in the same place', () => {
  for (const small of [1, 2]) {
    drag(small, [5, 330], [5, 60]);
    letGo();
  }
  expect([standsOn(1), standsOn(2)]).toEqual([doll(5), null]);
});

it('frees a doll that stood on one that goes into a bigger one', () => {
  drag(1, [3, 250], [3, 40]);
  letGo();
  expect(standsOn(1)).toBe(doll(3));
  nest(4, 3);
  expect([standsOn(1), doll(1).y]).toEqual([null, doll(4).y]);
});

it.each([
  ['the other way round', 1, 2],
  ['from the side', 2, 1],
])('shows that the bigger one comes down over the smaller one, when somebody tries it %s', (_, held, over) => {
  drag(held, [over, 10]);
  letGo();
  expect([doll(1).lock, map.view.need('shade').active]).toEqual([false, true]);
});
