export { levelMap60 } from './map';
export { level60PutItem } from './put-item';
export { level60Item1 } from './tools';
