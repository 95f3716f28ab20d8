import { choice, resize, type Picture } from '../picture';
import { brushes } from './brushes';
import { care } from './care';
import { cleaning } from './cleaning';
import { machines } from './machines';
import { makeup } from './makeup';
import { repair } from './repair';

const all = { ...brushes, ...cleaning, ...care, ...makeup, ...repair, ...machines };

/** Everything one can hold. */
export const props = choice('props', Object.fromEntries(Object.entries(all).map(([name, { picture }]) => [name, picture])));

/** One of them, as large as a scene needs it. */
export const art = (name: string, scale: number): Picture => resize(props[name]!, scale);
