import { emoji, type Picture, type Pictures } from '../../../../art/picture';

const sized = (size: number, names: Record<string, string>): Pictures =>
  Object.fromEntries(Object.entries(names).map(([name, icon]): [string, Picture] => [name, { ...emoji(icon, size), density: 1.6 }]));

/** What the shopping basket holds. */
export const food: Pictures = {
  ...sized(92, { honey: 'honey-pot', butter: 'butter' }),
  ...sized(96, { cheese: 'cheese-wedge' }),
  ...sized(100, { milk: 'glass-of-milk' }),
  ...sized(104, { juice: 'beverage-box', melon: 'watermelon' }),
  ...sized(106, { stew: 'pot-of-food' }),
  ...sized(108, { cake: 'birthday-cake' }),
  ...sized(72, { steak: 'cut-of-meat', drumstick: 'poultry-leg', doughnut: 'doughnut', cupcake: 'cupcake' }),
  ...sized(86, { fish: 'fish', shrimp: 'shrimp' }),
  ...sized(60, { strawberry: 'strawberry', cherries: 'cherries', grapes: 'grapes', kiwi: 'kiwi-fruit', peach: 'peach', tangerine: 'tangerine', lemon: 'lemon' }),
  ...sized(62, { carrot: 'carrot', tomato: 'tomato', broccoli: 'broccoli', eggplant: 'eggplant', corn: 'ear-of-corn', pepper: 'bell-pepper' }),
  ...sized(62, { cucumber: 'cucumber', mushroom: 'brown-mushroom', onion: 'onion', potato: 'potato', avocado: 'avocado' }),
};
