import type { Pictures } from '../picture';
import type { Point } from '../style';
import { brushes } from './brushes';
import { care } from './care';
import { cleaning } from './cleaning';
import { machines } from './machines';
import { makeup } from './makeup';
import { repair } from './repair';

const all = { ...brushes, ...cleaning, ...care, ...makeup, ...repair, ...machines };

/** Everything one can hold. */
export const tools: Pictures = Object.fromEntries(Object.entries(all).map(([name, { picture }]) => [name, picture]));

/** Where a tool works: from the middle of its picture, y up. */
export const toolTips: Record<string, Point> = Object.fromEntries(Object.entries(all).map(([name, { tip }]) => [name, tip]));
