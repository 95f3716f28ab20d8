import type { Pictures } from '../../../art/picture';
import { props } from '../../../art/props';
import { resize } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { crayfishPictures } from './pictures/crayfish';
import { kitchenPictures } from './pictures/kitchen';

const tools = { 水枪: resize(props['washerGun']!, 0.56), 刷子: resize(props['scrubbingBrush']!, 0.7), 剪刀: resize(props['scissors']!, 0.68) };

export default { kitchen: rooms['kitchen']!, ...crayfishPictures, ...kitchenPictures, ...tools } satisfies Pictures;
