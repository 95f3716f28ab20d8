export { levelZindex as level52Zindex } from '../../core/widgets/level-zindex';
export { level52Frame } from './mirror';
export { level52PutItem } from './items';
export { levelMap52 } from './map';
export { level52Item } from './rag';
