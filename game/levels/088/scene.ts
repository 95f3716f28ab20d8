import { node, part, picture } from '../../../engine';
import { words } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { basket } from '../../gameform/storage/basket';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, rubbish, slots } from '../../gameform/storage/things';
import { Bell } from './bell';
import { levelMap88 } from './map';
import { bottom, compartments, ROW, unit } from './sizes';
import { areaOf, snacks, tin, tinPlace } from './things';

const { left, right, top } = unit;
const middle = [(left + right) / 2, (top + bottom) / 2] as const;
const [bowlX, bowlY] = tinPlace;
const plate = [-540, 20] as const;

/** A little shop before it opens. Its cat waits for breakfast. */
export const level88 = levelScene(88, levelMap88, { basketNode: '#basketNode', shutPlate: '#shut', openPlate: '#open' }, 'shop', [
  picture('shopSign', { at: [-540, 150] }, [words('shop-name', { at: [0, -20] })]),
  picture('shut', { id: 'shut', shows: 'plateShut', at: plate }, [words('shut', { at: [0, -9] })]),
  picture('open', { id: 'open', shows: 'plateOpen', at: plate, hidden: true }, [words('open', { at: [0, -9] })]),
  picture('shelves', { at: [middle[0], middle[1] - 4] }),
  picture('lightAnim', { shows: 'lamps', at: [middle[0], top - 26], hidden: true }),
  ...compartments.map(({ x, floor, width }, index) =>
    node(areaOf(index), { id: areaOf(index), at: [x, floor + ROW / 2], size: [width, ROW] }),
  ),
  picture('counter', { at: [0, bottom - 236], size: [2200, 460] }),
  emptyPlaces(snacks),
  picture('bell', { at: [-332, -214], scale: 0.9, with: [part(Bell)] }),
  gladCat({ at: [576, -296], scale: 0.56 }),
  node('catArea', { id: 'catArea', at: [536, -254], size: [260, 250] }),
  picture('bowl', { at: [bowlX, bowlY - 34] }),
  basket([], { at: [-520, -262], peeps: 'snacksPeep', throws: true, room: { at: [560, -72], size: [650, 180] } }),
  node('areaNode', { at: middle, size: [right - left, top - bottom] }),
  looseThings([...snacks, tin]),
  rubbish([]),
  slots([...snacks, tin]),
]);
