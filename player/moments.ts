import { boxAround, readPixels, screen, type Box, type Node, type Point } from '../engine';
import { LanguageMgr } from '../game/core/language/language-mgr';
import { allLanguages, type Language } from '../game/core/language/languages';
import { Lite } from '../game/core/lite';
import { levelItem } from '../game/gameform/items/level-item';
import { Jar } from '../game/gameform/kitchen/jar';
import { RowTool } from '../game/gameform/tools/row-tool';
import { picture } from './clock';
import { look, middleOf, touchPoint, type Thing } from './eyes';
import { beforeTouch, inHand } from './finger';
import { TELLS, type Telling } from './telling';

/** Where a finger touches, and to where it moves from there: that only tells the way when it is near. */
export interface Pointer {
  at: Point;
  to: Point | null;
  /** It goes round that place. */
  turns: boolean;
}

/** How a level is played, at one moment. Pictures are data URLs, places in units from the upper left corner of the screen. */
export interface Moment {
  pictures: Record<Language, string>;
  /** What does it, as it lies ready: several tools where their order is free. */
  tools: string[];
  /** Done without a tool: a hand shows it. */
  pointer: Pointer | null;
  /** Where something happens. Null: all over the screen. */
  scene: Box | null;
  tells: Telling;
}

/** Where a finger pulls or swipes. */
export type Way = 'left' | 'right' | 'up' | 'down' | 'round';

type Listener = (moment: Moment) => void;

let listener: Listener | null = null;
/** Of the tool in the hand, from before it was taken: at its work it may be turned, half empty or gone. */
let portraitOfHeld: string | null = null;

/** What holds for all moments while a step is done. */
interface Setting {
  tells: Telling;
  /** Tools that could do the same now. */
  besides: readonly Node[];
}

const usual: Setting = { tells: TELLS.much, besides: [] };
let setting = usual;

/** Somebody wants to know of each moment that a play points out. */
export function onMoment(wanted: Listener | null): void {
  listener = wanted;
  beforeTouch(wanted && ((node) => void (portraitOfHeld = node?.getComponent(RowTool) ? portrait(node) : null)));
}

/** The moments of what is done meanwhile tell so much. */
export async function telling(of: Setting, act: () => Promise<void>): Promise<void> {
  setting = of;
  try {
    await act();
  } finally {
    setting = usual;
  }
}

/** A finger that only taps still moves so far. */
const TREMBLE = 20;

/**
 * Says in a play: this is how it is done. The hint pictures show these moments, numbered; plays without any show the
 * finished level. What the finger doesn't hold comes into the picture when it is named.
 */
export function moment(...beside: readonly Thing[]): void {
  if (!listener || setting.tells === TELLS.nothing) return;
  const { taken, worked, from, place } = inHand();
  const held = taken?.getComponent(levelItem) ? taken : (taken?.getComponent(Jar)?.scoop ?? null);
  // A pad or a puff is on its way while the rest of its tool lies on the tray.
  const carried = held?.getComponent(RowTool)?.carried ?? held;
  const hasMoved = Math.hypot(place.x - from.x, place.y - from.y) > TREMBLE;
  const byHand = taken && !held && beside.length === 0 ? { at: from, to: hasMoved ? place : null, turns: false } : null;
  show([carried, worked, ...beside.map(look)], byHand);
}

/**
 * The same for what is done next without a tool, and called before it is done: a hand points at what is tapped, or at what is pulled
 * that way, turned round, or onto another thing. What is named beside that comes into the picture.
 */
export function pointAt(thing: Thing, towards: Way | Thing | null = null, ...beside: readonly Thing[]): void {
  if (!listener || setting.tells === TELLS.nothing) return;
  const node = look(thing);
  if (towards === 'round') {
    const middle = middleOf(node);
    const end = { x: middle.x + node.worldBox.width / 2, y: middle.y };
    show([node, ...beside.map(look)], { at: end, to: middle, turns: true });
    return;
  }
  const at = touchPoint(node) ?? middleOf(node);
  const [across, up] = WAYS[towards as keyof typeof WAYS] ?? [];
  const goal = towards && across === undefined ? look(towards) : null;
  const to = goal ? middleOf(goal) : across === undefined ? null : { x: at.x + across, y: at.y + up! };
  show([node, goal, ...beside.map(look)], { at, to, turns: false });
}

const WAYS: Readonly<Record<Exclude<Way, 'round'>, readonly [across: number, up: number]>> = {
  left: [-1, 0],
  right: [1, 0],
  up: [0, 1],
  down: [0, -1],
};

function show(things: readonly (Node | null)[], pointer: Pointer | null): void {
  const boxes = things.flatMap((node) => (node ? [node.worldBox] : []));
  for (const point of [pointer?.at, pointer?.to]) if (point) boxes.push({ ...point, width: 0, height: 0 });
  const tools = pointer ? [] : [portraitOfHeld, ...setting.besides.map(portrait)];
  listener!({
    pictures: inEachLanguage(),
    tools: tools.filter((tool) => tool !== null),
    pointer: pointer && { ...pointer, at: fromAbove(pointer.at), to: pointer.to && fromAbove(pointer.to) },
    scene: boxes.length > 0 ? boxFromAbove(boxAround(boxes)) : null,
    tells: setting.tells,
  });
}

/** The level as it is now, without the gleam over what has just been done: it would hide what is to be shown. */
export function inEachLanguage(): Record<Language, string> {
  const running = LanguageMgr.languageType;
  const gleams = Lite.entity.getAllEntity('particle').map(({ node }) => node);
  const pictures = allLanguages.map((language) => {
    LanguageMgr.init(language);
    return [language, levelPicture(gleams)];
  });
  LanguageMgr.init(running);
  return Object.fromEntries(pictures) as Record<Language, string>;
}

/** The screen without the buttons around the level, and without these. */
export function levelPicture(hidden: readonly Node[] = []): string {
  const screen = Lite.ui.getUIForm('gameForm')!.node;
  return without([...['btnNode', 'emoNode', 'miaoAnim'].map((name) => screen.need(name)), ...hidden], picture);
}

const fromAbove = ({ x, y }: Point): Point => ({ x, y: screen.height - y });
export const boxFromAbove = ({ x, y, width, height }: Box): Box => ({ x, y: screen.height - y - height, width, height });

/** Runs while these can't be seen. */
export function without<Result>(nodes: readonly (Node | null)[], act: () => Result): Result {
  const seen = nodes.flatMap((node) => (node ? [{ node, opacity: node.opacity }] : []));
  for (const { node } of seen) node.opacity = 0;
  const result = act();
  for (const { node, opacity } of seen) node.opacity = opacity;
  return result;
}

/** A tool as it lies there, without its shadow and the light that it may lie in. */
function portrait(node: Node): string {
  const canvas = document.createElement('canvas');
  canvas.width = Math.floor(node.box.width);
  canvas.height = Math.floor(node.box.height);
  const pixels = new Uint8ClampedArray(without([node.child('due'), node.child('shader')], () => readPixels(node)!));
  for (let index = 0; index < pixels.length; index += 4) {
    const opacity = pixels[index + 3]! / 255 || 1;
    for (const colour of [0, 1, 2]) pixels[index + colour]! /= opacity;
  }
  canvas.getContext('2d')!.putImageData(new ImageData(pixels, canvas.width, canvas.height), 0, 0);
  return canvas.toDataURL('image/png');
}
