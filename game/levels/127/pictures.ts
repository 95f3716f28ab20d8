import { bolt } from '../../../art/bolt';
import { over } from '../../../art/dirt';
import { fires, utensils } from '../../../art/kitchen';
import { skewers } from '../../../art/kitchen/skewers';
import { dyed, resize, type Picture, type Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { steelWool } from '../../../art/props/steel-wool';
import { rooms } from '../../../art/rooms';
import { fuelPictures } from './pictures/fuel';
import { grillPictures } from './pictures/grill';

/** Six of them lie there, and nobody looks closely. */
const plain = (picture: Picture): Picture => ({ ...picture, density: 1.2 });

export default {
  poolside: rooms['poolside']!,
  大刷子: art('broom', 0.62),
  除锈剂: dyed(art('sprayBottle', 0.66), 90),
  钢丝球: resize(steelWool, 0.88),
  水枪: art('washerGun', 0.6),
  清洁剂: art('sprayBottle', 0.66),
  钢刷子: art('scrubbingBrush', 0.72),
  海绵擦: art('sponge', 0.7),
  铲子: art('dustpan', 0.8),
  火钳: resize(utensils['tongs']!, 0.8),
  bolt,
  flame: fires['flame']!,
  ember: fires['ember']!,
  fireGlow: fires['fireGlow']!,
  ...Object.fromEntries(Object.entries(skewers).map(([name, skewer]) => [name, plain(skewer)])),
  soot: over(skewers['skewerBeef']!, { kind: 'soot', covers: 0.6, seed: 3, size: 0.4 }, { kind: 'mould', covers: 0.2, seed: 5, size: 0.3 }),
  ...grillPictures,
  ...fuelPictures,
} satisfies Pictures;
