import { node, picture, type NodeSpec } from '../../../engine';
import { layer } from '../../gameform/tools/scene';
import { part, pileTop } from './sizes';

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

/** Of the lower ones in the pile one sees this much, and no dirt. */
const EDGE = 11;

/** They lie in the tub one on the other: when a clean one is taken away, the next one is there. */
export const pile: readonly NodeSpec[] = washed
  .map(({ name, shows, under, spilt }, index) => {
    const dirt = under.map((one) => {
      const color = one.shows === 'partSpills' ? spilt : 0xffffff;
      return layer(one.name, one.shows, part, { unit: UNIT, wiped: !('wiped' in one), color, hidden: index > 0 });
    });
    return node(name, { at: [pileTop[0], pileTop[1] - index * EDGE], size: part }, [picture('clean', { shows }), ...dirt]);
  })
  .reverse();
