import type { Pictures } from '../../../art/picture';
import { places, withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { garden } from './pictures/garden';
import { decoration, drink, laid } from './pictures/tea';

export default { ...garden, ...drink, ...withPlaces(laid), ...withShadows(decoration), ...places(decoration) } satisfies Pictures;
