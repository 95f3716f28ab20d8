import { display, loop } from '../engine';
import { startGame } from './start';

const canvas = document.querySelector('canvas')!;

await startGame(canvas);
new ResizeObserver(() => display.fit(canvas.clientWidth, canvas.clientHeight)).observe(canvas);
loop.start();
