import type { Pictures } from '../../../art/picture';
import { places } from '../../gameform/storage/thing-pictures';
import { backstage } from './pictures/backstage';
import { cases, headdress } from './pictures/headdress';
import { people } from './pictures/singer';
import { toolPictures } from './pictures/tools';

export default { backstage, ...people, ...headdress, ...cases, ...places({ ...headdress, lash: people['lash']! }), ...toolPictures } satisfies Pictures;
