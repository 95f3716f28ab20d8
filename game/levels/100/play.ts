import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  const seen = new Set<string>();
  /** Each part is washed in much the same way: the hint shows a tool once. */
  const isNew = (tool: string): boolean => seen.size < seen.add(tool).size;
  await follow({ shows: ({ tool }) => !tool || isNew(tool) });
  await wait(3);
};
