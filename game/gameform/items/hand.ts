import { touches } from '../../../engine';

/** What is in the hand goes back to where it was taken from, as if nothing had been done with it. */
export function emptyHand(): void {
  for (const node of touches.touched) node.tss?.takeBack();
  touches.cancelAll();
}
