export { levelMap60 } from './map';
export { level60PutItem } from './put-item';
