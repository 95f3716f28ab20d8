import { random } from '../../../engine/time/random';

/** A whole number from a to b. The two ends come half as often as the numbers between them. */
export function randomNumBoth(a: number, b: number): number {
  return a + Math.round(random() * (b - a));
}

export function randomToRatio(a: number, b: number, limit: number): boolean {
  return randomNumBoth(a, b) <= limit;
}

/** `count` different elements in random order, each choice and each order equally likely. */
export function getRandomArrayElements<Item>(list: readonly Item[], count: number): Item[] {
  const left = [...list];
  for (let last = left.length - 1; last >= list.length - count; last--) {
    const chosen = Math.floor(random() * (last + 1));
    [left[chosen], left[last]] = [left[last]!, left[chosen]!];
  }
  return left.slice(list.length - count);
}

/** A whole number from min to max, rarer by `factor` with every step away from the middle. */
export function getRandomArr(min: number, max: number, factor = 0): number {
  const span = max - min;
  const weights = Array.from({ length: span + 1 }, (_, i) => factor ** Math.ceil(Math.abs(i - span / 2)));
  const total = weights.reduce((sum, weight) => sum + weight, 0);
  const drawn = random();
  let reached = 0;
  const chosen = weights.findIndex((weight) => (reached += weight / total) >= drawn);
  return min + Math.max(chosen, 0);
}

export function randName(): string {
  const firstLetter = 'a'.charCodeAt(0);
  const letters = Array.from({ length: 8 }, () => String.fromCharCode(firstLetter + randomNumBoth(0, 25)));
  return letters.join('') + randomNumBoth(100, 999);
}
