export const COLUMNS = 9;

export const areNeighbours = (one: number, other: number): boolean => {
  const [across, down] = [(one % COLUMNS) - (other % COLUMNS), Math.floor(one / COLUMNS) - Math.floor(other / COLUMNS)];
  return Math.abs(across) + Math.abs(down) === 1;
};

/** The cells that a finger has drawn over, when it comes to another one: back over the last step takes that back. */
export function extend(chain: readonly number[], cell: number): readonly number[] {
  const last = chain[chain.length - 1];
  if (last === undefined) return [cell];
  if (cell === chain[chain.length - 2]) return chain.slice(0, -1);
  return chain.includes(cell) || !areNeighbours(last, cell) ? chain : [...chain, cell];
}
