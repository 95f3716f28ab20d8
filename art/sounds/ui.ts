import type { Part, Recipe } from '../../engine/sound/recipe';
import { knock, tick } from './gestures';

/** A wooden bar and, an octave above it, a small bell. */
const note = (low: string, high: string): Part[] => [
  { notes: low, beat: 1, on: { bell: 3, hz: 440, bright: 0.8, ring: 0.16 }, volume: 0.8 },
  { notes: high, beat: 1, at: 0.045, on: { bell: 4, hz: 440, bright: 0.4, ring: 0.42 }, volume: 0.65 },
];

export const ui = {
  btnClick: {
    volume: 0.95,
    parts: [
      { tone: 'sine', hz: [430, 700, 780], ring: 0.08 },
      { bell: 3, hz: 390, bright: 0.8, ring: 0.05, volume: 0.5 },
    ],
  },
  // Picked up.
  拖动音效: {
    volume: 0.85,
    parts: [
      { tone: 'sine', hz: [330, 520, 620], attack: 0.006, ring: 0.13 },
      { bell: 3, hz: 415, bright: 0.7, ring: 0.07, volume: 0.5 },
      { noise: 'band', hz: [900, 1700], attack: 0.02, ring: 0.09, volume: 0.25 },
    ],
  },
  // Snapped into its place with a "tock". Things that follow one another climb a scale that fits the music, and the last
  // one of a level brings it home.
  物品吸附音效: {
    room: 0.25,
    vary: 0,
    inTurn: 3,
    parts: [
      { tone: 'sine', hz: [420, 190], ring: 0.07, volume: 0.8 },
      { noise: 'band', hz: 900, ring: 0.02, volume: 0.4 },
    ],
    takes: [
      note('C4', 'C5'), note('D4', 'D5'), note('E4', 'E5'), note('G4', 'G5'),
      note('A4', 'A5'), note('C5', 'C6'), note('D5', 'D6'), note('E5', 'E6'),
      [...note('C4+G4', 'C5'), { notes: 'C6', beat: 1, at: 0.13, on: { bell: 4, hz: 440, bright: 0.4, ring: 0.8 }, volume: 0.65 }],
    ],
  },
  弹出: { parts: [{ tone: 'sine', hz: [240, 640], ring: 0.07, volume: 0.8 }, { bell: 3, hz: 988, at: 0.02, ring: 0.08, volume: 0.25 }] },
  滑动的音效: { volume: 0.8, parts: [{ bell: 3, hz: 880, ring: 0.06 }] },
  // A tick and, half a second later, its tock.
  钟表: { volume: 0.8, vary: 0, parts: [tick(1900), ...knock(760), tick(1500, 0.5, 0.7), ...knock(600, 0.5, 0.8)] },
} satisfies Record<string, Recipe>;
