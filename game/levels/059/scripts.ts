export { levelMap59 } from './map';
export { level59PutPlug } from './plug';
export { level59PutItem } from './put-item';
export { Tear59Down1, Tear59Down2 } from './tear-down';
export { level59Item } from './tool';
