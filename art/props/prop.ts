import { emoji, type Picture } from '../picture';
import { gradient, paint, relief, type Point } from '../style';

/** A thing to hold, and the point of it that works. */
export interface Tool {
  picture: Picture;
  /** From the middle of the picture, y up. */
  tip: Point;
}

export type Tools = Record<string, Tool>;

/** A piece of a tool, waiting for the angle at which the tool is held. */
export type Part = (turn: string) => string;

/** A part with volume. The light comes from the upper left of the picture, however the part is turned. */
export const solid = (markup: string, depth = 4): Part => (turn) => `<g ${relief({ depth })}><g ${turn}>${markup}</g></g>`;

export const flat = (markup: string): Part => (turn) => `<g ${turn}>${markup}</g>`;

interface Hold {
  /** Where the tip lies in the picture: x from the left, y from the top. */
  tip: Point;
  /** -45 lets the tip point to the upper left, -150 downward. */
  turn?: number;
}

/** Parts are drawn with the tip at (0, 0) and the handle below it, their lighter side on the right. */
export function tool(width: number, height: number, { tip, turn = 0 }: Hold, ...parts: Part[]): Tool {
  const turned = `transform="translate(${tip.join(' ')})${turn ? ` rotate(${turn})` : ''}"`;
  return { picture: paint(width, height, parts.map((part) => part(turned)).join('')), tip: fromMiddle(width, height, tip) };
}

/** A ready-made thing as a tool; `tip` is in the turned picture, from its upper left. */
export function readyTool(name: string, size: number, { tip, turn = 0, mirror = false }: Hold & { mirror?: boolean }): Tool {
  return { picture: emoji(name, size, { turn, mirror }), tip: fromMiddle(size, size, tip) };
}

const fromMiddle = (width: number, height: number, [x, y]: Point): Point => [x - width / 2, height / 2 - y];

/** The fill of a round stick: dark on the left, a bright line right of the middle. */
export const rod = (light: string, middle: string, dark: string): string => gradient([dark, middle, light, middle], { to: [1, 0], at: [0, 0.38, 0.7, 1] });

export const steel = rod('#ffffff', '#d5cfe0', '#8f86a3');
export const brass = rod('#fff3b0', '#f9c84a', '#d98a2b');
export const plum = rod('#8a6fa8', '#5b4574', '#3a2a50');
export const coral = rod('#ffb59c', '#f2675c', '#c23f4a');
export const teal = rod('#a5ebe2', '#3fb3b5', '#1f7a88');
export const wood = rod('#ffd9a4', '#e2a166', '#a9673c');
export const white = rod('#ffffff', '#f3eef6', '#c3b8d2');
export const sky = rod('#bfe9ff', '#5bb8f2', '#2b7fcb');
