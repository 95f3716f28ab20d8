import { silhouette, type Pictures } from '../../../art/picture';
import { withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { food } from './pictures/food';
import { grill } from './pictures/grill';
import { skewers } from '../../../art/kitchen/skewers';
import { table } from './pictures/table';

/** Light prints: dark ones would be lost on the grill. */
const skewerPlaces = Object.fromEntries(Object.entries(skewers).map(([name, skewer]) => [`${name}-slot`, silhouette(skewer, '#ffe9cf', 0.78)]));

export default { ...table, ...grill, ...withPlaces(food), ...withShadows(skewers), ...skewerPlaces } satisfies Pictures;
