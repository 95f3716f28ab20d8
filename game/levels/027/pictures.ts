import type { Pictures } from '../../../art/picture';
import { withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { room } from './pictures/room';
import { folded, rubbish, things } from './pictures/things';

export default { ...room, ...withPlaces(things), ...withShadows({ ...folded, ...rubbish }) } satisfies Pictures;
