import { afterEach, expect, it } from 'vitest';
import { seedRandom } from '../../../engine/time/random';
import { getRandomArrayElements, randomNumBoth } from './chance';
import { MoveUtil } from './move-util';
import { formatAttack, formatDiamond, numFixed } from './number-texts';
import { formatTime, secondToDate, secondToDate1, secondToDate2, secondToDate3 } from './time-texts';

afterEach(() => seedRandom(null));

it.each([
  [secondToDate(59), '00:59'],
  [secondToDate(3599), '59:59'],
  [secondToDate(3600), ''],
  [secondToDate(NaN), '00:00'],
  [secondToDate3(65.9), '01a05'],
  [secondToDate3(NaN), '00a00'],
  [secondToDate2(125), { minute: '02', second: '05' }],
  [secondToDate2(3600), { minute: '00', second: '00' }],
  [secondToDate1(60), '00:01:00'],
  [secondToDate1(3661.5), '01:01:01'],
  [secondToDate1(86400), ''],
  [formatTime(new Date(2024, 2, 7)), '2024/03/07'],
  [numFixed(33.333, 1), 33.3],
  [formatAttack(9999), '10K'],
  [formatAttack(2e22), '20B'],
  [formatDiamond('none'), '0'],
])('writes %j as %j', (text, expected) => {
  expect(text).toEqual(expected);
});

it('draws the ends of a range half as often as what lies between', () => {
  seedRandom(1);
  const counts = [0, 0, 0];
  for (let i = 0; i < 4000; i++) counts[randomNumBoth(0, 2)]! += 1;
  expect(counts.map((count) => Math.round(count / 1000))).toEqual([1, 2, 1]);
});

it('draws different elements and leaves the list as it was', () => {
  const list = [1, 2, 3, 4];
  expect(getRandomArrayElements(list, 4).sort()).toEqual(list);
  expect(new Set(getRandomArrayElements(list, 3)).size).toBe(3);
  expect(list).toEqual([1, 2, 3, 4]);
});

it('moves along a curve to its very end, and ends a motion whose caller says so', () => {
  const moves = new MoveUtil();
  const points: object[] = [];
  const distances: number[] = [];
  moves.addTask2({ x: 0, y: 0 }, { x: 100, y: 0 }, 50, 1, (point) => void points.push(point));
  moves.addTask2({ x: 5, y: 0 }, { x: 5, y: 9 }, 50, 1, (point) => void points.push(point));
  moves.addTask(10, 0, 1, 2, (distance) => distances.push(distance) < 2);
  for (let frame = 0; frame < 4; frame++) moves.onUpdate(0.5);
  expect(points).toEqual([
    { x: 50, y: -50 },
    { x: 5, y: 9 },
    { x: 100, y: 0 },
  ]);
  expect(distances).toEqual([11, 24]);
});
