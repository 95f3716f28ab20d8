/** What a customer may ask for; eggs are cracked, all else is taken out of dishes. */
export const dishes = ['lettuce', 'cracker', 'scallion', 'sausage', 'meat', 'radish', 'chicken', 'strips'] as const;
type Topping = (typeof dishes)[number];
export type Recipe = Readonly<Partial<Record<Topping | 'egg', number>>>;

const simple = { egg: 1, lettuce: 1, cracker: 1, scallion: 1 } as const;

export const recipes: readonly Recipe[] = [
  { ...simple, egg: 10 },
  { ...simple, sausage: 2 },
  { egg: 1, sausage: 1, meat: 1, radish: 1, chicken: 1, strips: 1 },
  simple,
  { ...simple, sausage: 1, meat: 1, radish: 1, chicken: 1, strips: 1 },
];

export const CUSTOMERS = 3;
