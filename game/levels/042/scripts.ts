export { level42PutItem } from './items';
export { levelMap42 } from './map';
