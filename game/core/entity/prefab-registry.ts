import type { Node, Prefab } from '../../../engine';

/**
 * Prefabs by name, and the hidden nodes made from each. Several levels use one name for different things, and the next
 * level's bundle arrives while this one still runs: the running level's own prefab goes first, then the latest.
 */
export class PrefabRegistry {
  private readonly byName = new Map<string, Prefab[]>();
  private readonly pools = new Map<Prefab, Node[]>();

  add(name: string, prefab: Prefab): void {
    const older = (this.byName.get(name) ?? []).filter((other) => other.bundle !== prefab.bundle || this.drop(other));
    this.byName.set(name, [...older, prefab]);
  }

  latest(name: string): Prefab | undefined {
    return this.byName.get(name)?.at(-1);
  }

  find(name: string, runningBundle: string): Prefab | null {
    const prefabs = this.byName.get(name);
    return prefabs?.find((prefab) => prefab.bundle === runningBundle) ?? this.latest(name) ?? null;
  }

  /** Forgets everything that came with a bundle. */
  removeBundle(bundle: string): void {
    for (const [name, prefabs] of this.byName) {
      const left = prefabs.filter((prefab) => prefab.bundle !== bundle || this.drop(prefab));
      if (left.length > 0) this.byName.set(name, left);
      else this.byName.delete(name);
    }
  }

  take(prefab: Prefab): Node | null {
    const pool = this.pools.get(prefab);
    let node = pool?.pop();
    while (node && !node.isValid) node = pool!.pop();
    return node ?? null;
  }

  /** A node whose prefab is gone has no use any more. */
  giveBack(prefab: Prefab, node: Node): void {
    if (!node.isValid) return;
    node.detach();
    if (!this.isKnown(prefab)) {
      node.destroy();
      return;
    }
    const pool = this.pools.get(prefab) ?? [];
    if (!pool.includes(node)) pool.push(node);
    this.pools.set(prefab, pool);
  }

  private isKnown(prefab: Prefab): boolean {
    return [...this.byName.values()].some((prefabs) => prefabs.includes(prefab));
  }

  /** Always false, to serve as a filter. */
  private drop(prefab: Prefab): false {
    for (const node of this.pools.get(prefab) ?? []) node.destroy();
    this.pools.delete(prefab);
    return false;
  }
}
