/** Falls to its end, and bounces there three times, lower each time. */
export function bounceOut(part: number): number {
  const bounces = [
    [0, 0],
    [1.5 / 2.75, 0.75],
    [2.25 / 2.75, 0.9375],
    [2.625 / 2.75, 0.984375],
  ] as const;
  const ends = [1, 2, 2.5, 2.75];
  const [middle, height] = bounces[ends.findIndex((end) => part * 2.75 <= end)] ?? [1, 1];
  return 7.5625 * (part - middle) ** 2 + height;
}
