import { advance, clock, display, loads, loop, seedRandom } from '../engine';

const FRAME = 1 / 60;
/** On a phone no two frames are alike, and what hangs on their length shows in a play: so much longer or shorter they are. */
const UNEVEN = 0.3;
/** Spread by the golden ratio, they add up to the time that was asked for. */
const GOLDEN = 0.618034;
let unevenness = UNEVEN;
let frames = 0;

/** Pictures have to be the same each time. */
export const keepFramesEven = (areEven = true): void => void (unevenness = areEven ? 0 : UNEVEN);

/** A level has the same frames each time. */
export const beginFrames = (): void => void (frames = 0);

/** Seconds that a play has left, lest one that waits for what never comes goes on beside the plays after it. */
let patience = Infinity;

export function mustEndWithin(seconds: number): void {
  patience = seconds;
}

/** One for all: some browsers get slower with each that there was. */
const channel = new MessageChannel();
const waiting: (() => void)[] = [];
channel.port1.onmessage = () => waiting.shift()!();

/** Lets callbacks of finished loads run: they come between frames. */
const breathe = (): Promise<void> =>
  new Promise((resolve) => {
    waiting.push(resolve);
    channel.port2.postMessage(null);
  });

/** Takes the game's time in hand. Seconds of play pass in milliseconds, and loads take no time at all. */
export function takeOverTime(start?: number): void {
  loop.stop();
  clock.takeOver(start);
}

export async function frame(): Promise<void> {
  frames += 1;
  const seconds = FRAME * (1 + unevenness * (2 * ((frames * GOLDEN) % 1) - 1));
  patience -= seconds;
  if (patience < 0) throw new Error('this play finds no end');
  advance(seconds);
  clock.advance(seconds * 1000);
  await breathe();
  while (loads.pending > 0) await new Promise((resolve) => setTimeout(resolve, 1));
  await breathe();
}

export async function wait(seconds: number): Promise<void> {
  for (let count = Math.round(seconds / FRAME); count > 0; count--) await frame();
}

/** For a few strokes at a pace: with uneven frames each of them may come one frame later. */
export async function waitOut(seconds: number): Promise<void> {
  await wait(seconds + (unevenness > 0 ? 3 * FRAME : 0));
}

/** Until something is so; an error names what never came. */
export async function waitUntil(what: string, isSo: () => boolean, seconds = 30): Promise<void> {
  for (let count = seconds / FRAME; count > 0; count--) {
    if (isSo()) return;
    await frame();
  }
  throw new Error(`waited ${seconds} s in vain for ${what}`);
}

/** Runs time as usual again, with real chance. */
export function giveBackTime(): void {
  seedRandom(null);
  clock.release();
  loop.start();
}

/** The screen as it is now, as a PNG data URL. */
export function picture(): string {
  display.draw();
  return display.renderer.canvas.toDataURL('image/png');
}
