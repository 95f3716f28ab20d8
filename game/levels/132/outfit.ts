import { node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { panel } from '../../core/windows/parts';
import { levelPutItem } from '../../gameform/items/level-put-item';

interface Piece {
  name: string;
  shows: string;
  /** On him, from the pit of his neck, and on the floor. */
  worn: Place;
  lies: Place;
  angle?: number;
  mirrored?: boolean;
  id?: string;
  after?: readonly `#${string}`[];
}

/** In the order in which they lie on each other. */
const pieces: readonly Piece[] = [
  { name: '袜子', shows: 'sock', worn: [-57, -419], lies: [330, 90], angle: 12, id: 'sock1' },
  { name: '袜子', shows: 'sock', worn: [57, -419], lies: [460, 96], angle: -8, mirrored: true, id: 'sock2' },
  { name: '衣服', shows: 'shirt', worn: [0, -100], lies: [70, 150], angle: -6 },
  { name: '裤子', shows: 'trousers', worn: [0, -312], lies: [60, -146], angle: 8, id: 'trousers' },
  { name: '鞋子', shows: 'boots', worn: [0, -441], lies: [330, -230], after: ['#sock1', '#sock2'] },
  { name: '腰带', shows: 'belt', worn: [0, -196], lies: [310, -60], angle: 5, id: 'belt', after: ['#trousers'] },
  { name: '钥匙', shows: 'keys', worn: [60, -242], lies: [540, -70], after: ['#trousers', '#belt'] },
  { name: '保温杯', shows: 'flask', worn: [-111, -291], lies: [560, -250], angle: -10 },
];

/** What he wears in the mountains: on him, from head to foot, and strewn over the floor. */
export const outfit = (scale: number): NodeSpec[] => [
  node('穿搭', { at: [-330, 96], scale, size: [300, 730], hidden: true }, [
    picture('figure', { at: [0, -115] }),
    panel('board', [840, 716], { at: [706, -144] }),
    node(
      '身上',
      {},
      pieces.map(({ name, shows, worn, mirrored }) => picture(name, { shows, at: worn, hidden: true, scale: mirrored ? [-1, 1] : 1 })),
    ),
  ]),
  node(
    '衣物',
    { hidden: true },
    pieces.map(({ name, shows, lies: at, angle, mirrored, id, after = [] }) =>
      picture(name, {
        shows,
        at,
        angle,
        id,
        scale: mirrored ? [-scale, scale] : scale,
        with: [part(levelPutItem, { after, goesHome: true })],
      }),
    ),
  ),
];
