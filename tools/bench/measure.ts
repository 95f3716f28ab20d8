import { display, scenes } from '../../engine';

export interface Measure {
  what: string;
  /** Milliseconds of our code, and until everything is drawn. */
  script?: number;
  total: number;
}

/** Runs a step many times and takes the quickest: the one that nothing else on the machine disturbed. */
export function measure(what: string, step: (round: number) => void, rounds = 60): Measure {
  for (let round = 0; round < 5; round++) step(round);
  waitForDrawing();
  let script = Infinity;
  let total = Infinity;
  for (let round = 0; round < rounds; round++) {
    const start = performance.now();
    step(round);
    script = Math.min(script, performance.now() - start);
    waitForDrawing();
    total = Math.min(total, performance.now() - start);
  }
  return { what, script, total };
}

export function emptyScene(): void {
  scenes.root.destroyChildren();
}

/** Reading a pixel back takes until all before it is drawn. */
function waitForDrawing(): void {
  const { gl } = display.renderer;
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}
