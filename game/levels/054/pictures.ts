import { resize, type Pictures } from '../../../art/picture';
import { bin } from '../../gameform/storage/pictures/bin';
import { places, withShadows } from '../../gameform/storage/thing-pictures';
import { carPictures } from './pictures/car';
import { dirtPictures } from './pictures/dirt';
import { hallPictures } from './pictures/hall';
import { planPictures } from './pictures/plan';
import { money, rubbishPictures } from './pictures/rubbish';
import { toolPictures } from './pictures/tools';

export default {
  ...hallPictures,
  ...carPictures,
  ...planPictures,
  ...dirtPictures,
  ...toolPictures,
  ...withShadows({ ...rubbishPictures, money }),
  ...places({ money }),
  bin: resize(bin, 0.62),
} satisfies Pictures;
