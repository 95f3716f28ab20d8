import { expect, it } from 'vitest';
import { goodsRecipe, Mix, price } from './recipe';

/** Pours all of it, and tells what each pour cost. */
function finish(mix: Mix, name: string): string[] {
  const costs: string[] = [];
  while (!mix.isDone(name)) costs.push(price(mix.pour(name)!));
  return costs;
}

it.each([
  ['纯牛奶', Array<string>(5).fill('+0.074元')],
  ['椰浆', ['+0.025元', '+0.01元']],
  ['果冻粉', ['+0.021元', '+0.021元', '+0.007元']],
])('takes no more of %s than the recipe asks for', (name, costs) => {
  const mix = new Mix();
  expect(finish(mix, name)).toEqual(costs);
  expect([mix.joinData[name], mix.pour(name)]).toEqual([goodsRecipe[name]!.totalNum, null]);
});

it('costs the same in any order, and nothing for what is refused', () => {
  const names = Object.keys(goodsRecipe);
  for (const order of [names, [...names].reverse()]) {
    const mix = new Mix();
    for (const name of order) finish(mix, name);
    expect([price(mix.cost), mix.next]).toEqual(['+0.847元', undefined]);
  }
  const mix = new Mix();
  mix.pour('纯牛奶');
  expect([mix.pour('可可粉'), price(mix.cost), mix.next]).toEqual([null, '+0.074元', '纯牛奶']);
});
