import { fires } from '../../../art/kitchen';
import type { Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { burnerPictures, smokePictures } from './pictures/burner';
import { woodPictures } from './pictures/wood';

export default {
  grove: rooms['grove']!,
  ...burnerPictures,
  ...smokePictures,
  ...woodPictures,
  ember: fires['ember']!,
  chuzi: art('brushFan', 0.76),
  gunzi: fires['match']!,
} satisfies Pictures;
