export { levelPutItem as levelPutItem58 } from '../../gameform/items/level-put-item';
export { WorkTool as levelItem58 } from '../../gameform/tools/work-tool';
export { levelMap58 } from './map';
export { levelItem58contain } from './jar';
export { makeup } from './makeup';
export { levelItem58zhang } from './stamp';
export { levelItem58Niezi } from './tweezers';
