import type { Pictures } from '../../../art/picture';
import { places, withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { desk } from './pictures/desk';
import { containers, full, plain } from './pictures/desk-things';

export default { ...desk, ...withPlaces(plain), ...withShadows(containers), ...places(full) } satisfies Pictures;
