import { dyed, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { makeUpTools, packet, tissue } from '../../../gameform/care/pictures/make-up';
import { snipPictures } from '../../../gameform/care/pictures/snips';

export const toolPictures: Pictures = {
  ...snipPictures('#5a94d8'),
  lensTweezers: dyed(art('tweezersShut', 0.76), 150),
  lensCase: makeUpTools['lensCase']!,
  hairComb: art('comb', 0.72),
  spray: art('sprayBottle', 0.66),
  packet,
  tissue,
  browPencil: art('eyebrowPencil', 0.78),
};
