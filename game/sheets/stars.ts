/** This share of a level's time must be left for so many stars: they are counted by it, and players are told by it. */
export const TIME_LEFT_FOR = { 3: 0.5, 2: 0.25, 1: 0 } as const;

export function starsFor(shareOfTimeLeft: number): number {
  if (shareOfTimeLeft >= TIME_LEFT_FOR[3]) return 3;
  return shareOfTimeLeft >= TIME_LEFT_FOR[2] ? 2 : 1;
}
