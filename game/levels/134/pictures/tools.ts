import { dyed, resize, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { packet, tear, tissue } from '../../../gameform/care/pictures/make-up';

export const toolPictures: Pictures = {
  lensTweezers: dyed(art('tweezersShut', 0.68), 150),
  packet: resize(packet, 0.92),
  tissue: resize(tissue, 0.92),
  tweezers: art('tweezers', 0.68),
  hairComb: art('comb', 0.64),
  trowel: art('trowel', 0.8),
  tear,
};
