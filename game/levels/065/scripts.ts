export { Bowl as level65Bowl, level65Tool } from './bowl';
export { levelMap65 } from './map';
export { level65Item12, level65PutItem1 } from './strip';
