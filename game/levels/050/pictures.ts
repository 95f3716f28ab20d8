import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { crayfishPictures } from './pictures/crayfish';
import { kitchenPictures } from './pictures/kitchen';

const tools = { 水枪: art('washerGun', 0.56), 刷子: art('scrubbingBrush', 0.7), 剪刀: art('scissors', 0.68) };

export default { kitchen: rooms['kitchen']!, ...crayfishPictures, ...kitchenPictures, ...tools } satisfies Pictures;
