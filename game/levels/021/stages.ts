interface Stage {
  /** The last number of right answers for which it holds. */
  upTo: number;
  squares: number;
  /** Of the grid. */
  width: number;
  /** Between the two colours, in one channel. */
  difference: number;
}

/** More squares, and less and less between them. */
const stages: readonly Stage[] = [
  { upTo: 10, squares: 9, width: 405, difference: 22 },
  { upTo: 20, squares: 12, width: 535, difference: 18 },
  { upTo: 30, squares: 15, width: 665, difference: 15 },
  { upTo: 41, squares: 15, width: 665, difference: 13 },
];

export const stageOf = (answered: number): Stage => stages.find(({ upTo }) => answered <= upTo)!;
/** How near the end it is, from 0 to 1. */
export const tensionOf = (answered: number): number => stages.indexOf(stageOf(answered)) / (stages.length - 1);
