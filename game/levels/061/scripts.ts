export { earHoleAnim } from './ear-hole';
export { level61Item } from './item';
export { levelMap61 } from './map';
export { level61PutItem } from './put-item';
export { level61Item1 } from './thread';
export { level61Item6 } from './tongs';
