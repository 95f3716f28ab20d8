export { levelDetectPutItem as level54PutItem2 } from '../../gameform/items/level-detect-put-item';
export { levelInstallItem as level54PutItem1 } from '../../gameform/stage/install-item';
export { level54PutItem, level54Trumpet, Tear54Down1 } from './items';
export { levelMap54 } from './map';
export { level54Item } from './tools';
