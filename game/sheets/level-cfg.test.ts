import { beforeAll, expect, it } from 'vitest';
import { encode } from '../../tools/sheets/encode';
import { tables } from '../../tools/sheets/tables';
import config from '../resources/data/cfg.json';
import { CatMoodCfg, CatStoneCfg } from './cat-cfg';
import { LevelCfg } from './level-cfg';
import { levelNames } from './names';
import { SheetManager, type SheetFile } from './sheet-manager';

beforeAll(() => SheetManager.use(config as unknown as SheetFile));

it('was built from the lines as they are now (npm run sheets)', () => {
  expect(config).toEqual(encode(tables));
});

it('has one place in its group for every level on offer', () => {
  const places = LevelCfg.getAll().flatMap(({ isOpen, groupType, order }) =>
    isOpen && groupType ? `group ${groupType}, order ${order}` : [],
  );
  expect(places.filter((place, index) => places.indexOf(place) < index)).toEqual([]);
});

it('knows what a line leaves out', () => {
  const usual = { isOpen: 1, isShowCountdownTime: 1, starType: 1, tipsNum: 1, isAllowError: null };
  expect(LevelCfg.get(2)).toEqual({ ID: 2, resID: 2, name: '桌面收纳', groupType: 1, order: 2, countdownTime: 120, ...usual });
  expect(LevelCfg.get(26)).toMatchObject({ isOpen: null, isShowCountdownTime: null, starType: 2 });
  expect(LevelCfg.get(114)).toMatchObject({ tipsNum: 2, isAllowError: 1 });
});

it('tells a missing value from an empty one, and keeps one object for each row', () => {
  expect(LevelCfg.get(23)).not.toHaveProperty('groupType');
  expect(LevelCfg.get(96)).toMatchObject({ tipsNum: null, isShowCountdownTime: null, groupType: 2 });
  expect(LevelCfg.get('5')).toBe(LevelCfg.get(5));
  expect(LevelCfg.get(9999)).toBeUndefined();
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
