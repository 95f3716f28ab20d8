import { anyOf, random } from '../../../engine/time/random';
import { lines, PAIR } from './line-texts';

export const TILES = 10;
const POINTS = { all: 100, each: 10 };

/** Ten letters: the next two of the line somewhere among those of other lines. */
export function lettersFor(line: number, at: number): string[] {
  const others = lines.filter((_, index) => index !== line).flatMap(({ ft }) => [...ft]);
  const letters = Array.from({ length: TILES }, () => anyOf(others));
  const free = letters.map((_, place) => place);
  for (const letter of lines[line]!.ft.slice(at, at + PAIR)) letters[free.splice(Math.floor(random() * free.length), 1)[0]!] = letter;
  return letters;
}

export const scoreOf = (mistakes: number): number => Math.max(0, POINTS.all - POINTS.each * mistakes);
export const gradeOf = (mistakes: number): number => Math.max(1, 10 - mistakes);
