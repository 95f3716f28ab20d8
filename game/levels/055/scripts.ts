export { levelMap55 } from './map';
export { level55PutItem } from './items';
