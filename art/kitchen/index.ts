export { fires } from './fire';
export { bigBowl, bowl, glazes, pan, pot, saucer, steamer, stoves, surface, swirl, vat, wok, type Glaze } from './vessels';
export { heap, turned, type Bit } from './heap';
export { kettle } from './kettle';
export { ovens } from './oven';
export { oven, vessels } from './sizes';
export { utensils } from './utensils';
export { glasses, inCup } from './glasses';
export { bottle, milk } from './bottles';
