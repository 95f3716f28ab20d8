import { readNotes } from './notes';
import type { Part, Recipe } from './recipe';
import { ROOM_TAIL } from './room';

/** How long a recipe sounds, known before any of it is made. */
export function lengthOf({ parts, loop, room }: Recipe): number {
  return loop ?? endOf(parts) + (room ? ROOM_TAIL : 0);
}

function endOf(parts: readonly Part[]): number {
  return Math.max(...parts.map((part) => (part.at ?? 0) + partLength(part)));
}

function partLength(part: Part): number {
  if ('repeat' in part) return (part.repeat - 1 + (part.loose ?? 0)) * part.every + endOf(part.parts);
  if ('notes' in part) return Math.max(...readNotes(part).map((note) => note.at)) + partLength(part.on);
  return part.length ?? 0;
}
