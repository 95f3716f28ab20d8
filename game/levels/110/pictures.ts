import { bigBowl, surface, vessels } from '../../../art/kitchen';
import { dyed, type Pictures } from '../../../art/picture';
import { art } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { mudPictures } from './pictures/mud';
import { shoePictures } from './pictures/shoe';

const basin = bigBowl('teal', '#fff7ea');

export default {
  garden: rooms['garden']!,
  ...shoePictures,
  ...mudPictures,
  basin,
  liquid: surface(vessels.bigBowl, ['#d9c2ff', '#a98af0', '#7f5fd0']),
  suds: surface(vessels.bigBowl, ['#ffffff', '#e9e4ff', '#c9bdf0']),
  洗衣液: art('detergent', 1),
  洗衣粉: art('soapPowder', 1),
  刷子: art('smallBrush', 0.84),
  打磨机: art('polisher', 0.68),
  水枪: art('washerGun', 0.7),
  刷子1: art('scrubbingBrush', 0.8),
  刷子2: dyed(art('scrubbingBrush', 0.8), 130),
  吹风机: art('hairDryer', 0.78),
} satisfies Pictures;
