/** A cell of a grid and those around it, corner to corner. */
export function neighbours(cell: number, columns: number, count: number): number[] {
  const column = cell % columns;
  const found: number[] = [];
  for (let row = cell - column - columns; row <= cell - column + columns; row += columns)
    for (let at = Math.max(0, column - 1); at <= Math.min(columns - 1, column + 1); at++) if (row >= 0 && row < count) found.push(row + at);
  return found;
}

/** Cells of at least so much that hang together: a list for each clump of them. */
export function clumps(grid: Uint8Array, columns: number, least: number): number[][] {
  const seen = new Uint8Array(grid.length);
  const found: number[][] = [];
  for (let start = 0; start < grid.length; start++) {
    if (seen[start] || grid[start]! < least) continue;
    seen[start] = 1;
    const clump = [start];
    // It grows while it is gone through.
    for (const cell of clump)
      for (const next of neighbours(cell, columns, grid.length)) {
        if (seen[next] || grid[next]! < least) continue;
        seen[next] = 1;
        clump.push(next);
      }
    found.push(clump);
  }
  return found;
}
