/** The colours of the wax cubes, from the first to the twelfth. */
export const cubes = [
  0xfff3e0, 0xdb2f45, 0x45a35c, 0x7c1f3e, 0xffcf45, 0x9fe3c8, 0x2f5bb8, 0x8f5cd6, 0xc4e2f7, 0xffb08a, 0xf77fa6, 0xe0a63a,
] as const; // prettier-ignore

export interface Recipe {
  /** Numbers of cubes. */
  melts: readonly number[];
  /** The pen that it is painted with. */
  pen?: '笔1' | '笔2';
}

/** One card after the other; each has a stamp of its own. */
export const recipes: readonly Recipe[] = [
  { melts: [2, 4, 1] },
  { melts: [7, 8, 9], pen: '笔1' },
  { melts: [3, 5, 6, 12] },
  { melts: [1, 11, 10] },
  { melts: [2, 5, 11], pen: '笔2' },
];

export const colourOf = (cube: number): number => cubes[cube - 1]!;
