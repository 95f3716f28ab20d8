import { silhouette, type Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { parlour } from './pictures/parlour';
import { wrap } from './pictures/wrap';

const empty = (...names: string[]): Pictures => Object.fromEntries(names.map((name) => [`${name}-slot`, silhouette(parlour[name]!)]));

export default {
  room: rooms['livingRoom']!,
  ...parlour,
  ...empty('tulip', 'sunflower'),
  ...wrap(236, 276),
} satisfies Pictures;
