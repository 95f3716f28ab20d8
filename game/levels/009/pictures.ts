import type { Pictures } from '../../../art/picture';
import { IN_ICE, withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { cups } from './pictures/cups';
import { pops } from './pictures/pops';
import { shop } from './pictures/shop';

export default { ...shop, ...withShadows({ premium: shop['premium']! }), ...withPlaces({ ...pops, ...cups }, IN_ICE) } satisfies Pictures;
