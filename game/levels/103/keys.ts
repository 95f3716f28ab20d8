import type { Place } from '../../../engine';

/** The keyboard, and from one key to the next. */
export const size = [760, 330] as const;
const pitch = 68;
export const keyHeight = 64;

export interface Key {
  /** A letter, or what stands on it instead. */
  name: string;
  at: Place;
  width: number;
  /** Its place in the rainbow: 0 to 9, from the left. */
  hue: number;
}

/** A row of keys, each so many pitches wide. */
const row = (y: number, names: string, wide: Readonly<Record<string, number>> = {}): Key[] => {
  let left = -5 * pitch;
  return names.split(' ').map((name) => {
    const width = pitch * (wide[name] ?? 1);
    left += width;
    const x = left - width / 2;
    return { name, at: [x, y], width: width - 4, hue: Math.min(9, Math.floor((x + 5 * pitch) / pitch)) };
  });
};

export const keys: readonly Key[] = [
  ...row(102, 'Q W E R T Y U I O P'),
  ...row(34, 'star A S D F G H J K L', { star: 1 }),
  ...row(-34, 'up Z X C V B N M paw', { paw: 2 }),
  ...row(-102, 'heart fish space moon bell', { fish: 1.5, space: 5, moon: 1.5 }),
];

/** What has fallen between them. */
export const findings: readonly { name: string; at: Place; angle: number }[] = [
  { name: 'cookie', at: [-290, 70], angle: 20 },
  { name: 'paperclip', at: [-170, -70], angle: -30 },
  { name: 'candy', at: [-96, 74], angle: 0 },
  { name: 'peanuts', at: [134, 0], angle: 40 },
  { name: 'fish-cake-with-swirl', at: [120, 84], angle: 0 },
  { name: 'coin', at: [150, -84], angle: 0 },
  { name: 'feather', at: [318, 2], angle: 15 },
  { name: 'pretzel', at: [-296, -64], angle: -20 },
];

/** The light under each column of keys. */
export const lamps = Array.from({ length: 10 }, (_, hue) => ({ shows: `halo${hue}`, x: (hue - 4.5) * pitch }));

/** What a cat types that sits down on them. */
export const typed = ['M', 'E', 'O', 'W'].map((name) => ({ name, from: keys.find((key) => key.name === name)!.at }));
