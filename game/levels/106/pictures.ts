import { resize, type Pictures } from '../../../art/picture';
import { bigBowl, bottle, bowl, pot, saucer, stoves, utensils } from '../../../art/kitchen';
import { rooms } from '../../../art/rooms';
import { bar } from '../../../art/shapes';
import { down, paint, relief } from '../../../art/style';
import { foodPictures } from './pictures/food';

const held = (name: string, scale: number) => resize(utensils[name]!, scale);

export default {
  kitchen: rooms['kitchen']!,
  ...foodPictures,
  ...stoves,
  pot: pot(),
  plate: resize(saucer('teal'), 1.1),
  dish: saucer(),
  bowl: bowl('coral'),
  bigBowl: bigBowl('white', '#f2675c'),
  打蛋: held('whisk', 0.8),
  油瓶: resize(bottle({ holds: '#f7c53a' }), 0.8),
  滤网: held('strainer', 0.86),
  shelf: paint(420, 40, `<g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#8a4a1e 0.3' })}>${bar(6, 6, 408, 24, 12, down('#f9d8ae', '#e8b684'))}</g>`),
} satisfies Pictures;
