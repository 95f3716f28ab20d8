import { label, Label, node, part, picture, Sprite, the } from '../../../engine';
import { ButtonEx } from '../../core/widgets/button-ex';
import { Words } from '../../core/widgets/words';
import { panel, words as text } from '../../core/windows/parts';
import { digits } from '../../resources/fonts';
import { levelScene } from '../../gameform/level/scene';
import { Watcher, watchingCat } from '../../gameform/tools/watching-cat';
import { WordCard } from './card';
import { COLUMNS } from './chain';
import { CELL, GridLetter, WordGrid } from './grid';
import { levelMap97 } from './map';
import { words } from './word-texts';
import { cells } from './words';

const ROWS = cells.length / COLUMNS;
const GRID = { at: [0, -50] as const, width: COLUMNS * CELL, height: ROWS * CELL };
const CARD = { width: 300, height: 172 };
const PLACES = [-500, 500].flatMap((x) => [140, -50, -240].map((y) => [x, y] as const));

export const level97 = levelScene(
  97,
  levelMap97,
  {
    cat: the(Watcher, '#cat'),
    grid: the(WordGrid, '#layout'),
    paper: '#board',
    cards: '#cards',
    count: the(Label, '#count'),
    progress: '#progress',
  },
  'reading',
  [
    watchingCat({ id: 'cat', at: [-236, 240], scale: 0.36 }),
    picture('board', { id: 'board', at: GRID.at }),
    node(
      'layout',
      { id: 'layout', at: GRID.at, size: [GRID.width, GRID.height], with: [part(WordGrid)] },
      cells.map(({ letter }, index) =>
        node(
          `cell${index}`,
          { at: [((index % COLUMNS) - (COLUMNS - 1) / 2) * CELL, ((ROWS - 1) / 2 - Math.floor(index / COLUMNS)) * CELL] },
          [
            picture('cell'),
            picture('mark', { opacity: 0 }),
            node('letter', { at: [0, -3], hidden: true, with: [part(Sprite), part(GridLetter, { letter })] }),
            picture('thing', { shows: 'thing0', hidden: true }),
          ],
        ),
      ),
    ),
    node(
      'cards',
      { id: 'cards' },
      PLACES.map((at, index) =>
        panel(
          `card${index}`,
          [CARD.width, CARD.height],
          {
            at,
            hidden: true,
            with: [part(ButtonEx, { clickScale: 0.94 }), part(WordCard, { thing: `#thing${index}`, text: the(Words, `#text${index}`) })],
          },
          [
            picture('thing', { id: `thing${index}`, shows: `thing${index}`, at: [-88, 2], scale: 0.86 }),
            text(`word${index}`, { id: `text${index}`, at: [50, 0] }),
          ],
        ),
      ),
    ),
    panel('progress', [170, 84], { id: 'progress', at: [262, 302] }, [
      label('count', { id: 'count', text: `0/${words.length}`, font: digits, fontSize: 40 }),
    ]),
  ],
);
