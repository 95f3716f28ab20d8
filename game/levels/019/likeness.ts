/** The painted cat stands here, and is so large: its pieces, what the brush adds, and the living one lie on each other. */
export const LIKENESS = 0.88;
const FEET = [64, -76] as const;

/** A place on the cat, seen from between its feet. */
export const onCat = (x: number, y: number): readonly [number, number] => [FEET[0] + x * LIKENESS, FEET[1] + y * LIKENESS];
