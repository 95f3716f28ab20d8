import { beforeAll, expect, it } from 'vitest';
import { clock, Label, type Node } from '../engine';
import type { cat } from '../game/catHouse/cat/cat';
import { Lite } from '../game/core/lite';
import { player } from '../player/player';
import { expectNoComplaints } from './complaints';
import { openGame } from './open-game';

const { childrenOf, look, tap, wait, waitUntil } = player;

const isOpen = (window: string): boolean => Lite.entity.getAllEntity(window).length > 0;
const text = (path: string): string => look(path).getComponent(Label)!.text;
const shownIn = (holder: string): string[] =>
  childrenOf(holder)
    .filter(({ active }) => active)
    .map(({ name }) => name);

/** Through the door of the home screen; it takes a moment to open. */
const enter = async (): Promise<void> => {
  await tap('btnCatHouse');
  await waitUntil('the cat house', () => Lite.ui.hasUIForm('catHouse'));
  await wait(0.6);
};
const leave = async (): Promise<void> => {
  await tap('catHouse/door/btnClose');
  await wait(0.5);
};
/** Presses a button and one of the window that it opens. */
const answer = async (button: Node | string, window: string, reply: string): Promise<void> => {
  await tap(button);
  await wait(0.4);
  await tap(`${window}/view/${reply}`);
  await wait(0.3);
};

expectNoComplaints();

beforeAll(async () => {
  localStorage.clear();
  await openGame();
  await player.arriveHome();
  // The house is fetched while nobody does anything.
  await wait(4);
});

it('is furnished piece by piece, and the cat tries the last one too; happy, it takes the countdown out of the levels', async () => {
  await enter();
  for (const slot of ['1', '2', '3', '4', '5']) {
    await answer(`btnNode/${slot}`, 'catAddWindow', 'btnVideo');
    // The cat may have sat down before the next button.
    await wait(1.2);
  }
  expect([text('labGoods'), shownIn('btnNode'), shownIn('goodsNode')]).toEqual(['100', [], ['1', '2', '3', '4', '5']]);
  const [pet] = Lite.entity.getAllEntity('cat');
  expect(pet!.node.child('place')!.y).toBeGreaterThan(50);
  await leave();
  await player.openLevel(2);
  const seconds = player.level().countdownNum;
  await wait(3);
  expect([player.level().countdownNum, look('gameForm/btnNode/calmNode').awake]).toEqual([seconds, true]);
  await tap('gameForm/btnNode/btnHome');
  await wait(1.5);
});

it('has lost four pieces the next day, and shows what is left of them', async () => {
  clock.advance(24 * 3600 * 1000);
  Lite.data.isInitCatData();
  await enter();
  expect([text('labGoods'), shownIn('btnNode'), shownIn('goodsNode')]).toEqual(['20', ['1', '2', '3', '4'], ['1', '2', '3', '4', '5']]);
});

it('has a cat that sits, walks its round and is cross, but sleeps only when it has a bed', async () => {
  const [pet] = Lite.entity.getAllEntity('cat') as cat[];
  const actions = [pet!.state];
  for (let second = 0; second < 25; second++) {
    await wait(1);
    if (pet!.state !== actions.at(-1)) actions.push(pet!.state);
  }
  expect(actions).toEqual([2001, 2002, 2004, 2001]);
});

it('gives a tool for a video; used, it works for five minutes that run on elsewhere', async () => {
  await answer(
    childrenOf('blindBoxNode').find(({ active }) => active)!,
    'catBlindBox',
    'btnVideo',
  );
  await tap('catBlindBox/view/btnClose');
  await wait(0.3);
  await tap('btnShowTools');
  await wait(0.4);
  await answer('catToolsItem', 'catUseTools', 'btnUse');
  expect(text('useCatToolsItem/plate/labTime')).toBe('05:00');
  expect([isOpen('catToolsItem'), Lite.data.getIsCatMoodMax()]).toEqual([false, true]);
  await leave();
  await wait(10);
  await enter();
  // Nothing is left to go on with, and nothing is lost by asking.
  await answer('useCatToolsItem', 'catUseToolsEnd', 'btnUse');
  expect([isOpen('catUseToolsEnd'), text('useCatToolsItem/plate/labTime')]).toEqual([false, expect.stringMatching(/^04:4\d$/)]);
});

it('lets the cat move once all the videos that a room costs are watched', async () => {
  await tap('btnStone');
  await wait(0.4);
  await tap('catStone/view/btnRight');
  const offers: [string, boolean][] = [];
  for (let video = 0; video < 2; video++) {
    await tap('catStone/view/btnVideo');
    await wait(0.3);
    offers.push([text('labVideoNum'), look('catStone/view/btnUse').active]);
  }
  expect(offers).toEqual([
    ['1/2', false],
    ['2/2', true],
  ]);
  await tap('catStone/view/btnClose');
  await wait(0.3);
});

it('takes its open windows along when it closes, and shows them again the next time', async () => {
  await tap('btnStone');
  await wait(0.4);
  Lite.ui.hideUIForm('catHouse');
  expect([isOpen('catStone'), isOpen('cat'), look('homeForm').awake]).toEqual([false, false, true]);
  await wait(0.5);
  await enter();
  await tap('btnStone');
  await wait(0.4);
  expect(look('catStone/view').opacity).toBe(255);
});
