import { random } from '../../../engine/time/random';

/* Elements are compared loosely here, as 5 and "5": ids come as numbers and as keys of records. */
export class ArrayUtil {
  static clone<Item>(list: readonly Item[]): Item[] {
    return [...list];
  }

  /** Takes out the first element that equals the item. */
  static remove<Item>(list: Item[], item: Item): void {
    const index = list.findIndex((element) => element == item);
    if (index >= 0) list.splice(index, 1);
  }

  shuffle<Item>(list: Item[]): Item[] {
    for (let i = list.length - 1; i >= 0; i--) this.replace(list, i, Math.floor(random() * list.length));
    return list;
  }

  indexOf<Item>(list: readonly Item[], item: Item): number {
    return list.findIndex((element) => element == item);
  }

  /** Swaps two elements. */
  replace<Item>(list: Item[], i: number, j: number): void {
    [list[i], list[j]] = [list[j]!, list[i]!];
  }

  merge<Item>(source: readonly Item[], target: Item[]): Item[] {
    target.push(...source);
    return target;
  }
}
