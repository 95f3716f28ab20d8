import type { Recipe } from '../../engine/sound/recipe';
import { accordion, handDrum, marimba, musicBox, shaker, stringBass, times, ukulele, whistle } from './band';

/** An eighth; eight of them make a bar, and 24 bars the whole round. */
const beat = 0.3;
const bars = 24;
const swing = 0.14;

/** Two verses and a quieter middle part that leads back to the first. */
const melody = `
  E5:2 G5:2 . E5 D5 C5 | E5:3 C5 A4:2 .:2       | D5:2 F5:2 . D5 C5 A4 | B4:3 D5 G4:2 .:2
  E5:2 G5:2 . B5 A5 G5 | A5:3 G5 E5:2 .:2       | F5:2 E5 D5 B4:2 D5:2 | C5:4 .:2 g4 c5
  E5:2 G5 A5 G5 E5 D5 C5 | E5:3 D5 C5 A4:2 .    | D5:2 F5 G5 F5 D5 C5 A4 | B4:2 D5 F5 G5:3 .
  E5:2 G5:2 . B5 C6 B5 | A5:2 G5 E5 C5:2 A4:2   | F5 E5 D5 A4 B4:2 D5:2 | C5:4 .:4`;

const middle = `
  A5:4 C6:2 A5:2 | G5:6 E5 G5 | F5:4 A5:2 F5:2 | E5:6 .:2
  A5:2 G5 A5 C6:2 A5:2 | G#5:4 B5:2 G#5:2 | A5:4 F#5:2 A5:2 | G5:4 F5 D5 B4 G4`;

/** Four notes of each bar's chord, from below; a bar of two chords names two. */
const verse = [
  'C4 E4 G4 A4', 'A3 C4 E4 G4', 'D4 F4 A4 C5', 'B3 D4 F4 G4',
  'B3 D4 E4 G4', 'A3 C4 E4 G4', 'A3 C4 D4 F4 / B3 D4 F4 G4', 'C4 E4 G4 A4',
];
const bridge = [
  'A3 C4 F4 G4', 'B3 D4 E4 G4', 'A3 C4 D4 F4', 'C4 D4 E4 G4',
  'A3 C4 F4 G4', 'B3 D4 E4 G#4', 'A3 C4 E4 G4 / A3 C4 D4 F#4', 'C4 D4 F4 G4 / B3 D4 F4 G4',
];

/** A bar has one chord, or two. */
function chordsOf(bar: string): [first: string[], last: string[]] {
  const [first = [], last = first] = bar.split(' / ').map((chord) => chord.split(' '));
  return [first, last];
}

/** A chord on the second and fourth quarter, like a hand that barely brushes the strings. */
function strummed(bar: string): string {
  const [first, last] = chordsOf(bar);
  return `.:2 ${first.join('+')}:2 .:2 ${last.join('+').toLowerCase()}:2`;
}

/** The chord note by note, up and down. */
function picked(bar: string): string {
  const [first, last] = chordsOf(bar);
  return [first[0], first[2], first[3], first[2], last[0], last[2], last[3], last[1]].join(' ');
}

/** Two notes of the chord, held under it all and hardly heard. */
function held(bar: string): string {
  const chords = chordsOf(bar);
  return chords.map((chord) => `${chord[0]}+${chord[2]}:${8 / chords.length}`).join(' ');
}

const bass = `
  C3:3 G2 C3:2 E3:2 | A2:3 E3 A2:2 C3:2 | D3:3 A2 D3:2 F3:2 | G2:3 D3 G2:2 B2:2
  E3:3 B2 E3:2 G2:2 | A2:3 E3 A2:2 E2:2 | D3:4 G2:4         | C3:3 G2 C3:4`;
const bridgeBass = 'F2:4 C3:4 | E3:4 B2:4 | D3:4 A2:4 | C3:4 G2:4 | F2:4 C3:4 | E3:4 E2:4 | A2:4 D3:4 | G2:4 G2:2 B2:2';

/** Under a level: roots and fifths, held. */
const calmBass = `
  C3:5 G2:3 | A2:5 E3:3 | D3:5 A2:3 | G2:5 D3:3 | E3:5 B2:3 | A2:5 E2:3 | D3:4 G2:4 | C3:8
  F2:5 C3:3 | E3:5 B2:3 | D3:5 A2:3 | C3:5 G2:3 | F2:5 C3:3 | E3:5 B2:3 | A2:4 D3:4 | G2:8`;

/** Head work against the clock: short notes over a tick that never stops. */
const quizBeat = 0.19;
const quizTune = `
  C5 . E5 . G5 . E5 .   | A4 . C5 . E5:2 C5 .    | D5 . F5 . A5 . F5 .   | G4 . B4 . D5:2 B4 .
  C5 . E5 . G5 . C6 .   | A5 . G5 E5 C5 . A4 .   | F5 . E5 D5 B4 . D5 .  | C5 . G4 . C5 . .:2
  E5 E5 . E5 G5 . E5 .  | F5 F5 . F5 A5 . F5 .   | G5 G5 . G5 B5 . G5 .  | A5 . G5 F5 E5 . D5 .
  E5 . C5 . A4 . C5 .   | D5 . B4 . G4 . B4 .    | C5 D5 E5 F5 G5 . B5 . | C6 . G5 . C5 . .:2`;
const quizBass = `
  C3:2 G2:2 C3:2 G2:2 | A2:2 E2:2 A2:2 E2:2 | D3:2 A2:2 D3:2 A2:2 | G2:2 D3:2 G2:2 B2:2
  C3:2 G2:2 C3:2 E3:2 | F2:2 C3:2 F2:2 A2:2 | D3:2 A2:2 G2:2 D3:2 | C3:2 G2:2 C3:4
  A2:2 E3:2 A2:2 E3:2 | D3:2 A2:2 D3:2 A2:2 | E3:2 B2:2 E3:2 B2:2 | F2:2 C3:2 G2:2 D3:2
  A2:2 E2:2 A2:2 E2:2 | G2:2 D3:2 G2:2 D3:2 | F2:2 A2:2 G2:2 B2:2 | C3:2 G2:2 C3:4`;

export const music = {
  答题bgm: {
    loop: 16 * 8 * quizBeat,
    room: 0.3,
    vary: 0,
    volume: 0.4,
    parts: [
      { notes: quizTune, beat: quizBeat, on: { ...marimba, length: 0.3, ring: 0.5 } },
      { notes: quizBass, beat: quizBeat, on: stringBass, volume: 0.75 },
      { notes: times(16, '. C4+E4 . c4+e4 . C4+E4 . c4+e4'), beat: quizBeat, on: { ...ukulele, ring: 0.3 }, volume: 0.35 },
      { notes: times(16, 'X . x . X . x .'), beat: quizBeat, on: { bell: 1.4, hz: 1500, bright: 0.7, ring: 0.05 }, volume: 0.35 },
      { notes: times(16, 'x x X x x x X x'), beat: quizBeat, on: shaker, volume: 0.35 },
    ],
  },
  // The same piece without its tune, for heads that are busy with a level.
  calm: {
    loop: 16 * 8 * beat,
    room: 0.5,
    vary: 0,
    volume: 0.28,
    parts: [
      { notes: [...verse, ...bridge].map(picked).join(' | '), beat, swing, on: { ...ukulele, length: 1.5 }, volume: 0.9 },
      { notes: [...verse, ...bridge].map(held).join(' | '), beat, on: accordion, volume: 0.14 },
      { notes: calmBass, beat, on: { ...stringBass, length: 1.5 }, volume: 0.4 },
      { notes: times(4, '.:30 g5 e5'), beat, swing, on: musicBox, volume: 0.3 },
    ],
  },
  bgm: {
    loop: bars * 8 * beat,
    room: 0.4,
    vary: 0,
    volume: 0.4,
    parts: [
      { notes: melody, beat, swing, on: marimba },
      { notes: middle, beat, swing, at: 16 * 8 * beat, on: musicBox, volume: 0.55 },
      { notes: middle, beat, swing, at: 16 * 8 * beat, on: whistle, volume: 0.22 },
      { notes: [...verse, ...verse].map(strummed).join(' | '), beat, swing, on: ukulele, volume: 0.6 },
      { notes: bridge.map(picked).join(' | '), beat, swing, at: 16 * 8 * beat, on: ukulele, volume: 0.85 },
      { notes: [...verse, ...verse, ...bridge].map(held).join(' | '), beat, on: accordion, volume: 0.2 },
      { notes: `${bass} | ${bass} | ${bridgeBass}`, beat, swing, on: stringBass, volume: 0.75 },
      { notes: times(16, 'x x X x x x X x'), beat, swing, on: shaker, volume: 0.45 },
      { notes: times(8, '.:2 X . .:2 x x'), beat, swing, at: 16 * 8 * beat, on: shaker, volume: 0.3 },
      { notes: times(16, 'X:4 . x:3'), beat, swing, on: handDrum, volume: 0.4 },
    ],
  },
} satisfies Record<string, Recipe>;
