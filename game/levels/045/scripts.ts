export { AreaCounter as level45Box1 } from '../../gameform/items/area-counter';
export { levelDetectPutItem as level45PutItem } from '../../gameform/items/level-detect-put-item';
export { levelMap45 } from './map';
