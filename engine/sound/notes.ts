import type { Tune } from './recipe';

export interface Note {
  at: number;
  length: number;
  /** Null strikes the instrument at its own pitch. */
  hz: number | null;
  soft: boolean;
}

/** The notes of a chord follow one another this fast, as under a hand. */
const STRUM = 0.012;

const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** "A4" is 440 Hz; "F#3" and "Bb5" work as well. */
function pitch(name: string): number | null {
  if (name.toLowerCase() === 'x') return null;
  const [, letter, sign, octave] = /^([A-Ga-g])([#b]?)(\d)$/.exec(name) ?? [];
  if (!letter) throw new Error(`"${name}" is no note`);
  const shift = sign === '#' ? 1 : sign === 'b' ? -1 : 0;
  return 440 * 2 ** ((STEPS[letter.toUpperCase()]! + shift - 9) / 12 + Number(octave) - 4);
}

export function readNotes({ notes, beat, swing = 0 }: Tune): Note[] {
  const read: Note[] = [];
  let beats = 0;
  for (const word of notes.split(/[\s|]+/).filter(Boolean)) {
    const [names = '.', held = '1'] = word.split(':');
    const at = (beats + (beats % 2 === 1 ? swing : 0)) * beat;
    const length = Number(held) * beat;
    if (names !== '.') {
      names.split('+').forEach((name, i) => {
        read.push({ at: at + i * STRUM, length, hz: pitch(name), soft: /^[a-gx]/.test(name) });
      });
    }
    beats += Number(held);
  }
  return read;
}
