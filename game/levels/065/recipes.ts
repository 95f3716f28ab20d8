import { random } from '../../../engine';

/** What goes into an order: the numbers at the end of the things' names. */
export type Recipe = readonly [sauce: number, drink: number, topping: number];

export const orderDataList: readonly Recipe[] = [
  [1, 6, 9],
  [1, 7, 10],
  [2, 6, 10],
  [2, 7, 9],
  [3, 8, 9],
  [4, 8, 10],
];

const ORDERS = 3;

/** So many orders, no two alike. */
export function drawOrders(): number[] {
  const left = orderDataList.map((_, index) => index);
  return Array.from({ length: ORDERS }, () => left.splice(Math.floor(random() * left.length), 1)[0]!);
}

export const YOGURT = '酸奶_5';
export const STIRRER = '铲子_11';
export const SCRAPER = '铲子_12';
export const drinks = ['酒酿_6', '可乐_7', '柠檬汽水_8'] as const;
export const jars = ['巧克力豆_9', '彩虹豆_10'] as const;
export const sauces = ['调料勺_1', '调料勺_2', '调料勺_3', '调料勺_4'] as const;

const goods: readonly string[] = [...sauces, YOGURT, ...drinks, ...jars, STIRRER, SCRAPER];

export const numberOf = (name: string): number => Number(name.split('_').at(-1));
export const goodNamed = (number: number): string => goods.find((name) => numberOf(name) === number)!;

/** A sauce as it is, and what yogurt becomes with it. */
export const colours: readonly { sauce: number; mixed: number }[] = [
  { sauce: 0xf0536e, mixed: 0xffbccb },
  { sauce: 0x7a4a2c, mixed: 0xd9ae88 },
  { sauce: 0x6a55b8, mixed: 0xc9bdf5 },
  { sauce: 0xffa726, mixed: 0xffdc8a },
];
/** What is seen of a drink when it flows. */
export const flowing: Readonly<Record<string, number>> = { [YOGURT]: 0xfffaf0, 酒酿_6: 0xffe7a8, 可乐_7: 0x8a4a2a, 柠檬汽水_8: 0xfff48c };
