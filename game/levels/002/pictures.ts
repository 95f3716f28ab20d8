import type { Pictures } from '../../../art/picture';
import { hollow, withPlaces } from '../../gameform/storage/thing-pictures';
import { desk } from './pictures/desk';
import { consoleWhole, containers, plain } from './pictures/desk-things';

export default { ...desk, ...withPlaces({ ...plain, ...containers }), 'consoleWhole-slot': hollow(consoleWhole) } satisfies Pictures;
