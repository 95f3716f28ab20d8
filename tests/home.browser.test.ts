import { beforeAll, describe, expect, it, vi } from 'vitest';
import { bundles, instantiate, Label, scenes, screen, Sprite, type BundleContent, type Node } from '../engine';
import { Lite } from '../game/core/lite';
import { levelsOfGroup } from '../game/homeform/levels/level-list';
import { player, type Play } from '../player/player';
import { expectNoComplaints } from './complaints';
import { prefabsOf } from './names';
import { openGame } from './open-game';

const { childrenOf, look, tap, wait, waitUntil } = player;
const screens = import.meta.glob<BundleContent>('../game/*/index.ts', { import: 'default' });
const plays = import.meta.glob<{ win: Play }>('../game/levels/*/play.ts');
const winLevel = async (level: number): Promise<void> =>
  (await plays[`../game/levels/${String(level).padStart(3, '0')}/play.ts`]!()).win(player);

const power = (): string => look('labPower').getComponent(Label)!.text;
const isOpen = (window: string): boolean => Lite.entity.getAllEntity(window).length > 0;
const cardOf = (level: number): Node =>
  Lite.entity.getAllEntity('levelSelectItem').find(({ LogicData }) => (LogicData as { ID: number }).ID === level)!.node;
const litStars = (card: Node): number => card.find('starNode')!.children.filter((star) => star.need('show').active).length;

/** Pictures on the screen that are still to come. */
const missing = (node: Node = scenes.root): string[] => {
  const frame = node.awake ? node.getComponent(Sprite)?.frame : null;
  return [...(frame && !frame.texture.source.resource ? [frame.name] : []), ...node.children.flatMap(missing)];
};

/** A curtain takes a second, and swallows every tap meanwhile. */
const curtain = (): Promise<void> => wait(1.3);

expectNoComplaints();

beforeAll(async () => {
  localStorage.clear();
  await openGame();
});

describe('a new player', () => {
  it('waits for the home screen behind a bar, but not for pictures that it does without', async () => {
    const fetchRest = vi.spyOn(bundles, 'loadRest').mockResolvedValue();
    expect(scenes.current!.name).toBe('Loading');
    await player.arriveHome();
    expect([power(), missing()]).toEqual(['8-8', []]);
    fetchRest.mockRestore();
    await bundles.loadRest();
  });

  it('picks the first card, wins and sees the stars come in', async () => {
    await tap('btnPlayGame');
    await curtain();
    await tap(cardOf(3));
    await waitUntil('the level', () => Lite.myGame.currentLevelMap !== null);
    await wait(2);
    await winLevel(3);
    expect(await player.result()).toBe(true);
    await wait(12);
    expect(childrenOf('endForm/view/starLevelNode/starNode').map((star) => star.need('star').active)).toEqual([true, true, true]);
  });

  it('goes on to the next level, runs out of time and plays it again', async () => {
    await tap('endForm/view/btnNext');
    await waitUntil('the next level', () => Lite.myGame.currentLevelId === 2 && Lite.myGame.isPlaying);
    await wait(2);
    player.level().countdownNum = 2;
    await waitUntil('the offer of more time', () => isOpen('addTimeWindow'));
    await wait(0.5);
    await tap('addTimeWindow/view/btnClose');
    expect(await player.result()).toBe(false);
    await wait(1);
    await tap('endForm/view/btnReplay');
    await waitUntil('the buttons of the level', () => look('gameForm/btnNode/btnHome').awake);
  });

  it('comes home to the open list, with the new stars and less power', async () => {
    await tap('gameForm/btnNode/btnHome');
    await curtain();
    expect(isOpen('levelWindow')).toBe(true);
    expect(litStars(cardOf(3))).toBe(3);
    await tap('levelWindow/btnClose');
    await curtain();
    expect(isOpen('levelWindow')).toBe(false);
    expect(power()).toBe('5-8');
  });
});

describe('a player without power', () => {
  it('is told so, and refills it, or declines and goes on', async () => {
    Lite.data.setPower(0);
    await tap('btnAddPowerOne');
    await wait(0.5);
    expect(look('powerWindow/view/des2/ask-power-endless').getComponent(Sprite)!.frame!.name).toBe('texture/ask-power-endless-out');
    await tap('powerWindow/view/btnClose');
    await wait(0.8);
    await tap('powerWindow/view/btnVideo');
    await wait(0.5);
    expect([isOpen('powerWindow'), power()]).toEqual([false, '2-8']);
  });

  it('has endless power after three videos', async () => {
    await tap('btnAddPowerOne');
    for (let video = 0; video < 3; video++) {
      await wait(0.5);
      await tap('powerWindow/view/btnVideo');
    }
    await wait(0.5);
    expect([isOpen('powerWindow'), power()]).toEqual([false, '999-999']);
  });
});

it('changes its language at once and for good', async () => {
  await tap('btnLanguage');
  await tap('btnFt');
  expect(look('btnPlayGame/face/play').getComponent(Sprite)!.frame!.name).toBe('texture_ft/play');
  expect(localStorage.getItem('language')).toBe('ft');
  await wait(0.2);
  expect(look('pnlLanguage').active).toBe(false);
});

it('keeps each volume as it was set, also when the settings are opened', async () => {
  Object.assign(Lite.audio!, { volumeMusic: 0.2, volumeSound: 0.6 });
  await tap('btnSetting');
  await wait(1);
  await tap('musicSetting/view/btnClose');
  await wait(0.3);
  Lite.audio!.getSave();
  expect([Lite.audio!.volumeMusic, Lite.audio!.volumeSound]).toEqual([0.2, 0.6]);
});

it('lets the first card be played also when the first level of the list is closed', async () => {
  for (const level of [3, 2]) Lite.data.setLevelIsOpen(level, false);
  Lite.data.getUserLevel()[4]!.isLock = false;
  await tap('btnPlayGame');
  await curtain();
  const [first] = childrenOf('levelLayout');
  expect(first).toBe(cardOf(4));
  expect(first!.need('imgVideo').active).toBe(false);
});

it('opens a long list at the card last played, all of it in sight, and makes only the cards near it', async () => {
  await tap('levelWindow/btnClose');
  await curtain();
  const list = levelsOfGroup(1);
  Lite.data.setCurrentOrder(list.length - 2);
  await tap('btnPlayGame');
  await curtain();
  const { x, width } = cardOf(list.at(-2)!.prefab).worldBox;
  expect([x > 0, x + width < screen.width]).toEqual([true, true]);
  expect(childrenOf('levelLayout').length).toBeLessThan(12);
});

it('has no window that refers to what its own scene lacks', async () => {
  for (const [path, load] of Object.entries(screens)) {
    await bundles.load(path.split('/').at(-2)!);
    for (const prefab of prefabsOf(await load())) instantiate(prefab).destroy();
  }
});

it('takes over what another tab has stored, instead of undoing it', () => {
  localStorage.setItem('settings.POWER', '5');
  dispatchEvent(new StorageEvent('storage', { key: 'settings.POWER' }));
  expect(Lite.data.getPower()).toBe(5);
});
