import { beforeAll, expect, it } from 'vitest';
import { encode } from '../../tools/sheets/encode';
import { tables } from '../../tools/sheets/tables';
import config from '../resources/data/cfg.json';
import { CatMoodCfg, CatStoneCfg } from './cat-cfg';
import { LevelCfg } from './level-cfg';
import { levelNames } from './names';
import { SheetManager, type SheetFile } from './sheet-manager';

beforeAll(() => SheetManager.use(config as unknown as SheetFile));

const openLevelsOf = (group: number) =>
  LevelCfg.getAll()
    .filter((row) => row.groupType === group && row.isOpen)
    .sort((one, other) => one.order - other.order);

/** How often each value stands in a column. */
function count(column: keyof LevelCfg): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const row of LevelCfg.getAll()) counts[String(row[column])] = (counts[String(row[column])] ?? 0) + 1;
  return counts;
}

it('was built from the lines as they are now (npx tsx tools/sheets/build.ts)', () => {
  expect(config).toEqual(encode(tables));
});

it('offers the levels of each group in the order in which they get harder', () => {
  expect(openLevelsOf(1).map(({ ID }) => ID)).toEqual([
    3, 2, 4, 1, 6, 7, 11, 10, 9, 30, 13, 12, 14, 15, 16, 17, 19, 18, 21, 22, 24, 25, 55, 8, 32, 33, 38, 40, 41, 42, 45, 43, 49, 50, 52, 53,
    59, 60, 61, 65, 68, 20, 5, 98,
  ]);
  expect(openLevelsOf(2).map(({ ID }) => ID)).toEqual([
    96, 106, 104, 103, 117, 71, 112, 107, 27, 123, 119, 122, 124, 126, 125, 129, 127, 131, 128, 130, 134, 133, 132, 137, 135, 70, 72, 75,
    76, 78, 77, 79, 80, 82, 93, 86, 87, 83, 90, 89, 95, 88, 94, 99, 100, 102, 105, 108, 109, 110, 111, 113, 114, 115, 116, 118, 120,
  ]);
  for (const group of [1, 2]) {
    const orders = openLevelsOf(group).map(({ order }) => order);
    expect(new Set(orders).size).toBe(orders.length);
  }
});

it('gives the levels their rules', () => {
  expect(count('isOpen')).toEqual({ 1: 110, null: 28 });
  expect(count('groupType')).toEqual({ 1: 56, 2: 65, undefined: 17 });
  expect(count('countdownTime')).toEqual({
    60: 4,
    90: 1,
    100: 4,
    120: 64,
    150: 6,
    160: 10,
    180: 27,
    200: 9,
    210: 1,
    220: 1,
    300: 7,
    600: 1,
    20000: 2,
    200000: 1,
  });
  expect(count('isShowCountdownTime')).toEqual({ 1: 130, null: 8 });
  expect(count('starType')).toEqual({ 1: 135, 2: 3 });
  expect(count('tipsNum')).toEqual({ 1: 117, 2: 14, 3: 4, 4: 1, 5: 1, null: 1 });
  expect(count('isAllowError')).toEqual({ 1: 82, 3: 1, null: 55 });
});

it('tells a missing value from an empty one, and keeps one object for each row', () => {
  expect(LevelCfg.get(23)).not.toHaveProperty('groupType');
  expect(LevelCfg.get(96)).toMatchObject({ tipsNum: null, isShowCountdownTime: null, groupType: 2 });
  expect(LevelCfg.get('5')).toBe(LevelCfg.get(5));
  expect(LevelCfg.get(139)).toBeUndefined();
  expect(CatStoneCfg.get(10003)?.name).toBe(' 梦幻花园');
  expect(CatMoodCfg.getAll().map(({ mood }) => mood)).toEqual([
    [99, 100],
    [0, 99],
  ]);
});

it('has a name for the card of every level on offer, short enough for it', () => {
  const offered = LevelCfg.getAll()
    .filter((row) => row.isOpen)
    .map(({ ID }) => ID);
  expect(Object.keys(levelNames).map(Number)).toEqual(offered);
  for (const { en } of Object.values(levelNames)) expect(en.length).toBeLessThanOrEqual(16);
});
