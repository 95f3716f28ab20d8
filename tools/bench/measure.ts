import { display, scenes } from '../../engine';

export interface Measure {
  what: string;
  /** Milliseconds of our code, and until everything is drawn. */
  script: number;
  total: number;
}

/** Runs a step many times; the numbers are those of the middle one. */
export function measure(what: string, step: (round: number) => void, rounds = 60): Measure {
  for (let round = 0; round < 5; round++) step(round);
  waitForDrawing();
  const script: number[] = [];
  const total: number[] = [];
  for (let round = 0; round < rounds; round++) {
    const start = performance.now();
    step(round);
    script.push(performance.now() - start);
    waitForDrawing();
    total.push(performance.now() - start);
  }
  return { what, script: middle(script), total: middle(total) };
}

export function emptyScene(): void {
  scenes.root.destroyChildren();
}

/** Reading a pixel back takes until all before it is drawn. */
function waitForDrawing(): void {
  const { gl } = display.renderer;
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}

function middle(times: number[]): number {
  return times.sort((a, b) => a - b)[times.length >> 1]!;
}
