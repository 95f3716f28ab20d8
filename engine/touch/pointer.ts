import { display } from '../draw/display';
import { touches } from './touches';

/** Hands the canvas's pointers, be they fingers, pens or a mouse, to the game. */
export function listenToPointers(canvas: HTMLCanvasElement): void {
  const at = (event: PointerEvent) => {
    const box = canvas.getBoundingClientRect();
    return display.toWorld(event.clientX - box.left, event.clientY - box.top);
  };
  canvas.addEventListener('pointerdown', (event) => {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    // Synthetic pointers of tests can't be captured; real ones must be, or a drag ends at the window's edge.
    if (event.isTrusted) canvas.setPointerCapture(event.pointerId);
    touches.press(event.pointerId, at(event));
  });
  canvas.addEventListener('pointermove', (event) => touches.move(event.pointerId, at(event)));
  canvas.addEventListener('pointerup', (event) => touches.lift(event.pointerId, at(event)));
  canvas.addEventListener('pointercancel', (event) => touches.cancel(event.pointerId));
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}
