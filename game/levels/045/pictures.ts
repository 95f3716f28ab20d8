import { silhouette, type Pictures } from '../../../art/picture';
import { withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { food } from './pictures/food';
import { skewers } from './pictures/skewers';
import { table45 } from './pictures/table';

/** Light prints: dark ones would be lost on the grill. */
const skewerPlaces = Object.fromEntries(Object.entries(skewers).map(([name, skewer]) => [`${name}-slot`, silhouette(skewer, '#ffe9cf', 0.62)]));

export default { ...table45, ...withPlaces(food), ...withShadows(skewers), ...skewerPlaces } satisfies Pictures;
