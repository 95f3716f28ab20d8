// These two run before anything else.
import './next-files';
import './plain-letters';
import { display, loop } from '../engine';
import { startGame } from './start';

const canvas = document.querySelector('canvas')!;

await startGame(canvas).catch((error: unknown) => {
  // The browser draws nothing: no WebGL, or it is switched off.
  document.querySelector('#loading')!.textContent = 'This browser cannot show the game. 此瀏覽器無法顯示遊戲。';
  throw error;
});
new ResizeObserver(() => display.fit(canvas.clientWidth, canvas.clientHeight)).observe(canvas);
loop.start();
