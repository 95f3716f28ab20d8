import { emoji, type Pictures } from '../../../art/picture';
import { props } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { carpetTools } from '../../gameform/carpet/pictures/tools';
import { bin } from '../../gameform/storage/pictures/bin';
import { withShadows } from '../../gameform/storage/thing-pictures';
import { basin, light } from './pictures/basin';
import { dirtPictures } from './pictures/dirt';
import { machinePictures } from './pictures/machines';

const { cleaner, scrubber, washer } = carpetTools;

const rubbish = {
  leaf: emoji('fallen-leaf', 104),
  mapleLeaf: emoji('maple-leaf', 96),
  sandal: emoji('thong-sandal', 116),
  cup: emoji('cup-with-straw', 112, { turn: 74 }),
  boot: emoji('hiking-boot', 118),
  newspaper: emoji('rolled-up-newspaper', 112),
  can: emoji('canned-food', 96, { turn: -66 }),
};

export default {
  poolside: rooms['poolside']!,
  basin,
  light,
  bin,
  cleaner: cleaner!,
  scrubber: scrubber!,
  washer: washer!,
  foamShower: props['shower']!,
  ...dirtPictures,
  ...machinePictures,
  ...withShadows(rubbish),
} satisfies Pictures;
