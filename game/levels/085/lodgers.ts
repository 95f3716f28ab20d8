import { hide, sineInOut, to, together, type Node } from '../../../engine';

/** Lint is light: it floats off, rocks, and waves goodbye. */
export function moveOut(lint: Node): void {
  const aside = lint.x < 0 ? -1 : 1;
  lint.zIndex = 5;
  lint.run(
    to(0.25, { y: lint.y + 90, scaleY: 1.2 }, sineInOut),
    together(to(2.2, { x: lint.x + aside * 330, y: lint.y + 430 }, sineInOut), to(0.55, { angle: 18 }, sineInOut)),
    to(0.4, { opacity: 0 }),
    hide,
  );
}
