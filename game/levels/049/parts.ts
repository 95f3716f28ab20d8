import { node, picture, type NodeSpec } from '../../../engine';
import { layer } from '../../gameform/tools/scene';
import { part } from './sizes';

/** From the bottom: what water takes, what has to be scraped, the fat in which foam rises, and what is sprayed on. */
const suds = { name: 'ticket6', shows: 'partSuds' };
const crust = { name: 'ticket2', shows: 'partSpills' };
const spots = { name: 'ticket5', shows: 'partSpills' };
const fat = { name: 'ticket4', shows: 'partGrime' };
const gel = { name: 'ticket7', shows: 'partGel', wiped: false };
const film = { name: 'ticket5', shows: 'partGrime' };

const washed = [
  { name: '隔板_2', shows: 'shelf', under: [suds, crust, fat, gel], spilt: 0xff6a4a },
  { name: '隔板_3', shows: 'shelf', under: [suds, spots, fat, gel], spilt: 0xc86ac4 },
  { name: '隔板_4', shows: 'shelf', under: [suds, spots, fat, gel], spilt: 0xbfdc58 },
  { name: '隔板_5', shows: 'shelf', under: [suds, spots, fat, gel], spilt: 0xc48648 },
  { name: '抽屉_6', shows: 'drawer', under: [suds, fat, gel], spilt: 0xffffff },
  { name: '抽屉_7', shows: 'drawer', under: [suds, fat, gel], spilt: 0xffffff },
  { name: '侧槽_8', shows: 'bin', under: [suds, film, fat], spilt: 0xffffff },
] as const;

/** The brushes are broad on them: there are many parts, and each wants few strokes. */
const UNIT = 1.9;

/** What comes into the tub, one after the other. */
export const washedParts: readonly NodeSpec[] = washed.map(({ name, shows, under, spilt }) =>
  node(name, { size: part, hidden: true }, [
    picture('clean', { shows }),
    ...under.map((one) =>
      layer(one.name, one.shows, part, { unit: UNIT, wiped: !('wiped' in one), color: one.shows === 'partSpills' ? spilt : 0xffffff }),
    ),
  ]),
);
