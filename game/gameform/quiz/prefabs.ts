import {
  Button,
  frames,
  handler,
  label,
  Label,
  Layout,
  Mask,
  node,
  part,
  picture,
  prefab,
  the,
  type NodeSpec,
  type PictureFont,
  type Prefab,
} from '../../../engine';
import { levelBundle } from '../../core/resource/bundle-names';
import { Backdrop } from '../../core/widgets/backdrop';
import { ButtonEx } from '../../core/widgets/button-ex';
import { words } from '../../core/windows/parts';
import { digits } from '../../resources/fonts';
import { AttentiveCat, attentiveCat } from '../challenge/attentive-cat';
import { Opening } from '../challenge/opening';
import { OwnResult } from '../challenge/own-result';
import { opening, ownResult } from '../challenge/scene';
import { numberBoard } from '../recognizer/number-board';
import { numberItem as NumberCell } from './cell';
import { InkLayer } from './ink';
import { levelMap13 } from './map';
import { Pencil } from './pencil';
import { Prankster } from './prankster';
import type { QuizRules } from './rules';
import { view_main } from './view-main';
import { examinItem as Row, Worksheet } from './worksheet';

/** The middle of both pages, and of the questions beside the margin. */
const PAGE = { x: 284, y: -60, width: 560, height: 544 };
const ROW = { height: 150, questions: 32, count: -254 };
const CELL = { width: 84, sign: 74 };
const PRINT_SIZE = 96;

/** A place in a row. Its signs are called by their numbers. */
const cellPrefab = (font: PictureFont): Prefab =>
  prefab(
    'number',
    NumberCell,
    { numLabel: the(Label, '#label'), gou: '#tick' },
    [
      label('numLabel', { id: 'label', text: '', font, fontSize: PRINT_SIZE }),
      ...['minus', 'plus', 'times', 'equals'].map((sign, index) =>
        picture(String(index), { shows: `sign-${sign}`, scale: PRINT_SIZE / 124, hidden: true }),
      ),
      // In the margin, over the count.
      picture('gou', { id: 'tick', shows: 'tick', at: [-444, 4], hidden: true }),
    ],
    { size: [CELL.width, ROW.height] },
  );

const rowPrefab = (font: PictureFont): Prefab =>
  prefab(
    'examinItem',
    Row,
    { examinItemLayout: '#cells', count: the(Label, '#count') },
    [
      picture('bg', { shows: 'white', color: 0x9cc9e4, opacity: 130, size: [450, 3], at: [ROW.questions, -ROW.height / 2] }),
      label('count', { id: 'count', text: '', font, fontSize: 40, at: [ROW.count, 0] }),
      node('numberLayout', { id: 'cells', at: [ROW.questions, 0], size: [0, ROW.height], with: [part(Layout, { fits: true })] }),
    ],
    { size: [PAGE.width, ROW.height] },
  );

const clock = picture('schedule', { shows: 'clock', at: [270, 288] }, [
  label('min', { id: 'min', text: '01', font: digits, fontSize: 52, at: [-46, -4] }),
  label('colon', { text: ':', font: digits, fontSize: 52, at: [0, -4] }),
  label('sec', { id: 'sec', text: '00', font: digits, fontSize: 52, at: [46, -4] }),
]);

export interface QuizLevel {
  id: number;
  rules: QuizRules;
  /** On the cover, before it begins. */
  notes: readonly NodeSpec[];
  /** In the result, under the stars. */
  figures: readonly NodeSpec[];
}

/** An exercise book on a child's desk: questions on the left page, squares for the answers on the right. */
export function quizLevel({ id, rules, notes, figures }: QuizLevel): Prefab {
  const bundle = levelBundle(id);
  const font: PictureFont = (character) => frames.get(`pen-${character}`, bundle);
  const [examinItem, numberItem] = [rowPrefab(font), cellPrefab(font)].map((piece) => ({ ...piece, bundle }));
  const quiz = part(view_main, {
    layer_panel: the(Opening, '#opening'),
    examinNode: the(Worksheet, '#sheet'),
    numberBoard: '#board',
    ink: the(InkLayer, '#ink'),
    cat: the(AttentiveCat, '#cat'),
    arm: the(Prankster, '#arm'),
    underLine: '#marker',
    min: the(Label, '#min'),
    sec: the(Label, '#sec'),
    gameEndLayer: the(OwnResult, '#result'),
    rules,
  });
  return prefab(
    `level${id}`,
    levelMap13,
    { view: '#view', hideItemNode: '#hideItemNode', showItemNode: '#showItemNode', dropItemNode: '#dropItemNode' },
    [
      picture('desk', { with: [part(Backdrop)] }),
      node('view', { id: 'view' }, [
        attentiveCat('#view', { id: 'cat', at: [-270, 150], scale: 0.66 }),
        clock,
        picture('book', { at: [0, -72] }),
        node('quiz', { id: 'quiz', with: [quiz] }, [
          picture('underLine', { id: 'marker', shows: 'marker', at: [ROW.questions - PAGE.x, PAGE.y], hidden: true }),
          node('page', { at: [-PAGE.x, PAGE.y], size: [PAGE.width, PAGE.height], with: [part(Mask)] }, [
            node(
              'examinNode',
              {
                id: 'sheet',
                with: [part(Worksheet, { examinLayout: '#rows', examinItem, numberItem, step: ROW.height })],
              },
              [node('examinLayout', { id: 'rows' })],
            ),
          ]),
          words('write-here', { id: 'invitation', at: [PAGE.x, PAGE.y], opacity: 150 }),
        ]),
        picture('arm', { id: 'arm', shows: 'long-arm', at: [-306, 236], anchor: [0.5, 1], hidden: true, with: [part(Prankster)] }),
        // Larger than any screen: a stroke that ends beside the page is a stroke all the same.
        numberBoard('numberBoard', { id: 'board', size: [1900, 1100] }),
        node('hideItemNode', { id: 'hideItemNode' }),
        node('dropItemNode', { id: 'dropItemNode' }),
        node('ink', { id: 'ink', with: [part(InkLayer, { board: '#board', invitation: '#invitation' })] }),
        node('showItemNode', { id: 'showItemNode' }, [
          picture('eraser', {
            at: [500, -312],
            angle: 10,
            with: [part(ButtonEx, { enableMusic: false }), part(Button, { clicked: handler('#quiz', view_main, 'clearBtn') })],
          }),
          picture('pencil', { at: [628, -352], anchor: [0.5, 0.04], angle: 2, with: [part(Pencil, { board: '#board' })] }),
        ]),
      ]),
      opening(notes),
      ownResult('quiz-done', figures),
    ],
    { size: [1334, 750] },
  );
}
