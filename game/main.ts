// These two run before anything else.
import './next-files';
import './plain-letters';
import { display, loop } from '../engine';
import { startGame } from './start';

const canvas = document.querySelector('canvas')!;
const sign = document.querySelector('#loading')!;
const fit = (): void => display.fit(canvas.clientWidth, canvas.clientHeight);

/** A promise, not an `await`: some browsers run a script that imports this one before that has ended. */
export const started = startGame(canvas).then(
  () => {
    new ResizeObserver(fit).observe(canvas);
    // A phone that is turned upside down keeps its size, but not its covered edges.
    window.screen.orientation?.addEventListener('change', fit);
    loop.start();
    // The first picture is on the canvas after the next frame.
    requestAnimationFrame(() => requestAnimationFrame(() => sign.remove()));
  },
  (error: unknown) => {
    // The browser draws nothing: no WebGL, or it is switched off.
    sign.textContent = 'This browser cannot show the game. 此瀏覽器無法顯示遊戲。';
    throw error;
  },
);
