import { heldThings } from '../../art/held';
import { home } from '../../art/home';
import type { Pictures } from '../../art/picture';
import { cards } from './pictures/cards';
import { curtain } from './pictures/curtain';
import { signs } from './pictures/signs';

const room = [
  'home-room', 'view-sky', 'view-cloud-big', 'view-cloud-small', 'view-hills', 'home-window', 'lamp-cord', 'lamp-shade', 'lamp-light',
  'rug', 'shelf', 'plant-tall', 'plant-trailing', 'books', 'picture-cat', 'teapot', 'bowl', 'yarn',
];

const held = ['held-bolt', 'held-key', 'held-phone', 'held-star', 'held-gift', 'held-radio'];

/** The home screen, the level lists and their windows. */
export default {
  ...Object.fromEntries(room.map((name) => [name, home[name]!])),
  'texture/bigImg/levelBg1': home['room-play']!,
  'texture/bigImg/levelBg2': home['room-storage']!,
  ...Object.fromEntries(held.map((name) => [name, heldThings[name]!])),
  ...cards,
  ...curtain,
  ...signs,
} satisfies Pictures;
