import type { Pictures } from '../../../art/picture';
import { art, props } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { snipPictures } from '../../gameform/care/pictures/snips';
import { footPictures } from './pictures/foot';
import { toolPictures } from './pictures/tools';

export default {
  poolside: rooms['poolside']!,
  ...footPictures,
  ...toolPictures,
  ...snipPictures('#7a4a2e', '#7a5238'),
  搓泥海绵_11: art('sponge', 0.8),
  刷子_2: art('scrubbingBrush', 0.81),
  毛巾_3: art('cloth', 0.8),
  打磨机_8: art('grinder', 0.62),
  disc: props['sandingDisc']!,
  棉签_1: art('swab', 0.8),
  指甲刀_9: art('nailClipper', 0.7),
  pressed: art('nailClipperPressed', 0.7),
  弯头钩针_7: art('hook', 0.77),
  喷雾药_4: art('sprayBottle', 0.69),
} satisfies Pictures;
