/** Shortest ways through numbered nodes, along edges that lead one way. */
export class pathfinding {
  private readonly adj: readonly number[][];

  constructor(
    readonly count: number,
    edges: readonly (readonly [from: number, to: number])[],
  ) {
    this.adj = Array.from({ length: count }, () => []);
    for (const [from, to] of edges) this.adj[from]?.push(to);
    console.log('-----生成路面----', count, edges);
  }

  showGraph(): void {
    console.log(this.adj.map((next, node) => `${node} -> ${next.map((one) => `${one} `).join('')}\n`).join(''));
  }

  /** From start to goal, both included. An empty list, or nothing, where there is no way. */
  find_path(start: number, goal: number): number[] | undefined {
    if (typeof start !== 'number' || typeof goal !== 'number') return [];
    const parents = new Map<number, number>();
    const queue = [start];
    for (const node of queue) {
      const next = this.adj[node];
      if (!next) return [];
      for (const one of next) {
        if (one === start || parents.has(one)) continue;
        parents.set(one, node);
        if (one === goal) return this.build_path(parents, goal, start);
        queue.push(one);
      }
    }
    return undefined;
  }

  build_path(parents: ReadonlyMap<number, number>, goal: number, start: number): number[] {
    const path = [goal];
    while (path[0] !== start) path.unshift(parents.get(path[0]!)!);
    return path;
  }
}
