import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { places } from '../../gameform/storage/thing-pictures';
import { parts, titles } from './pictures/parts';
import { phones } from './pictures/phones';

const { biscuit, ...fitting } = parts;

export default { study: rooms['study']!, ...phones, ...parts, ...titles, ...places(fitting, ['#9fb4e6', '#1c2340']) } satisfies Pictures;
