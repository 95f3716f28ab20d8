import { expect, it } from 'vitest';
import { Counter } from './counter';

it('asks for a hundred million after fifty, and gives in to whoever goes on and on', () => {
  const counter = new Counter();
  const add = (times: number) => {
    for (; times > 0; times--) counter.add();
    return [counter.count, counter.goal];
  };
  expect(add(50)).toEqual([50, 100_000_000]);
  expect(add(150)).toEqual([20_000_000, 100_000_000]);
  expect(add(200)).toEqual([80_000_000, 100_000_000]);
  expect(add(200)).toEqual([0, 1]);
  expect(counter.isDone).toBe(false);
  // Those that were still in the air count no more.
  expect(add(3)).toEqual([1, 1]);
  expect(counter.isDone).toBe(true);
});
