import { dyed, type Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { basin } from '../../gameform/carpet/pictures/dirt';
import { heaterPictures } from './pictures/heater';
import { steelWool } from '../../../art/props/steel-wool';
import { weatherPictures } from './pictures/weather';

export default {
  roof: rooms['roof']!,
  清洁剂: art('sprayBottle', 0.7),
  刷子: art('scrubbingBrush', 0.8),
  水枪: art('washerGun', 0.66),
  海绵擦: art('sponge', 0.8),
  捞棍: art('hook', 0.82),
  吸尘器: art('vacuumNozzle', 0.68),
  除锈剂: dyed(art('sprayBottle', 0.7), 90),
  钢丝球: steelWool,
  清洁液: art('bleach', 0.72),
  毛巾: art('cloth', 0.8),
  shower: art('shower', 0.56),
  basin: { ...basin, density: 0.7 },
  ...heaterPictures,
  ...weatherPictures,
} satisfies Pictures;
