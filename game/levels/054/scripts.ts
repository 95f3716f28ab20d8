export { levelDetectPutItem as level54PutItem2 } from '../../gameform/items/level-detect-put-item';
export { levelInstallItem as level54PutItem1 } from '../../gameform/stage/install-item';
export { TearDown1 as Tear54Down1 } from '../../gameform/stage/tear-down';
export { level54PutItem, level54Trumpet } from './items';
export { levelMap54 } from './map';
export { level54Item } from './tools';
