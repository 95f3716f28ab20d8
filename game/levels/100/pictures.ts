import { over } from '../../../art/dirt';
import { pan, pot, stoves, surface, vessels } from '../../../art/kitchen';
import { resize, type Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { hoodPictures } from './pictures/hood';
import { toolPictures } from './pictures/tools';

const longBrush = resize(toolPictures['longBrush']!, 0.88);

export default {
  kitchen: rooms['kitchen']!,
  worktop: rooms['worktop']!,
  ...hoodPictures,
  stove: resize(stoves['stove']!, 0.86),
  pot: resize(pot('coral'), 0.46),
  pan: resize(pan(), 0.46),
  soup: resize(surface(vessels.pot, ['#ffe3a0', '#f2b04a', '#c9772a']), 0.46),
  清洁剂: art('sprayBottle', 0.72),
  海绵擦: art('sponge', 0.76),
  抹布: art('cloth', 0.8),
  长刷: longBrush,
  fluff: over(longBrush, { kind: 'dust', colour: '#a5988a', covers: 0.6, size: 0.3, spares: [[118, 118, 40, 40]] }),
  铁刷: resize(toolPictures['steelBrush']!, 0.88),
  小水枪: art('washerGun', 0.7),
} satisfies Pictures;
