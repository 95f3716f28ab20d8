import { Button, scenes, screen, touchedNode, touches, type Node, type Point } from '../engine';
import { Lite } from '../game/core/lite';
import { ButtonEx } from '../game/core/widgets/button-ex';
import { RowTool } from '../game/gameform/tools/row-tool';
import { frame, wait } from './clock';
import { look, middleOf, shapeOf, touchPoint, type Thing } from './eyes';

const FINGER = 1;
/** Units from one frame to the next, and seconds of thought before each touch. A quick thumb crosses the screen in about a third of a second. */
const quick = { step: 60, thought: 0 };
let pace = quick;

/** `atPace(1000, 0.4)`: plays on like somebody who has never seen the level, so many units a second. */
export const atPace = (unitsPerSecond: number, thought = 0): void => void (pace = { step: unitsPerSecond / 60, thought });

/** Whoever plays at a pace rubs no more than it takes, and lays nothing out for a hint to show it. */
export const isAtPace = (): boolean => pace !== quick;

let place: Point = { x: 0, y: 0 };
/** Where it came down. */
let from: Point = place;
/** What the finger holds, and what it works on with that. */
let taken: Node | null = null;
let worked: Node | null = null;
let aboutToTouch: ((node: Node | null) => void) | null = null;

export const inHand = () => ({ taken, worked, from, place });

/** Somebody wants to see each thing as it is before the finger comes down on it. */
export const beforeTouch = (wanted: typeof aboutToTouch): void => void (aboutToTouch = wanted);

/** What the finger holds is meant for this, near or far. */
export const workOn = (thing: Node): void => void (worked = thing);

/** A finger that comes down here again goes on with what it was at. */
const SAME_PLACE = 30;

/** Seconds of the next thought that have passed already. */
let ahead = 0;

/** A thing comes to rest, and whoever takes their time thinks meanwhile. */
export async function watch(seconds: number): Promise<void> {
  await wait(seconds);
  ahead = seconds;
}

/** `goesOn`: one stroke after the other, as in writing, wants no new thought. */
export async function press(point: Point, { goesOn = false } = {}): Promise<void> {
  if (!goesOn && Math.hypot(point.x - place.x, point.y - place.y) > SAME_PLACE) await wait(Math.max(0, pace.thought - ahead));
  ahead = 0;
  expectPlayable(point);
  place = point;
  from = point;
  taken = touchedNode(scenes.root, point);
  aboutToTouch?.(taken);
  touches.press(FINGER, point);
  await frame();
}

/** A finger on a finished level does nothing: a play that goes on there has won, or lost, before its last step. */
function expectPlayable(point: Point): void {
  const level = Lite.myGame?.currentLevelMap;
  if (!level || !level.isSettled || Lite.ui.hasUIForm('endForm')) return;
  const touched = touchedNode(scenes.root, point);
  // The buttons of an ending of its own still serve.
  if (touched && (touched.getComponent(Button) || touched.getComponent(ButtonEx) || !touched.isBelow(level.node))) return;
  throw new Error(`${level.node.name} is over, but its play goes on: the level ends too early`);
}

/** Slides there, a step in each frame, as a real finger does. */
export async function slide(point: Point): Promise<void> {
  const start = place;
  const steps = Math.max(1, Math.ceil(Math.hypot(point.x - start.x, point.y - start.y) / pace.step));
  for (let step = 1; step <= steps; step++) {
    place = { x: start.x + ((point.x - start.x) * step) / steps, y: start.y + ((point.y - start.y) * step) / steps };
    touches.move(FINGER, place);
    await frame();
  }
}

export async function lift(): Promise<void> {
  taken = null;
  worked = null;
  touches.lift(FINGER, place);
  await frame();
}

function reach(thing: Thing): Point {
  const point = touchPoint(look(thing));
  if (!point) throw new Error(`a finger cannot reach "${look(thing).name}"`);
  return point;
}

const isPoint = (target: Thing | Point): target is Point => typeof target === 'object' && !('uuid' in target);

export async function tap(thing: Thing | Point): Promise<void> {
  await press(isPoint(thing) ? thing : reach(thing));
  await lift();
}

export async function hold(thing: Thing, seconds: number): Promise<void> {
  await press(reach(thing));
  await wait(seconds);
  await lift();
}

/** drag('lipstick').onto(slot), .to({ x, y }), .off() the screen to the right. */
export function drag(thing: Thing) {
  const to = async (point: Point): Promise<void> => {
    await press(reach(thing));
    await slide(point);
    await lift();
  };
  return {
    to,
    onto: (target: Thing): Promise<void> => to(middleOf(look(target))),
    off: (): Promise<void> => to({ x: screen.width - 1, y: middleOf(look(thing)).y }),
  };
}

export interface SweepOptions {
  /** What works on the layer; the tool's own working point when left out. */
  tip?: Thing;
  /** Distance of the rows: no more than 0.7 of the brush. */
  rows?: number;
  /** Things whose middle the tip must not cross: rows pass them above and below. */
  spares?: readonly Thing[];
  /** Ends the sweep early. */
  until?: () => boolean;
  /** Half of the work is done. */
  halfway?: () => void;
  /** A pot that it is dipped into on the way. */
  by?: Thing;
}

/**
 * Picks up a tool and moves its working tip over a layer in rows, then lets go. It rubs what there is to see and nothing
 * beside it, as a person does. A finger stays on screen.
 */
export async function sweep(
  tool: Thing,
  layer: Thing,
  { tip, rows = 50, spares = [], until = () => false, halfway, by }: SweepOptions = {},
): Promise<void> {
  const held = look(tool);
  await press(reach(held));
  worked = look(layer);
  await slide({ x: place.x - 2, y: place.y + 2 });
  // Measured while it is held: a tool may turn or grow in the hand.
  const at = (tip === undefined ? held.getComponent(RowTool)?.workPoint : null) ?? middleOf(tip === undefined ? held : look(tip));
  const offset = { x: at.x - place.x, y: at.y - place.y };
  if (by !== undefined) {
    await slide({ x: middleOf(look(by)).x - offset.x, y: middleOf(look(by)).y - offset.y });
    await wait(0.2);
    await slide({ x: place.x + 2, y: place.y });
  }
  const { y, height } = look(layer).worldBox;
  const shape = shapeOf(look(layer));
  const within = (value: number, end: number) => Math.min(Math.max(value, 1), end - 1);
  const steps = Math.max(1, Math.ceil(height / rows));
  const spared = spares.map((thing) => look(thing).worldBox);
  const clearOf = (up: number) =>
    spared.reduce((way, box) => {
      const [middle, half] = [box.y + box.height / 2, box.height / 4 + 2];
      return Math.abs(way - middle) < half ? middle + (way < middle ? -half : half) : way;
    }, up);
  const rowsSeen = Array.from({ length: steps + 1 }, (_, row) => {
    const up = y + (height * row) / steps;
    return { row, across: shape.filter((point) => Math.abs(point.y - up) <= height / steps / 2).map((point) => point.x) };
  }).filter(({ across }) => across.length > 0);
  const middle = rowsSeen[Math.floor((rowsSeen.length - 1) / 2)];
  for (const { row, across } of rowsSeen) {
    if (until()) break;
    const ends = [Math.min(...across), Math.max(...across)];
    // A tool that must not touch everything comes in from its own side.
    if (row % 2 === (spared.length > 0 ? 0 : 1)) ends.reverse();
    const workAt = (across: number) =>
      slide({ x: within(across - offset.x, screen.width), y: within(clearOf(y + (height * row) / steps) - offset.y, screen.height) });
    await workAt(ends[0]!);
    if (halfway && row === middle?.row) {
      await workAt((ends[0]! + ends[1]!) / 2);
      halfway();
    }
    await workAt(ends[1]!);
  }
  await lift();
}
