import { heldThings } from '../../art/held';
import { home } from '../../art/home';
import { later, type Pictures } from '../../art/picture';
import { cards } from './pictures/cards';
import { curtain } from './pictures/curtain';
import { signs } from './pictures/signs';

const room = [
  'home-room', 'view-sky', 'view-cloud-big', 'view-cloud-small', 'view-hills', 'home-window', 'lamp-cord', 'lamp-shade', 'lamp-light',
  'rug', 'rug-shadow', 'plant-tall', 'bowl', 'yarn', 'shelf', 'teapot', 'books', 'plant-trailing',
];

const held = ['held-bolt', 'held-key', 'held-phone', 'held-star', 'held-gift', 'held-radio'];

/** The home screen, and after it the level lists and their windows. */
export default {
  ...Object.fromEntries(room.map((name) => [name, home[name]!])),
  ...later({ ...cards, ...curtain, ...signs }, ['group-1', 'group-2', 'new-mark', 'plus', 'texture/ui/开', 'curtain-cloth', 'curtain-paw']),
  ...later({
    'texture/bigImg/levelBg1': home['room-play']!,
    'texture/bigImg/levelBg2': home['room-storage']!,
    ...Object.fromEntries(held.map((name) => [name, heldThings[name]!])),
  }),
} satisfies Pictures;
