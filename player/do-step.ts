import { random, screen, type Node, type Point } from '../engine';
import type { courseMap } from '../game/gameform/course/course-map';
import type { Step } from '../game/gameform/course/step';
import { ComesOff } from '../game/gameform/items/comes-off';
import { levelPutItem } from '../game/gameform/items/level-put-item';
import { poseOf } from '../game/gameform/items/pose';
import { LoosePart } from '../game/gameform/machine/loose-part';
import { isWorked } from '../game/gameform/tools/layer';
import { RowTool } from '../game/gameform/tools/row-tool';
import { WorkTool } from '../game/gameform/tools/work-tool';
import { wait, waitOut, waitUntil } from './clock';
import { look, middleOf, touchPoint, type Thing } from './eyes';
import { drag, isAtPace, lift, press, slide, sweep, tap, watch, workOn } from './finger';
import { moment, pointAt, type Way } from './moments';

/** From the edge of the screen to where parts are laid down. */
const ASIDE = 110;
/** What comes in waits for a moment first. */
const STILL_FRAMES = 26;

type MoveTip = (place: Thing) => Promise<void>;

/** Does what one step of a course asks for, as a player would who knows the way, and points out the moment that shows it. */
export async function doStep(map: courseMap, step: Step): Promise<void> {
  await waitUntil('what runs by itself', () => !map.isWaiting);
  await waitUntil('the next scene to be seen', () => !map.view.child('steam') && !map.view.child('gleam'));
  if (!step.tool) {
    await doByHand(map, step);
    return;
  }
  const tool = [...map.showItemNode.children, ...map.view.children].find(({ name }) => name === step.tool) ?? look(step.tool);
  const places = map.parts.of(step);
  // What lies in something may be alive: it never lies still, but where it lives does.
  const home = places[0]?.parent;
  await settled(tool, step.takes || (step.touches && home !== map.roleNode) ? home : places[0]);
  if (step.takes) await carry(map, step, tool);
  else if (step.scoops) await scoop(map, step, tool);
  else if (step.stirs) await stir(map, step, tool);
  else if (step.fills || step.at) await fill(map, step, tool);
  else if (step.touches || step.puts) await touch(map, step, tool);
  else {
    const brush = step.brush ?? map.rules.brush;
    const [pot] = map.parts.pots(step);
    const shown = () => moment(...(pot ? [pot] : []));
    for (const [index, layer] of places.entries()) {
      // Layers that lie on each other are done by the same strokes.
      if (map.progress.isFinished(step, layer) || !map.dueHere.includes(step)) continue;
      // Pictures show thorough work. A person sees how broad the brush is, and when all is done.
      const rows = brush * 0.6;
      const how = isAtPace()
        ? { rows: rows * poseOf(layer).scale, until: () => looksDone(tool, step, layer) }
        : { rows: Math.min(50, rows * layer.scale) };
      await sweep(tool, layer, { ...how, halfway: index === 0 ? shown : undefined, by: pot });
    }
    // What it has scraped off is still in the spoon.
    if (step.into && !map.progress.isDone(step)) {
      await take(tool).then((moveTip) => moveTip(map.parts.named(step, step.into)[0]!));
      await lift();
    }
  }
}

/** To the eye, and to the level. */
const looksDone = (tool: Node, step: Step, layer: Node): boolean =>
  isWorked(layer, { shown: 97, left: 3 }) && (tool.getComponent(WorkTool)?.isDone(step, layer) ?? false);

async function touch(map: courseMap, step: Step, tool: Node): Promise<void> {
  const places = map.parts.of(step);
  const rounds = tool.getComponent(WorkTool)?.fillsOneByOne
    ? places.map((place) => [place])
    : Array.from({ length: step.times ?? 1 }, () => places);
  for (const [round, goals] of rounds.entries()) {
    const moveTip = await take(tool);
    const [pot] = map.parts.pots(step);
    if (pot) await moveTip(pot);
    for (const [index, place] of goals.entries()) {
      await moveTip(place);
      const { pace, strokes = 1, stay = 0 } = step;
      await waitOut(pace ? pace * strokes : stay / 2);
      if (round + index === Math.floor((places.length - 1) / 2)) moment();
      // After the last spot the tool is gone: the rest of its stay comes after the picture.
      if (stay && !pace) await wait(stay / 2 + 0.1);
    }
    await lift();
    await waitUntil('what runs by itself', () => !map.isWaiting);
  }
}

async function carry(map: courseMap, step: Step, tool: Node): Promise<void> {
  const things = map.parts.of(step);
  const places = map.parts.named(step, [step.brings ?? [], step.into ?? []].flat(2));
  let moveTip = await take(tool);
  const left = () => things.filter((thing) => !map.progress.isFinished(step, thing));
  const held = () => things.find(({ parent }) => parent === (tool.getComponent(RowTool)?.carried ?? tool));
  // One stroke may sweep up all that goes nowhere.
  const middle = places.length > 0 ? Math.floor((things.length - 1) / 2) : 0;
  let isTold = false;
  for (let tries = 0; tries < things.length * 2 && left().length > 0 && !map.isSettled; tries++) {
    await moveTip(left()[0]!);
    // Of several kinds, only that is taken where the hand slows down.
    if (step.suits) await wait(0.2);
    if (step.strokes) await wait(step.strokes * (step.pace ?? 0));
    // What it passes on its way is as good as any.
    const thing = held();
    if (!thing) continue;
    const place = places.find((one) => !one.lock && (step.suits?.(thing, one) ?? true));
    if (!isTold && tries >= middle) {
      moment();
      isTold = true;
    }
    if (place) await moveTip(place);
    else await slide({ x: screen.width * 0.6, y: screen.height * 0.88 });
    if (!held()) continue;
    await lift();
    if (left().length > 0) moveTip = await take(tool);
  }
  await lift();
}

async function scoop(map: courseMap, step: Step, tool: Node): Promise<void> {
  const [from] = map.parts.of(step);
  const vessels = map.parts.named(step, step.into);
  const moveTip = await take(tool);
  // The last one only counts when the spoon is let go.
  const most = step.atRelease ? (step.times ?? 1) : 30;
  for (let times = 0; !map.progress.isDone(step) && !map.isSettled && times < most; times++) {
    await moveTip(from!);
    if (times === 1 || step.times === 1) moment();
    await moveTip(vessels.find((one) => step.isRipe?.(one) ?? true) ?? vessels[0]!);
    await waitUntil('what runs by itself', () => !map.isWaiting);
  }
  await lift();
}

async function stir(map: courseMap, step: Step, tool: Node): Promise<void> {
  const [vessel] = map.parts.of(step);
  const moveTip = await take(tool);
  await moveTip(vessel!);
  const isDone = () => map.progress.isFinished(step, vessel!) || map.isSettled;
  const { x, y } = placeOfFinger(tool, vessel!);
  let isShown = false;
  for (let turn = 0; !isDone() && turn < 900; turn++) {
    await slide({ x: x + Math.cos(turn * 0.9) * 60, y: y + Math.sin(turn * 0.9) * 24 });
    if (isShown || (map.progress.begun.get(step) ?? 0) < 0.5) continue;
    moment();
    isShown = true;
  }
  await lift();
  await waitUntil('what runs by itself', () => !map.isWaiting);
}

/** Where the finger is while the tip is in the middle of a vessel. */
function placeOfFinger(tool: Node, vessel: Node): Point {
  const goal = middleOf(vessel);
  const tip = tool.getComponent(RowTool)!.workPoint;
  const held = tool.worldPosition;
  return { x: goal.x - tip.x + held.x, y: goal.y - tip.y + held.y };
}

async function fill(map: courseMap, step: Step, tool: Node): Promise<void> {
  const places = map.parts.of(step);
  // On its way to one it may come upon another.
  const next = () => places.find((place) => !map.progress.isFinished(step, place));
  for (let tries = 0; next() && tries < places.length * 2 && !map.isSettled; tries++) {
    const moveTip = await take(tool);
    const [pot] = map.parts.pots(step);
    if (pot) await moveTip(pot);
    await moveTip(next()!);
    await wait(0.7);
    if (tries === 0) moment();
    await lift();
    await waitUntil('what runs by itself', () => !map.isWaiting);
    await wait(0.3);
  }
}

async function doByHand(map: courseMap, step: Step): Promise<void> {
  // Of several things one may be enough.
  const parts = map.byHand.left(step).slice(0, step.things ? step.times : undefined);
  const middle = Math.floor((parts.length - 1) / 2);
  await waitUntil('what is due to come', () => parts.every((part) => part.awake));
  if (step.things && parts[0]) await settled(parts[0], placeFor(parts[0]));
  for (const index of parts.keys()) {
    // One of several places may have been enough.
    if (map.progress.isDone(step)) return;
    const next = map.byHand.next(step);
    const part = next.find(touchPoint) ?? next[0] ?? parts[index]!;
    // Some lie under others until those are gone.
    await waitUntil('what is due to be free', () => touchPoint(part) !== null);
    const isShown = index === middle;
    if (step.things) await putAway(part, isShown);
    else if (step.off) await takeOff(part, isShown);
    else {
      if (isShown) pointAt(part);
      for (let times = step.times ?? 1; times > 0; times--) await tap(part).then(() => wait(0.4));
    }
    await waitUntil('what runs by itself', () => !map.isWaiting);
  }
}

async function takeOff(part: Node, isShown: boolean): Promise<void> {
  const { x, y } = touchPoint(part)!;
  if (part.getComponent(LoosePart)) {
    // It lies about then, wherever there is room.
    await drag(part).to({ x: ASIDE + random() * (screen.width - 2 * ASIDE), y: ASIDE + random() * (screen.height - 2 * ASIDE) });
    return;
  }
  const comes = part.getComponent(ComesOff)!;
  const { by, way, goes } = comes;
  const far = way * 1.3 * poseOf(part.parent!).scale;
  if (isShown) pointAt(part, by === 'tap' || by === 'either' ? null : wayOf(comes));
  if (by === 'tap') await tap({ x, y });
  else if (goes === 'down' || goes === 'up') await drag(part).to({ x, y: goes === 'up' ? y + far : y - far });
  else await drag(part).to({ x: x + (goes === 'left' ? -far : far), y });
}

function wayOf({ looseTowards: { x, y } }: ComesOff): Way | null {
  if (x === 0 && y === 0) return null;
  if (Math.abs(x) > Math.abs(y)) return x < 0 ? 'left' : 'right';
  return y < 0 ? 'down' : 'up';
}

const placeFor = (thing: Node): Node | undefined => thing.getComponent(levelPutItem)?.freePlace;

async function putAway(thing: Node, isShown: boolean): Promise<void> {
  const place = placeFor(thing);
  if (!place) throw new Error(`there is no free place for "${thing.name}"`);
  await press(touchPoint(thing)!);
  await slide(middleOf(place));
  if (isShown) moment();
  await lift();
  await watch(0.3);
}

/** Until the tool lies ready and the thing stands before it: both may still be on their way. */
async function settled(tool: Node, place: Node | null | undefined): Promise<void> {
  let last = '';
  let since = 0;
  await waitUntil(`"${tool.name}" to lie ready`, () => {
    const now = JSON.stringify([tool.worldPosition, place?.worldPosition]);
    since = now === last ? since + 1 : 0;
    last = now;
    return since > STILL_FRAMES && touchPoint(tool) !== null;
  });
}

/** Lifts a tool. The answer moves its tip, not the finger, to the middle of a thing. */
export async function take(thing: Thing): Promise<MoveTip> {
  const tool = look(thing);
  const finger = middleOf(tool);
  await press(finger);
  await slide({ x: finger.x - 2, y: finger.y + 2 });
  const tip = tool.getComponent(RowTool)?.workPoint ?? middleOf(tool);
  return (place) => {
    const goal = middleOf(look(place));
    workOn(look(place));
    return slide({ x: goal.x - tip.x + finger.x, y: goal.y - tip.y + finger.y });
  };
}
