import { scenes, seedRandom, touches } from '../engine';
import { Lite } from '../game/core/lite';
import { events } from '../game/core/event/events';
import { FrameworkEvent } from '../game/core/event/framework-event';
import { BundleMgr } from '../game/core/resource/bundle-mgr';
import { levelBundle } from '../game/core/resource/bundle-names';
import { LevelCfg } from '../game/sheets/level-cfg';
import type { levelMap } from '../game/gameform/level/level-map';
import { view_main } from '../game/gameform/quiz/view-main';
import { beginFrames, wait, waitUntil } from './clock';
import { look, touchPoint, type Thing } from './eyes';
import { drag, tap } from './finger';

export const level = (): levelMap => {
  const map = Lite.myGame.currentLevelMap as levelMap | null;
  if (!map) throw new Error('no level runs');
  return map;
};

/** From the start of the app to the home screen. */
export async function arriveHome(): Promise<void> {
  await waitUntil('the home screen', () => Boolean(Lite?.ui?.getUIForm('homeForm')));
  await waitUntil('the game screen', () => BundleMgr.isLoaded('gameform') && BundleMgr.isLoaded('endform'));
}

/** Home from wherever a play has ended or failed: in the middle of a level, on its result, with a finger on the screen. */
export async function goHome(): Promise<void> {
  touches.cancelAll();
  const { myGame, ui } = Lite;
  ui.hideUIForm('endForm');
  myGame.isPlaying ||= ui.hasUIForm('gameForm');
  events.send(FrameworkEvent.GAME_STATE_OVER, undefined);
  await wait(0.1);
}

/** Starts a level as a card would, its countdown included, and waits until it can be played. Chance is the same each time. */
export async function openLevel(id: number): Promise<void> {
  await goHome();
  if (!LevelCfg.get(id)) throw new Error(`level ${id} has no line in game/sheets/levels.ts, or "npm run sheets" has not read it yet`);
  Lite.myGame.loadLevelBundle(id, false);
  await waitUntil(`the bundle of level ${id}`, () => BundleMgr.isLoaded(levelBundle(id)));
  Lite.data.setPower(8);
  seedRandom(id);
  events.send(FrameworkEvent.GAME_STATE_START, id);
  await begun(id);
}

/** Starts a lost level once more, from its result, with the same chance. */
export async function tryAgain(id: number): Promise<void> {
  await waitUntil('"Try again"', () => touchPoint(look('btnReplay')) !== null);
  Lite.data.setPower(8);
  seedRandom(id);
  await tap('btnReplay');
  await begun(id);
}

async function begun(id: number): Promise<void> {
  beginFrames();
  await waitUntil(`level ${id}`, () => Lite.myGame.currentLevelId === id && Lite.myGame.currentLevelMap !== null);
  await wait(1.2);
}

/** What is left of the running level's time; null where nothing counts it. */
export function secondsLeft(): number | null {
  const quiz = scenes.root.find('quiz')?.getComponent(view_main);
  if (quiz) return quiz.secondsLeft;
  const { row, countdownNum } = level();
  return row?.isShowCountdownTime ? countdownNum : null;
}

/** Offers that come by themselves do not answer sooner. */
const SURPRISE = 0.5;

/** Lets the countdown run out and declines more time. */
export async function letTimeRunOut(): Promise<void> {
  level().countdownNum = Math.min(level().countdownNum, 2);
  await waitUntil('the offer of more time', () => Lite.entity.getAllEntity('addTimeWindow').length > 0);
  await wait(SURPRISE);
  await tap('addTimeWindow/view/btnClose');
}

/** After one wrong action too many: declines to go on. */
export async function giveUp(): Promise<void> {
  await waitUntil('the offer to go on', () => Lite.entity.getAllEntity('respawnWindow').length > 0);
  await wait(SURPRISE);
  await tap('respawnWindow/view/btnClose');
}

/** A wrong tool is back on its tray by then. */
const RETURNS = 0.5;

/** Brings a tool where it is wrong, once more than the level forgives, and declines to go on. */
export async function misuse(tool: Thing, place: Thing): Promise<void> {
  for (let mistakes = 0; mistakes <= (level().row?.isAllowError ?? 0); mistakes++) {
    await drag(tool).onto(place);
    await wait(RETURNS);
  }
  await giveUp();
}

/** Some levels tell their result themselves. */
const isToldHere = (): boolean => scenes.root.find('ownResult')?.awake ?? false;

export const isOnResult = (): boolean => Lite.ui.getUIForm('endForm') !== null || isToldHere();

/** The result of the level, once its ending has played. */
export async function result(): Promise<boolean> {
  await waitUntil('the result', isOnResult, 20);
  return isToldHere() || (Lite.ui.getUIForm('endForm')!.FormData as { isWin: boolean }).isWin;
}
