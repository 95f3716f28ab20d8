import { afterEach, expect, it } from 'vitest';
import { seedRandom } from '../../../engine';
import { layouts } from './layouts';
import { Table } from './table';
import type { Tile } from './tiles';

const DEALS = 30;
/** Under more than this many tiles nobody can tell what one shows. */
const SEEN_UNDER = 2;

/** All that lies over a tile, the upper ones first. */
function over(tile: Tile): Tile[] {
  const found = new Set<Tile>();
  const dig = ({ above }: Tile): void =>
    above.forEach((other) => {
      if (other.state !== 'board' || found.has(other)) return;
      found.add(other);
      dig(other);
    });
  if (tile.state === 'board') dig(tile);
  return [...found].sort((a, b) => b.spot[0] - a.spot[0]);
}

interface Plan {
  takes: readonly Tile[];
  /** How many more wait in the bar when it is done. */
  rest: number;
  isWhole: boolean;
}

/** The next three of a kind that cost the least room. */
function plan(table: Table): Plan {
  const seen = table.left.filter(
    ({ state, above }) => state !== 'bar' && above.filter((one) => one.state === 'board').length <= SEEN_UNDER,
  );
  const plans = [...new Set(seen.map(({ kind }) => kind))].map((kind): Plan => {
    const need = 3 - table.bar.filter((tile) => tile.kind === kind).length;
    const takes = new Set<Tile>();
    const alike = (): number => [...takes].filter((tile) => tile.kind === kind).length;
    const nearest = seen.filter((tile) => tile.kind === kind).sort((a, b) => over(a).length - over(b).length);
    for (const tile of nearest) if (alike() < need) for (const one of [...over(tile), tile]) takes.add(one);
    return { takes: [...takes].sort((a, b) => b.spot[0] - a.spot[0]), rest: takes.size - need, isWhole: alike() >= need };
  });
  const cost = ({ takes, rest, isWhole }: Plan): number => takes.length + rest + (isWhole ? 0 : 3);
  return plans.sort((a, b) => cost(a) - cost(b))[0]!;
}

function wins(seed: number, withHelp: boolean): boolean {
  seedRandom(seed);
  const table = new Table(layouts[1]);
  const help = [
    () => (table.slots += 1) > 0,
    () => {
      const third = table.missing();
      return Boolean(third && table.take(third));
    },
    () => table.makeRoom().length > 0,
    () => table.shuffle().length > 0,
  ];
  while (table.left.length > 0) {
    const { takes, isWhole } = plan(table);
    const isTight = table.bar.length + takes.length > table.slots || !isWhole;
    if (withHelp && isTight && table.bar.length >= table.slots - 2) {
      const used = help.findIndex((use) => use());
      if (used >= 0) {
        help.splice(used, 1);
        continue;
      }
    }
    table.take(takes.find((tile) => table.canTake(tile))!);
    if (table.isFull) return false;
  }
  return true;
}

const share = (withHelp: boolean): number =>
  Array.from({ length: DEALS }, (_, seed) => wins(seed + 1, withHelp)).filter(Boolean).length / DEALS;

afterEach(() => seedRandom(null));

it('whoever looks ahead wins about every other board alone, and nearly all with help', () => {
  const [alone, helped] = [share(false), share(true)];
  expect(alone).toBeGreaterThan(0.4);
  expect(helped).toBeGreaterThan(0.85);
});
