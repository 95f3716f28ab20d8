/**
 * How a sound is made, in a few numbers, so that the game ships no audio files.
 * Times are in seconds and pitches in hertz throughout.
 */
export interface Recipe {
  parts: readonly Part[];
  /** The sound joins its own start after this time; whatever rings on past the end is heard at the start. */
  loop?: number;
  /** How much of a small room is heard around it, 0 to 1. */
  room?: number;
  /** Against the common loudness that every sound is brought to. */
  volume?: number;
  /** So many versions are made, no two alike, and each play picks one. A list says what each of them has besides the parts. */
  takes?: number | readonly (readonly Part[])[];
  /** The takes follow one another, and begin anew after so many seconds without one. The last is kept for the end of a level. */
  inTurn?: number;
  /** So many strokes of a hand: their loop is as loud as the finger is fast, and silent while it rests. Played once, it is one of them. */
  strokes?: number;
  /** Every play may be higher or lower by up to this share. Melodies need 0. */
  vary?: number;
}

/** One value, or points spread evenly over the part and joined by straight lines. */
export type Curve = number | readonly number[];

interface Shape {
  at?: number;
  /** Left out, it is as long as the part rings. In a loop, a part without either fills the loop and joins itself. */
  length?: number;
  volume?: Curve;
  attack?: number;
  release?: number;
  /** Dies away to a thousandth in this time, like something struck. */
  ring?: number;
  /** Swells and fades: times a second, and how deep from 0 to 1. */
  swell?: readonly [number, number];
  /** It sounds higher or lower by chance, by up to this share, and each time anew in a repetition. */
  stray?: number;
  /** The pitch trembles: times a second, and by which share. */
  vibrato?: readonly [number, number];
}

export interface Tone extends Shape {
  /** A flute, a soft toy horn, or a motor. */
  tone: 'sine' | 'triangle' | 'buzz';
  hz: Curve;
  /** Takes the edge off above this pitch. */
  dull?: number;
}

export interface Noise extends Shape {
  /** Which side of `hz` is heard; "band" is what lies around it. */
  noise: 'low' | 'band' | 'high';
  hz: Curve;
  /** Of a band: 0.5 is wide like wind, 10 whistles. */
  narrow?: number;
  /** Bristles, grains or crumbs that pass each second; left out, it is smooth as air. */
  grit?: number;
}

export interface Bell extends Shape {
  /** Its overtone as a multiple of the pitch: 3 wood, 4 music box, 3.5 glass, 1.4 metal. */
  bell: number;
  hz: Curve;
  /** How much of the overtone the stroke wakes. */
  bright?: number;
}

export interface Pluck extends Shape {
  /** A string under a fingertip (1) or a nail (0). */
  pluck: number;
  hz: Curve;
}

export interface Voice extends Shape {
  /** What the mouth does, letter by letter: m, i, e, a, o, u, or r for a closed, growling mouth. */
  voice: string;
  hz: Curve;
  breath?: number;
  /** How long it is from the voice to the lips: 1 in a cat, 1.7 in a grown man. */
  throat?: number;
}

export type Instrument = Tone | Noise | Bell | Pluck | Voice;

/** The same parts again and again. */
export interface Repeat {
  repeat: number;
  every: number;
  parts: readonly Part[];
  at?: number;
  /** Over all the repetitions. */
  volume?: Curve;
  /** How far each one strays from its moment, as a share of `every`. */
  loose?: number;
  /** Each one is this many times as high as the one before. */
  climb?: number;
}

/**
 * A melody. Each word of `notes` lasts one beat, or as many as follow its colon: "C5 E5:2 . A4+C5 | x X".
 * "." is silent, "+" sounds together, "x" strikes an instrument without a pitch, and small letters are played softly.
 */
export interface Tune {
  notes: string;
  beat: number;
  /** Without a length of its own, the instrument holds each note for its beats. */
  on: Instrument;
  at?: number;
  volume?: number;
  /** Every second beat comes late by this share of a beat, which makes a tune stroll. */
  swing?: number;
}

export type Part = Instrument | Repeat | Tune;
