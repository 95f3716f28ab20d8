import { display, everyFrame, listenToPointers, scenes, sound, touches } from '../engine';
import { defineBundles } from './bundles';
import { loadingScene } from './resources/scenes/loading';

const BACKGROUND = 0xffe9cf;

/** Brings the game up on a canvas. Time runs once the caller starts it. */
export async function startGame(canvas: HTMLCanvasElement): Promise<void> {
  await display.open(canvas, BACKGROUND);
  touches.setRoot(scenes.root);
  listenToPointers(canvas);
  everyFrame((dt) => sound.update(dt));
  defineBundles();
  scenes.open(loadingScene);
}
