import type { Pictures } from '../../../art/picture';
import { halo } from '../../../art/light';
import { art, props } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { handPictures } from './pictures/hand';
import { nailPictures } from './pictures/nails';
import { toolPictures } from './pictures/tools';

export default {
  beautyParlour: rooms['beautyParlour']!,
  rays: halo,
  ...handPictures,
  ...nailPictures,
  ...toolPictures,
  喷雾: art('sprayBottle', 0.69),
  毛巾: art('cloth', 0.8),
  软膏: art('tube', 0.8),
  棉签: art('swab', 0.8),
  打磨机: art('grinder', 0.62),
  指甲钳: art('nailClipper', 0.7),
  pressed: art('nailClipperPressed', 0.7),
  弯头钩针: art('hook', 0.77),
  锉刀: art('nailFile', 0.8),
  disc: props['sandingDisc']!,
} satisfies Pictures;
