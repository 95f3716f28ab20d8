export { level76ItemDoop, levelMap76 } from './map';
