export { SlidingDoors } from './doors';
export { level43PutItem, level43PutItem1 } from './items';
export { levelMap43 } from './map';
