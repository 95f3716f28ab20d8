import { beforeEach, expect, it, vi } from 'vitest';
import { seedRandom } from '../../engine';
import { lesson } from './lesson';
import { measure, shareRight, together } from './measure';
import { Reader } from './reader';

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  seedRandom(1);
  return () => seedRandom(null);
});

it('reads nearly every digit of each kind, in all hands', { timeout: 60_000 }, () => {
  const readings = measure(10);
  for (let digit = 0; digit <= 9; digit++) {
    expect(shareRight(together(readings, String(digit))), `digit ${digit}`).toBeGreaterThanOrEqual(0.93);
  }
});

it('understands numbers that follow each other quickly', { timeout: 60_000 }, () => {
  const reader = new Reader();
  const people = Array.from({ length: 25 }, () => lesson(reader, 20)).sort((one, other) => one.length - other.length);
  // Some write a 1 that nobody could tell from a 7.
  expect(people[Math.floor(people.length * 0.7)]).toEqual([]);
  expect(people.flat().length / (people.length * 20)).toBeLessThan(0.06);
});
