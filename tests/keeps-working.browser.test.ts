import { beforeAll, expect, it, vi } from 'vitest';
import { display, loop, scenes, screen, sound, touches } from '../engine';
import { Lite } from '../game/core/lite';
import { player } from '../player/player';
import { openGame } from './open-game';

beforeAll(async () => {
  // A store that refuses everything: private windows and full phones have one.
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  vi.spyOn(Storage.prototype, 'getItem').mockReturnValue('{garbage');
  await openGame();
  await player.arriveHome();
});

it('starts with defaults when nothing can be stored or read', () => {
  expect([Lite.data.getPower(), Lite.data.getLevelIsLock(3)]).toEqual([8, true]);
});

it('loads a level at the next request when its download has failed', async () => {
  const online = window.fetch;
  vi.spyOn(window, 'fetch').mockImplementation((file, options) =>
    String(file).includes('/l2.') ? Promise.reject(new TypeError('offline')) : online(file, options),
  );
  expect(Lite.myGame.getLevelBundleLoaded(2)).toBe(false);
  await player.wait(0.2);
  vi.mocked(window.fetch).mockRestore();
  expect(Lite.myGame.getLevelBundleLoaded(2)).toBe(false);
  await player.wait(0.2);
  expect(Lite.myGame.getLevelBundleLoaded(2)).toBe(true);
});

it('knows when a layer is done although there was no graphics context when it was laid', async () => {
  const lost = vi.spyOn(display.renderer.gl, 'isContextLost').mockReturnValue(true);
  await player.openLevel(60);
  lost.mockRestore();
  await player.sweep('洗衣粉', '洗衣粉ticket');
  expect(player.level().currentStep).toBe(1);
});

it('takes "back" for the button of what lies on top, wherever there is one', async () => {
  const { level, openLevel, result, tap, wait, waitUntil } = player;
  const isOpen = (window: string): boolean => Lite.entity.getAllEntity(window).length > 0;
  const backTo = async (what: string, isSo: () => boolean): Promise<void> => {
    history.back();
    await waitUntil(what, isSo);
    await wait(1.3);
  };
  const home = (): boolean => Lite.ui.hasUIForm('homeForm') && !Lite.ui.hasUIForm('gameForm');
  await openLevel(2);
  await backTo('home from the level', home);
  await openLevel(2);
  level().onGameOver(true);
  await result();
  await wait(1);
  await backTo('home from its result', home);
  await tap('btnSetting');
  await wait(1);
  await backTo('home from a window', () => !isOpen('musicSetting'));
  await tap('btnPlayGame');
  await wait(1.3);
  await tap(Lite.entity.getAllEntity('levelSelectItem')[0]!.node.need('starNode'));
  await backTo('the list from its stars', () => !isOpen('starWindow'));
  expect(isOpen('levelWindow')).toBe(true);
  await backTo('home from the list', () => !isOpen('levelWindow'));
});

it('keeps the middle in the middle, whatever shape the window takes', () => {
  for (const [width, height] of [
    [812, 375],
    [1024, 768],
    [1334, 750],
  ] as const) {
    display.fit(width, height);
    expect(screen.width).toBeCloseTo((750 * width) / height);
    expect(display.toCanvas(scenes.canvas!.worldPosition)).toEqual({ left: expect.closeTo(width / 2), top: expect.closeTo(height / 2) });
  }
});

it('finds the finger on a canvas that the page shows turned', () => {
  const press = vi.spyOn(touches, 'press').mockReturnValue();
  const canvas = display.renderer.canvas;
  canvas.style.transform = 'rotate(90deg)';
  canvas.style.transformOrigin = '0 0';
  canvas.dispatchEvent(new PointerEvent('pointerdown', { pointerId: 7, clientX: -50, clientY: 100 }));
  canvas.style.transform = '';
  expect(press).toHaveBeenCalledWith(7, display.toWorld(100, 50), expect.any(Number));
  press.mockRestore();
});

it('keeps what is held at the finger when the window changes', async () => {
  const { frame, level, look, middleOf, openLevel } = player;
  const { canvas } = display.renderer;
  const touch = (type: string, clientX: number, clientY: number) =>
    canvas.dispatchEvent(new PointerEvent(type, { pointerId: 7, clientX, clientY }));
  await openLevel(2);
  const thing = look(level().showItemNode.children[0]!);
  const { left, top } = display.toCanvas(middleOf(thing));
  touch('pointerdown', left, top);
  touch('pointermove', 300, 300);
  display.fit(1024, 768);
  // The browser tells of it once it has laid out the page.
  await new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));
  await frame();
  expect(display.toCanvas(thing.worldPosition)).toEqual({ left: expect.closeTo(300), top: expect.closeTo(300) });
  touch('pointerup', 300, 300);
  display.fit(1334, 750);
});

it('is silent while another tab or app is before it', () => {
  const state = vi.spyOn(document, 'visibilityState', 'get');
  const heard = (['hidden', 'visible'] as const).map((visibility) => {
    state.mockReturnValue(visibility);
    document.dispatchEvent(new Event('visibilitychange'));
    return sound.musicState;
  });
  state.mockRestore();
  expect(heard).toEqual(['paused', 'playing']);
});

it('goes on where it was after the tab was hidden', async () => {
  const frames: FrameRequestCallback[] = [];
  vi.spyOn(window, 'requestAnimationFrame').mockImplementation((callback) => frames.push(callback));
  const moving = scenes.canvas!;
  let passed = 0;
  moving.run(() => (dt) => {
    passed += dt;
    return null;
  });
  loop.start();
  frames[0]!(1000);
  frames[1]!(1016);
  frames[2]!(3_600_000);
  loop.stop();
  moving.stopActions();
  expect(passed).toBeLessThan(0.2);
});
