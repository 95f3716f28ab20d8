export type Kind = 'meat' | 'greens' | 'rice';

/** What the canteen has today, from the left to the right. */
export const dishes = {
  chicken: 'meat',
  pork: 'meat',
  shrimp: 'meat',
  drumstick: 'meat',
  rice: 'rice',
  bokChoy: 'greens',
  beans: 'greens',
  broccoli: 'greens',
  carrots: 'greens',
} as const satisfies Record<string, Kind>;
export type Dish = keyof typeof dishes;

/** Pieces of a helping. Whoever shakes loses some of them. */
export const PIECES = { dish: 30, rice: 15 } as const;

export const CUSTOMERS = 3;
export const HELPINGS = 4;
/** How many of those are meat: each customer wants another number. */
export const MEAT = [1, 2, 3] as const;
