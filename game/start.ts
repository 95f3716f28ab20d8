import { first as firstChinese } from 'chinese-letters';
import { bringLetters, bundles, display, everyFrame, listenToPointers, PageOutdated, scenes, sound, touches } from '../engine';
import { platform } from '../host/platform';
import { localStore } from '../host/store/local-store';
import { defineBundles } from './bundles';
import letters from './resources/letters.woff2?inline';
import { loadingScene } from './resources/loading/scene';
import { Bundles } from './core/resource/bundle-names';

const BACKGROUND = 0xffe9cf;
const RETRY_MS = 2000;

/** Brings the game up on a canvas. Time runs once the caller starts it. */
export async function startGame(canvas: HTMLCanvasElement): Promise<void> {
  defineBundles();
  // They arrive while the graphics card gets ready; the loading screen joins in, and sees to it that they do.
  for (const name of ['resources', Bundles.homeform]) bundles.load(name).catch(() => {});
  const areChinese = localStore.get('language') === 'ft';
  const first = [bringLetters(letters), areChinese && bringLetters(firstChinese), insist(() => bundles.load('loading'))];
  await insist(() => display.prepare());
  await display.open(canvas, BACKGROUND);
  await Promise.all(first);
  touches.setRoot(scenes.root);
  listenToPointers(canvas);
  everyFrame((dt) => sound.update(dt));
  // Whoever makes them takes a moment to come; the music is asked for soon.
  sound.prepare([]);
  platform.onHide(() => sound.suspend());
  platform.onShow(() => sound.resume());
  scenes.open(loadingScene);
}

/** Until it is here the page shows its own sign, also while there is no line. */
async function insist(load: () => Promise<unknown>): Promise<void> {
  try {
    await load();
  } catch (error) {
    console.warn('a part of the start did not load', error);
    if (error instanceof PageOutdated) platform.restart(error.message);
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    await insist(load);
  }
}
