import { expect, it, vi } from 'vitest';
import { DESIGN, screen, touches } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { box, drag, letGo, moveTo, openLevel, pass, press, shown } from '../storage/little-level';

/** Forgives one wrong action. */
const FORGIVING = 16;
const HARSH = 1;

const cups = { things: [box('cup', [-300, 0])], places: [box('cup', [100, 0])] };
const err = () => events.send(FrameworkEvent.ERROR_GAME_OVER);

/** Every result that the level reports, each of them once. */
function results(): boolean[] {
  const told: boolean[] = [];
  events.offAll(results);
  events.on(FrameworkEvent.GAME_STATE_OVER, results, (result) => void told.push(result!.isWin));
  return told;
}

it('is won by the last placement, and by nothing else any more', () => {
  const told = results();
  const map = openLevel({ ...cups, id: HARSH, canBeWon: true });
  drag(map.showItemNode.child('cup')!, [100, 0]);
  err();
  map.countdownNum = 1;
  events.send(FrameworkEvent.GAME_ADD_TIME_OVER);
  drag(map.showItemNode.child('cup')!, [-300, 0]);
  pass(5);
  expect([told, shown.filter((name) => name !== 'ef_ganjing'), map.itemNumCur]).toEqual([[true], [], 1]);
});

it('takes what is in the hand home when an offer comes over it: it is not judged there', () => {
  const map = openLevel({ ...cups, id: HARSH });
  const cup = map.showItemNode.child('cup')!;
  press(cup);
  moveTo([100, 0]);
  touches.interrupt();
  letGo([100, 0]);
  expect([map.itemNumCur, cup.x, cup.parent]).toEqual([0, -300, map.showItemNode]);
});

it('lets as many fingers play as it wants, and one when it has gone', () => {
  const map = openLevel(cups);
  Object.assign(map, { fingers: 2 });
  map.willShow({});
  expect(touches.fingers).toBe(2);
  map.willHide();
  expect(touches.fingers).toBe(1);
});

it('is kept once it is decided, and can no longer be lost, though its ending still plays', () => {
  const told = results();
  const kept = vi.fn();
  events.on(FrameworkEvent.LEVEL_WON, results, kept);
  const map = openLevel({ ...cups, id: FORGIVING });
  err();
  err();
  map.decide();
  expect(kept).toHaveBeenCalledTimes(1);
  map.countdownNum = 1;
  pass(3);
  expect([told, shown]).toEqual([[], []]);
  map.onGameOver(true);
  pass(4);
  expect(told).toEqual([true]);
  expect(kept).toHaveBeenCalledTimes(1);
});

it('sells nothing any more once it is lost, though that still has to be seen', () => {
  results();
  const buttons = vi.fn();
  events.on(FrameworkEvent.SHOW_GAME_BTN, results, buttons);
  openLevel({ ...cups, id: HARSH }).decide(false);
  expect(buttons).toHaveBeenLastCalledWith(false);
});

it('offers one revive at a time, and goes on after it', () => {
  const told = results();
  const map = openLevel({ ...cups, id: FORGIVING });
  err();
  pass(2);
  expect(shown).toEqual([]);
  err();
  err();
  pass(2);
  expect(shown).toEqual(['respawnWindow']);
  // Stars go by a clock of their own.
  const clocks = () => [map.countdownNum, Lite.myGame.starCountdownTime] as const;
  const [left, forStars] = clocks();
  pass(3);
  expect(clocks()).toEqual([left, forStars]);
  events.send(FrameworkEvent.ADD_COUNTDOWN_TIME, 0);
  pass(3);
  expect([clocks(), told]).toEqual([[left - 3, forStars - 3], []]);
});

it('stands still while a hint is read, and goes on after it', () => {
  const map = openLevel({ ...cups, id: HARSH });
  const left = map.countdownNum;
  events.send(FrameworkEvent.GAME_TO_PAUSE);
  pass(3);
  events.send(FrameworkEvent.GAME_TO_START);
  pass(2);
  expect(map.countdownNum).toBe(left - 2);
});

it('asks for more time when none is left, and is lost when that is declined', () => {
  const told = results();
  const map = openLevel({ ...cups, id: HARSH });
  const looksIn = vi.fn();
  events.on(FrameworkEvent.SHOW_MIAO_ANIM, results, looksIn);
  map.countdownNum = 7;
  pass(9);
  expect([shown, looksIn.mock.calls.length]).toEqual([['addTimeWindow'], 1]);
  events.send(FrameworkEvent.GAME_ADD_TIME_OVER);
  pass(2);
  const areSwept = map.showItemNode.children.every(({ worldPosition }) => worldPosition.x > 1334);
  expect([told, Lite.myGame.isLevelOver, areSwept]).toEqual([[false], true, true]);
});

it('asks for time after a revive when none is left, and takes its offers along when it is left', () => {
  const map = openLevel({ ...cups, id: FORGIVING });
  err();
  err();
  map.countdownNum = 1;
  pass(1.5);
  expect(shown).toEqual(['respawnWindow']);
  events.send(FrameworkEvent.ADD_COUNTDOWN_TIME, 0);
  expect(shown).toEqual(['respawnWindow', 'addTimeWindow']);
  shown.push('tipsNode');
  map.willHide();
  expect(shown).toEqual([]);
});

it('keeps on the floor what stands there, also in a narrow window', () => {
  const map = openLevel(cups);
  const floor = map.view.toLocal({ x: 0, y: screen.height / 2 - 228 });
  screen.setRatio(4 / 3);
  expect(map.view.toWorld(floor).y).toBeCloseTo(screen.height / 2 - 228);
  screen.setRatio(DESIGN.width / DESIGN.height);
});

it('stays whole on a window that gets narrower, with all that the player has laid aside, whatever that lies in', () => {
  const [broad, narrow] = [2, 4 / 3];
  screen.setRatio(broad);
  const map = openLevel(cups);
  const cup = map.showItemNode.child('cup')!;
  drag(cup, [700, 0]);
  cup.moveInto(map.view);
  map.node.x = (narrow * DESIGN.height) / 2;
  screen.setRatio(narrow);
  expect(Lite.myGame.view_scale).toBeCloseTo((narrow * DESIGN.height) / DESIGN.width);
  expect(cup.worldPosition.x).toBeLessThan(screen.width);
  screen.setRatio(DESIGN.width / DESIGN.height);
});
