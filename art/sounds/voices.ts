import type { Part, Recipe, Voice } from '../../engine/sound/recipe';
import { scatter } from './gestures';

type Speaker = Pick<Voice, 'throat' | 'breath'> & { hz: number };

const low: Speaker = { hz: 135, throat: 1.7, breath: 0.08 };
const middle: Speaker = { hz: 215, throat: 1.45, breath: 0.1 };
const high: Speaker = { hz: 330, throat: 1.15, breath: 0.1 };

const SYLLABLES = ['ma', 'ue', 'mi', 'o', 'mea', 'ru', 'ia', 'mo', 'ei', 'mua', 'ro', 'me'];
const PACE = 0.175;

/** Talks in no language for about so many seconds. A sentence begins high, and every one has its own melody. */
function speak({ hz, ...speaker }: Speaker, seconds: number): Recipe {
  const count = Math.round(seconds / PACE);
  const parts = Array.from({ length: count }, (_, i): Part => {
    const said = i / Math.max(1, count - 1);
    const pitch = hz * (1.12 - 0.22 * said + 0.09 * Math.sin(2.3 * i + seconds));
    const voice = SYLLABLES[(5 * i + 3 * Math.round(seconds)) % SYLLABLES.length]!;
    return {
      ...speaker,
      voice,
      at: i * PACE,
      length: i % 4 === 3 ? 0.2 : 0.155,
      attack: 0.025,
      release: 0.05,
      stray: 0.04,
      hz: [0.97, 1.05, i === count - 1 ? 0.84 : 0.95].map((bend) => Math.round(pitch * bend)),
    };
  });
  return { room: 0.15, vary: 0.03, takes: 2, parts };
}

/** Ha, ha: each a little lower and softer than the one before. */
const laugh = ({ hz, ...speaker }: Speaker, count: number, every: number): Part => ({
  repeat: count,
  every,
  loose: 0.1,
  climb: 0.97,
  volume: [1, 0.9, 0.4],
  parts: [{ ...speaker, breath: 0.3, voice: 'aa', hz: [hz * 1.5, hz * 1.25], length: every * 0.7, attack: 0.02, release: 0.05 }],
});

/** People. The number behind a voice is how long it speaks, in seconds. */
export const voices = {
  lowVoice1: speak(low, 1),
  lowVoice2: speak(low, 2),
  lowVoice3: speak(low, 3),
  lowVoice4: speak(low, 4),
  middleVoice1: speak(middle, 1),
  middleVoice2: speak(middle, 2),
  middleVoice3: speak(middle, 3),
  middleVoice4: speak(middle, 4),
  highVoice1: speak(high, 1),
  highVoice2: speak(high, 2),
  highVoice3: speak(high, 3),
  highVoice4: speak(high, 4),
  大笑: { room: 0.25, vary: 0.04, parts: [laugh(middle, 7, 0.16)] },
  // Somebody is up to something.
  贱笑: {
    room: 0.12,
    vary: 0.03,
    parts: [
      {
        repeat: 6,
        every: 0.14,
        climb: 1.03,
        loose: 0.1,
        parts: [{ ...middle, voice: 'ei', hz: [300, 250], length: 0.1, attack: 0.015, release: 0.04, breath: 0.25 }],
      },
    ],
  },
  哭: {
    room: 0.25,
    parts: [
      { ...high, voice: 'uaaaa', hz: [420, 560, 520, 430], length: 0.9, attack: 0.06, release: 0.2, vibrato: [7, 0.05] },
      {
        repeat: 3,
        every: 0.2,
        at: 1.05,
        volume: [1, 0.5],
        parts: [{ ...high, voice: 'ua', hz: [480, 400], length: 0.13, attack: 0.03, release: 0.05, breath: 0.3 }],
      },
    ],
  },
  // It is over, and it was not so bad.
  松口气: {
    room: 0.2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [900, 1300, 800, 600], narrow: 1, length: 1, attack: 0.2, release: 0.55, volume: 0.5 },
      { ...middle, voice: 'aou', hz: [290, 250, 190], at: 0.1, length: 0.8, attack: 0.12, release: 0.4, breath: 0.4 },
    ],
  },
  // A call over the whole street.
  弹棉花咯: {
    room: 0.25,
    vary: 0,
    parts: [
      { ...low, voice: 'ma', hz: [190, 200], length: 0.2, attack: 0.03, release: 0.04 },
      { ...low, voice: 'mia', hz: [200, 230], at: 0.24, length: 0.24, attack: 0.03, release: 0.04 },
      { ...low, voice: 'mua', hz: [230, 250], at: 0.52, length: 0.3, attack: 0.03, release: 0.04 },
      { ...low, voice: 'ooou', hz: [255, 300, 290, 200], at: 0.86, length: 0.9, attack: 0.04, release: 0.35, vibrato: [5.5, 0.02] },
    ],
  },
  掌声: {
    room: 0.4,
    volume: 0.7,
    parts: [
      scatter(130, 2.4, { noise: 'band', hz: 1150, narrow: 1.3, attack: 0.002, ring: 0.04, stray: 0.3 }, [0.4, 1, 1, 0.8, 0.2]),
      scatter(40, 2.2, { noise: 'band', hz: 750, narrow: 1.4, ring: 0.05, stray: 0.2 }, [0.3, 0.8, 0.2]),
    ],
  },
  放屁: {
    takes: 2,
    vary: 0.08,
    volume: 0.8,
    parts: [
      { tone: 'buzz', hz: [150, 110, 135, 80], dull: 2400, length: 0.42, attack: 0.01, release: 0.1, vibrato: [29, 0.14], volume: 0.5 },
      { noise: 'band', hz: 700, grit: 110, length: 0.4, attack: 0.02, release: 0.15 },
    ],
  },
  吃: {
    takes: 2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [1400, 800], grit: 160, length: 0.11, attack: 0.01, release: 0.04 },
      { tone: 'sine', hz: [420, 620], at: 0.13, ring: 0.08, volume: 0.7 },
    ],
  },
  // A mouth that is full and shut.
  咀嚼: {
    takes: 2,
    volume: 0.75,
    parts: [
      {
        repeat: 5,
        every: 0.24,
        loose: 0.12,
        volume: [1, 0.6],
        parts: [
          { noise: 'band', hz: [1100, 650], narrow: 1.1, grit: 150, length: 0.13, attack: 0.02, release: 0.05, stray: 0.1 },
          { tone: 'sine', hz: [330, 460], at: 0.12, ring: 0.06, volume: 0.4, stray: 0.1 },
        ],
      },
    ],
  },
} satisfies Record<string, Recipe>;
