export { level41Goods } from './goods';
export { levelMap41 } from './map';
