import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { clock } from '../../../engine/time/clock';
import { LocalStore, type TextStorage } from '../../../host/store/local-store';
import { SettingsStore } from '../../../host/store/settings-store';
import config from '../../resources/data/cfg.json';
import { LevelCfg } from '../../sheets/level-cfg';
import { SheetManager, type SheetFile } from '../../sheets/sheet-manager';
import { events } from '../event/events';
import { FrameworkEvent, type FrameworkEventName } from '../event/framework-event';
import { GameDataCenter } from './game-data-center';

const DAY = 24 * 3600 * 1000;

let texts: Map<string, string>;
let data: GameDataCenter;
let heard: [string, unknown][];

const storage: TextStorage = {
  getItem: (key) => texts.get(key) ?? null,
  setItem: (key, text) => void texts.set(key, text),
  removeItem: (key) => void texts.delete(key),
};

/** As the loading screen does it, from what was stored. */
function start(): void {
  data = new GameDataCenter(new SettingsStore(new LocalStore(storage)));
  data.initUserLevel();
  data.isInitCatData();
}

function hear(event: FrameworkEventName): void {
  events.on(event, heard, (payload: unknown) => void heard.push([event, payload]));
}

beforeEach(() => {
  SheetManager.use(config as unknown as SheetFile);
  clock.takeOver(new Date(2024, 2, 7, 12).getTime());
  texts = new Map();
  heard = [];
  start();
});
afterEach(() => {
  for (const event of Object.values(FrameworkEvent)) events.off(event, heard);
  clock.release();
});

describe('power', () => {
  it('begins at 8 and falls to 3 at the next regeneration; rewards go up to 999', () => {
    expect(data.getPower()).toBe(8);
    data.addPower(1);
    expect(data.getPower()).toBe(3);
    data.subPower(1);
    data.addPower(5, true);
    expect(data.getPower()).toBe(7);
    data.addPower(999, true);
    expect(data.getPower()).toBe(999);
  });

  it.each([
    ['-5', 0],
    ['1e300', 999],
  ])('is no more and no less than there can be, also when %s is stored', (stored, power) => {
    texts.set('settings.POWER', stored);
    start();
    expect(data.getPower()).toBe(power);
  });

  it('is not spent while the tile-matching level runs', () => {
    hear('POWER_CHANGE');
    data.flow = { ...data.flow, currentLevelId: 96, isOpenType2: false };
    data.subPower(1);
    data.flow = { ...data.flow, currentLevelId: 3, isOpenType2: false };
    data.subPower(1);
    expect(heard).toEqual([['POWER_CHANGE', 7]]);
  });

  it('is endless for one day, and the videos count anew only after such a day', () => {
    data.addInfinitePowerVideoNum();
    clock.advance(DAY);
    expect(data.getInfinitePowerVideoTime()).toBe(false);
    expect(data.getInfinitePowerVideoNum()).toBe(1);

    data.setInfinitePowerVideoTime();
    data.addPower(999, true);
    data.addPower(1);
    data.subPower(1);
    expect(data.getPower()).toBe(998);
    clock.advance(DAY);
    start();
    expect(data.getInfinitePowerVideoTime()).toBe(false);
    expect([data.getPower(), data.getInfinitePowerVideoNum()]).toEqual([3, 0]);
  });
});

describe('levels', () => {
  it('opens the first level of group 1 and all of group 2 to a new player', () => {
    const unlocked = LevelCfg.getAll().filter(({ ID }) => data.getLevelIsLock(ID));
    expect(unlocked).toEqual(LevelCfg.getAll().filter(({ ID, groupType }) => ID === 3 || groupType === 2));
  });

  it('leads to the next open level of the group, locked or not', () => {
    expect(data.getNextLevel(3)).toBe(2);
    data.setLevelIsOpen(2, false);
    expect(data.getNextLevel(3)).toBe(4);
    const ofGroup = LevelCfg.getAll().filter(({ groupType, isOpen }) => groupType === 1 && isOpen);
    const last = ofGroup.reduce((one, other) => (one.order > other.order ? one : other));
    expect([data.getNextLevel(last.ID), data.getNextLevel(9999)]).toEqual([undefined, undefined]);
  });

  it('leads past levels that are still to come, and opens them on the way', () => {
    data.flow = { ...data.flow, isBuilt: (level) => level === 5 };
    expect(data.getNextLevel(3)).toBe(5);
    data.openNextLevel(3);
    expect([2, 4, 5].map((level) => data.getLevelIsLock(level))).toEqual([true, true, true]);
  });

  it('keeps unlocks and the best stars over a restart, and opens again what was closed from afar', () => {
    hear('LEVEL_CHANGED');
    data.lockUserLevel(2);
    data.setLevelStar(2, 3);
    data.setLevelStar(2, 1);
    data.setLevelIsOpen(4, false);
    start();
    expect(heard).toEqual([['LEVEL_CHANGED', 2]]);
    expect(data.getLevelIsLock(2)).toBe(true);
    expect([data.getLevelStar(2), data.getLevelStar(3), data.getLevelStar(9999)]).toEqual([3, undefined, 0]);
    expect(data.getUserLevel()[4]!.isOpen).toBe(1);
    expect(data.getHasNewLevel()).toEqual({ 1: true });
  });

  it('brings the levels of a newer version to a stored game, shut, and marks their group as new', () => {
    delete data.getUserLevel()[4];
    data.setLevelStar(3, 1);
    start();
    expect([data.getNextLevel(2), data.getLevelIsLock(4), data.getHasNewLevel()]).toEqual([4, false, { 1: true }]);
  });

  it('may all be played on an open-all day', () => {
    data.setOpenAllLevelVideoTime();
    expect(data.getLevelIsLock(98)).toBe(true);
    clock.advance(DAY);
    expect(data.getLevelIsLock(98)).toBe(false);
  });

  it('unlocks a VIP level only by force while its switch is on', () => {
    const vip = { LevelCfg: { keys: [0, 1, 2], 1: [3, 4, 3] }, dic: ['ID', 'groupType', 'order', 1, 5] };
    SheetManager.use(vip as unknown as SheetFile);
    data.getUserLevel()[1]!.isLock = false;
    data.flow = { ...data.flow, currentLevelId: 1, isOpenType2: true };
    data.lockUserLevel(1);
    expect(data.getLevelIsLock(1)).toBe(false);
    data.lockUserLevel(1, true);
    expect(data.getLevelIsLock(1)).toBe(true);
  });
});

describe('cat house', () => {
  const furniture = [1001, 1002, 1003, 1004, 1005];
  const owned = () => furniture.filter((id) => data.getCatDataItemById(id)?.isOpen);

  it('makes the cat happy with all the furniture, or while a tool works', () => {
    for (const id of [1001, 1003, 1004, 1005]) data.addCatData(id);
    expect(data.getIsCatMoodMax()).toBe(false);
    data.addCatToolsTime(10001, 1);
    expect(data.getIsCatMoodMax()).toBe(true);
    data.subCatToolsTime(10001);
    data.subCatToolsTime(10001);
    expect(data.getIsCatMoodMax()).toBe(false);
    data.addCatData(1002);
    expect(data.getIsCatMoodMax()).toBe(true);
  });

  it('loses four pieces with a new day, however long the player was away', () => {
    furniture.forEach((id) => data.addCatData(id));
    start();
    expect(owned()).toEqual(furniture);
    clock.advance(3 * DAY);
    start();
    expect(owned()).toEqual([1005]);
  });

  it('spends only tools that there are', () => {
    hear('CAT_TOOLS_CHANGE');
    data.subCatTools(10001);
    data.addCatTools(10001);
    data.subCatTools(10001);
    expect(heard).toHaveLength(2);
    expect(data.getCatTools()).toEqual({ 10001: 0 });
    expect(data.getCatStone()).toEqual({ 10001: { videoNum: 1 } });
  });

  it('passes over tools and themes of a newer game, and keeps them for it', () => {
    texts.set('settings.CAT_TOOLS', '{"10001":1,"10077":3}');
    texts.set('settings.CUR_CAT_STONE', '99999');
    start();
    expect([data.getCatTools(), data.getCurCatStone()]).toEqual([{ 10001: 1 }, 10001]);
    data.addCatTools(10001);
    expect(JSON.parse(texts.get('settings.CAT_TOOLS')!)).toEqual({ 10001: 2, 10077: 3 });
  });
});

it('keeps what videos have paid for over a restart', () => {
  data.addCatStoneVideo(10002);
  data.addCatTools(10001);
  data.addCatToolsTime(10001, 300);
  data.addCatData(1001);
  data.addInfinitePowerVideoNum();
  data.addOpenAllLevelVideoNum();
  const paid = () => [
    data.getCatStone()[10002],
    data.getCatTools(),
    data.getCatToolsTime(),
    data.getCatData(),
    data.getInfinitePowerVideoNum(),
    data.getOpenAllLevelVideoNum(),
  ];
  start();
  expect(paid()).toEqual([{ videoNum: 1 }, { 10001: 1 }, { 10001: 300 }, { 1001: { isOpen: true } }, 1, 1]);
});

it('starts from any damaged store and loses no more than what was damaged', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  data.setLevelStar(3, 2);
  data.addPower(10, true);
  data.addCatData(1001);
  for (const key of texts.keys()) {
    const before = new Map(texts);
    texts.set(key, '{"1":');
    start();
    if (key !== 'settings.POWER') expect(data.getPower(), key).toBe(18);
    if (key !== 'settings.USER_LEVEL') expect(data.getLevelStar(3), key).toBe(2);
    if (key !== 'settings.CAT_DATA') expect(data.getCatDataItemById(1001), key).toEqual({ isOpen: true });
    expect(data.getNextLevel(3), key).toBe(2);
    texts = before;
  }
});
