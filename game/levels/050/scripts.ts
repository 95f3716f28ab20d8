export { level50Map2 } from './cooking';
export { level50ItemPC, level50ItemPut, level50ItemTL } from './items';
export { levelMap50 } from './map';
export { level50Item4 } from './vein';
