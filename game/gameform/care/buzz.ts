const BEATS = 6;

/** How a running shaver trembles, and how its sound flickers beside it: keys of a puppet's bones. */
export const buzz = {
  seconds: BEATS * 0.03,
  shake: (size: number) => Array.from({ length: BEATS + 1 }, (_, index) => [index * 0.03, index % 2 ? size : -size] as const),
  blink: [
    [0, 1],
    [0.06, 0.2],
    [0.12, 1],
    [0.18, 1],
  ],
} as const;
