import { label, Layout, node, part, picture, type NodeSpec } from '../../../engine';
import { words } from '../../core/windows/parts';
import { digits } from '../../resources/fonts';

/** Columns of the report: what it is about, its figure, what that costs. */
const COLUMN = { text: -176, figure: 30, unit: 96, cost: 230 };

const number = (name: string, x: number, fontSize = 40): NodeSpec => label(name, { text: '0', font: digits, fontSize, at: [x, 0] });
const text = (name: string, shows: string): NodeSpec =>
  label(name, { text: shows, fontSize: 32, size: [230, 44], align: 'left', at: [COLUMN.text, 0] });

/** What stands in the report of a quiz. An erasure costs `each`, and `unit` is what the score counts. */
export const quizFigures = (each: string, unit: string): NodeSpec[] => [
  node('right', { at: [0, 62] }, [picture('tick', { at: [-44, 0], scale: 0.6 }), number('rightNum', 30, 48)]),
  node('time', { at: [0, 2] }, [
    text('timeText', '所用时间'),
    number('timedNum', COLUMN.figure),
    words('seconds', { at: [COLUMN.unit, 0] }),
  ]),
  node('errors', { at: [0, -54] }, [
    text('errorText', '失误'),
    number('failure', COLUMN.figure),
    words(each, { at: [COLUMN.unit + 32, 0] }),
    label('failureNum', { text: '0', font: digits, fontSize: 40, size: [90, 44], align: 'left', at: [COLUMN.cost, 0] }),
  ]),
  node('final', { at: [0, -166] }, [
    text('finalText', '最终成绩:'),
    picture('red-ring', { at: [130, 0], scale: [1.1, 1] }),
    node('score', { at: [126, 0], size: [270, 80], with: [part(Layout, { gap: 10, centred: true })] }, [
      label('zuizhong', { text: '0', font: digits, fontSize: 72 }),
      words(unit, { at: [0, -12] }),
    ]),
  ]),
];
