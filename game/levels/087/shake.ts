import { by, call, repeat, type Node } from '../../../engine';

const SWAY = 15;
const SECONDS = 0.2;

/** To and fro, with all that belongs to the jar. */
export function shake(things: readonly Node[], done: () => void): void {
  const sway = (way: number) => by(SECONDS, { x: way * SWAY });
  for (const [index, thing] of things.entries()) {
    thing.run(repeat(2, sway(-1), sway(2), sway(-2), sway(2), sway(-1)), call(index === 0 ? done : () => {}));
  }
}
