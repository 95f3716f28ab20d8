export { DoorSwitch as level49Click } from '../../gameform/stage/door-switch';
export { TearDown2 } from '../../gameform/stage/drawer';
export { levelInstallItem as level49PutItem1 } from '../../gameform/stage/install-item';
export { TearDown1 } from '../../gameform/stage/tear-down';
export { level49Item1 } from './bin';
export { levelMap49 } from './map';
export { level49PutItem } from './rubbish';
