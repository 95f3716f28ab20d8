import { display } from '../draw/display';
import { touches } from './touches';

/** In CSS pixels: a thumb lands beside a thin thing as often as on it. */
const REACH = 12;

/** Hands the canvas's pointers, be they fingers, pens or a mouse, to the game. */
export function listenToPointers(canvas: HTMLCanvasElement): void {
  // The page may show the canvas turned: offsets are counted along its own edges.
  const at = ({ offsetX, offsetY }: PointerEvent) => display.toWorld(offsetX, offsetY);
  canvas.addEventListener('pointerdown', (event) => {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    // Synthetic pointers of tests can't be captured; real ones must be, or a drag ends at the window's edge.
    if (event.isTrusted) canvas.setPointerCapture(event.pointerId);
    touches.press(event.pointerId, at(event), display.toWorld(REACH, 0).x - display.toWorld(0, 0).x);
  });
  canvas.addEventListener('pointermove', (event) => touches.move(event.pointerId, at(event)));
  canvas.addEventListener('pointerup', (event) => touches.lift(event.pointerId, at(event)));
  canvas.addEventListener('pointercancel', (event) => touches.interrupt(event.pointerId));
  // A finger that is lifted while the page is hidden is never heard of, and would hold the game for ever.
  document.addEventListener('visibilitychange', () => touches.interrupt());
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}
