export { bigBowl, bowl, glazes, pan, pot, saucer, stoves, surface, wok, type Glaze } from './vessels';
export { vessels } from './sizes';
export { utensils } from './utensils';
export { bottle } from './bottles';
