import type { gameEntry } from './game-entry';

/** The app root, through which every part of the game reaches the framework. Set once, when the app starts. */
export let Lite: gameEntry;

export function publishLite(root: gameEntry): void {
  Lite = root;
  (globalThis as { Lite?: gameEntry }).Lite = root;
}
