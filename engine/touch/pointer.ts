import { display } from '../draw/display';
import { later } from '../time/later';
import { touches } from './touches';

/** In CSS pixels: a thumb lands beside a thin thing as often as on it. */
const REACH = 12;

/** Where a finger touches the canvas, in CSS pixels. */
type Spot = Pick<PointerEvent, 'offsetX' | 'offsetY'>;
const spotOf = ({ offsetX, offsetY }: PointerEvent): Spot => ({ offsetX, offsetY });

/** Hands the canvas's pointers, be they fingers, pens or a mouse, to the game. */
export function listenToPointers(canvas: HTMLCanvasElement): void {
  // The page may show the canvas turned: offsets are counted along its own edges.
  const at = ({ offsetX, offsetY }: Spot) => display.toWorld(offsetX, offsetY);
  const down = new Map<number, Spot>();
  canvas.addEventListener('pointerdown', (event) => {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    // Synthetic pointers of tests can't be captured; real ones must be, or a drag ends at the window's edge.
    if (event.isTrusted) canvas.setPointerCapture(event.pointerId);
    down.set(event.pointerId, spotOf(event));
    touches.press(event.pointerId, at(event), display.toWorld(REACH, 0).x - display.toWorld(0, 0).x);
  });
  canvas.addEventListener('pointermove', (event) => {
    if (down.has(event.pointerId)) down.set(event.pointerId, spotOf(event));
    touches.move(event.pointerId, at(event));
  });
  canvas.addEventListener('pointerup', (event) => {
    down.delete(event.pointerId);
    touches.lift(event.pointerId, at(event));
  });
  canvas.addEventListener('pointercancel', ({ pointerId }) => {
    down.delete(pointerId);
    touches.interrupt(pointerId);
  });
  const relocate = (): void => down.forEach((spot, finger) => touches.relocate(finger, at(spot)));
  // In the next frame all else has found its new place.
  new ResizeObserver(() => later(0, relocate)).observe(canvas);
  // A finger that is lifted while the page is hidden is never heard of, and would hold the game for ever.
  document.addEventListener('visibilitychange', () => touches.interrupt());
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}
