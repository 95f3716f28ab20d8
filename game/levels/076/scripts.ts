export { level76ItemDoop, levelMap76 } from './map';
export { level76Item1, level76ItemPut } from './tools';
