import { draw, place, type Picture, type Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { basin } from '../../gameform/carpet/pictures/dirt';
import { machinePictures } from './pictures/machine';
import { roomPictures } from './pictures/room';

/** Seen from a little nearer, so that the machine stands on the floor; and the towels hang beside the tap. */
const NEAR = 1.2;
const mirrored = (room: Picture): Picture => {
  const { width, height } = room;
  const turned = `translate(${(width * (1 + NEAR)) / 2} ${height * (1 - NEAR)}) scale(${-NEAR} ${NEAR})`;
  return draw(width, height, `<g transform="${turned}">${place(room, 0, 0)}</g>`, 1);
};

export default {
  tiles: mirrored(rooms['bathroom']!),
  清洁剂: art('sprayBottle', 0.6),
  刷子: art('scrubbingBrush', 0.76),
  水枪: art('washerGun', 0.56),
  螺丝刀: art('screwdriver', 0.64),
  洗衣液: art('detergent', 0.66),
  圆刷子: art('polisher', 0.62),
  海绵擦: art('sponge', 0.72),
  basin: { ...basin, density: 0.7 },
  ...machinePictures,
  ...roomPictures,
} satisfies Pictures;
