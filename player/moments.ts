import { readPixels, screen, type Box, type Node } from '../engine';
import { LanguageMgr } from '../game/core/language/language-mgr';
import { allLanguages, type Language } from '../game/core/language/languages';
import { levelItem } from '../game/gameform/items/level-item';
import { Jar } from '../game/gameform/kitchen/jar';
import { PutTool } from '../game/gameform/steps/put-tool';
import { RowTool } from '../game/gameform/tools/row-tool';
import { picture } from './clock';
import { look, type Thing } from './eyes';
import { inHand } from './finger';

/** How a level is played, at one moment. Pictures are data URLs. */
export interface Moment {
  pictures: Record<Language, string>;
  /** The tool in the hand, by itself. */
  tool: string | null;
  /** Where something happens: in units, from the upper left corner of the screen. Null: all over it. */
  scene: Box | null;
}

type Listener = (moment: Moment) => void;

let listener: Listener | null = null;

/** Somebody wants to know of each moment that a play points out. */
export function onMoment(wanted: Listener | null): void {
  listener = wanted;
}

/**
 * Says in a play: this is how it is done. The hint pictures show these moments, numbered; plays without any show the
 * finished level. What the finger doesn't hold comes into the picture when it is named.
 */
export function moment(...beside: readonly Thing[]): void {
  if (!listener) return;
  const { taken, worked } = inHand();
  const held = taken?.getComponent(levelItem) ? taken : (taken?.getComponent(Jar)?.scoop ?? null);
  // A pad or a puff is on its way while the rest of its tool lies on the tray.
  const carried = held?.getComponent(RowTool)?.carried ?? held;
  const boxes = [carried, worked, ...beside.map(look)].flatMap((node) => (node ? [node.worldBox] : []));
  listener({
    pictures: inEachLanguage(),
    tool: held?.getComponent(RowTool) ? portrait(pieceOf(held)) : null,
    scene: boxes.length > 0 ? fromAbove(around(boxes)) : null,
  });
}

/** Of a pair one piece is in the hand, beside the place of the tool itself. */
const pieceOf = (tool: Node): Node => (tool.getComponent(PutTool) && tool.child('logo1')) || tool;

function inEachLanguage(): Record<Language, string> {
  const running = LanguageMgr.languageType;
  const pictures = allLanguages.map((language) => {
    LanguageMgr.init(language);
    return [language, picture()];
  });
  LanguageMgr.init(running);
  return Object.fromEntries(pictures) as Record<Language, string>;
}

function around(boxes: readonly Box[]): Box {
  const [x, y] = [Math.min(...boxes.map((box) => box.x)), Math.min(...boxes.map((box) => box.y))];
  const right = Math.max(...boxes.map((box) => box.x + box.width));
  const top = Math.max(...boxes.map((box) => box.y + box.height));
  return { x, y, width: right - x, height: top - y };
}

const fromAbove = ({ x, y, width, height }: Box): Box => ({ x, y: screen.height - y - height, width, height });

function portrait(node: Node): string {
  const canvas = document.createElement('canvas');
  canvas.width = Math.floor(node.box.width);
  canvas.height = Math.floor(node.box.height);
  const { opacity } = node;
  // It may have done its work just now, and be gone.
  node.opacity = 255;
  const pixels = new Uint8ClampedArray(readPixels(node)!);
  node.opacity = opacity;
  for (let index = 0; index < pixels.length; index += 4) {
    const opacity = pixels[index + 3]! / 255 || 1;
    for (const colour of [0, 1, 2]) pixels[index + colour]! /= opacity;
  }
  canvas.getContext('2d')!.putImageData(new ImageData(pixels, canvas.width, canvas.height), 0, 0);
  return canvas.toDataURL('image/png');
}
