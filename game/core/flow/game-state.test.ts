import { afterEach, beforeEach, expect, it } from 'vitest';
import { advance, clock, Node, scenes } from '../../../engine';
import { LocalStore } from '../../../host/store/local-store';
import { SettingsStore } from '../../../host/store/settings-store';
import config from '../../resources/data/cfg.json';
import { LevelCfg } from '../../sheets/level-cfg';
import { SheetManager, type SheetFile } from '../../sheets/sheet-manager';
import { GameDataCenter } from '../data/game-data-center';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import type { gameEntry } from '../game-entry';
import { Lite, publishLite } from '../lite';
import { GameState } from './game-state';
import { wasWon } from './keep-win';

const MINUTE = 60_000;

let data: GameDataCenter;
let pushed: string[] = [];
let toasts: string[] = [];
let isOnline = false;
/** What a slow line still keeps back. */
let onTheWay: (() => void)[] | null = null;
let offer: { closeCb: () => void } | null = null;

/** The game as it starts, `away` minutes after it was last closed. */
function start(away = 0): GameState {
  clock.advance(away * MINUTE);
  const game = new Node().addComponent(GameState);
  scenes.root.addChild(game.node);
  advance(0);
  return game;
}

const seconds = (count: number): void => {
  for (let second = 0; second < count; second++) {
    clock.advance(1000);
    advance(1);
  }
};

beforeEach(() => {
  clock.takeOver(new Date(2027, 0, 1, 12).getTime());
  [pushed, toasts, isOnline, onTheWay] = [[], [], false, null];
  data = new GameDataCenter(new SettingsStore(new LocalStore(null)));
  data.setPowerTime();
  const open = new Set<string>();
  const answer = (done?: (error?: unknown) => void) => {
    const arrive = () => done?.(isOnline ? undefined : new Error('offline'));
    if (onTheWay) onTheWay.push(arrive);
    else arrive();
  };
  const resource = {
    loadSubEntity: (_b: string, _p: unknown, done: () => void) => answer(done),
    loadBundleSound: (_b: string, _p: unknown, done: () => void) => answer(done),
  };
  const ui = {
    showToast: (text: string) => toasts.push(text),
    announce: () => () => {},
    getUIForm: () => null,
    hasUIForm: (name: string) => open.has(name),
    hideUIForm: (name: string, _data?: unknown, done?: () => void) => {
      open.delete(name);
      done?.();
    },
    pushUIForm: (name: string) => {
      open.add(name);
      pushed.push(name);
    },
  };
  const entity = { showEntity: (_name: string, _parent: Node, data: typeof offer) => (offer = data) };
  publishLite({ data, resource, ui, entity } as unknown as gameEntry);
});

afterEach(() => {
  scenes.root.destroyChildren();
  clock.release();
});

it.each([
  { away: 9, power: 1, gives: 1 },
  { away: 25, power: 0, gives: 2 },
  { away: 6000, power: 2, gives: 3 },
])('gives back power for $away minutes away', ({ away, power, gives }) => {
  data.setPower(power);
  start(away);
  expect(data.getPower()).toBe(gives);
});

it('gives back power for the time in another app, and only once', () => {
  data.setPower(0);
  start();
  clock.advance(15 * MINUTE);
  advance(1);
  expect(data.getPower()).toBe(1);
  scenes.root.destroyChildren();
  start();
  expect(data.getPower()).toBe(1);
  seconds(300);
  expect(data.getPower()).toBe(2);
});

it('gives a point every ten minutes, and starts to wait anew when power falls to two', () => {
  data.setPower(3);
  start();
  seconds(300);
  data.subPower(1);
  seconds(599);
  expect(data.getPower()).toBe(2);
  seconds(1);
  expect(data.getPower()).toBe(3);
});

it('starts a level only when its bundle is there, and spends nothing otherwise', () => {
  const game = start();
  events.send(FrameworkEvent.GAME_STATE_START, 12);
  expect([game.isPlaying, data.getPower(), pushed, toasts]).toEqual([false, 8, [], ['资源加载中，请稍后...']]);
  isOnline = true;
  events.send(FrameworkEvent.GAME_STATE_START, 12);
  expect([game.isPlaying, game.currentLevelId, data.getPower(), pushed]).toEqual([true, 12, 7, ['gameForm']]);
});

it('opens a level that still had to load by itself, once, and only the last one that was asked for', () => {
  [isOnline, onTheWay] = [true, []];
  const game = start();
  const opened: number[] = [];
  for (const level of [13, 14, 14]) expect(game.getLevelBundleLoaded(level, () => opened.push(level))).toBe(false);
  const arriving = onTheWay;
  onTheWay = null;
  for (const arrive of arriving) arrive();
  expect(opened).toEqual([14]);
});

it('keeps a win at once: its stars and the next level', () => {
  SheetManager.use(config as unknown as SheetFile);
  data.initUserLevel();
  const game = start();
  game.currentLevelId = 3;
  game.starCountdownTime = LevelCfg.get(3)!.countdownTime / 4;
  events.send(FrameworkEvent.LEVEL_WON, undefined);
  expect([data.getLevelStar(3), data.getLevelIsLock(2), data.getLevelIsLock(4)]).toEqual([2, true, false]);
  // It has no countdown, and keeps none: but it is won.
  game.currentLevelId = 96;
  events.send(FrameworkEvent.LEVEL_WON, undefined);
  expect([data.getLevelStar(96), wasWon(96), wasWon(4)]).toEqual([undefined, true, false]);
});

it('ends a level once, and goes home when the player leaves', () => {
  isOnline = true;
  start();
  events.send(FrameworkEvent.GAME_STATE_START, 13);
  events.send(FrameworkEvent.GAME_STATE_OVER, { isWin: true });
  events.send(FrameworkEvent.GAME_STATE_OVER, { isWin: false });
  expect(pushed).toEqual(['gameForm', 'endForm']);
  events.send(FrameworkEvent.GAME_STATE_REPLAY, 13);
  events.send(FrameworkEvent.GAME_STATE_OVER, undefined);
  expect([pushed.at(-1), Lite.myGame.isPlaying]).toEqual(['homeForm', false]);
});

it.each([
  ['asks for it', () => events.send(FrameworkEvent.GAME_STATE_OVER, undefined)],
  [
    'declines to buy the power for the next level',
    () => {
      data.setPower(0);
      events.send(FrameworkEvent.GAME_STATE_NEXT);
      offer!.closeCb();
    },
  ],
])('leads home from the result panel of a level of its own when the player %s', (_, leave) => {
  isOnline = true;
  const game = start();
  events.send(FrameworkEvent.GAME_STATE_START, 13);
  game.isPlaying = false;
  leave();
  leave();
  expect(pushed).toEqual(['gameForm', 'homeForm']);
});
