import { figure, node, part, picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { takes } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, rubbish, slots } from '../../gameform/storage/things';
import { markItem } from './brush';
import { paintedCat } from './cat';
import { LIKENESS, onCat } from './likeness';
import { levelMap19 } from './map';
import { brush, marks, things } from './things';

const refs = {
  markNode: '#marks',
  sketchNode: '#sketch',
  finallyNode: '#finallyNode',
  catNode: '#paintedCat',
  hairballNode: '#hairball',
  butterflyNode: '#butterfly',
  endPosNode: '#endPos',
} as const;

/** A cat sits for its portrait. */
export const level19 = levelScene(19, levelMap19, refs, 'study', [
  picture('desk', { at: [0, -330], size: [2400, 460] }),
  picture('canvas', { at: [60, 70] }),
  node('finallyNode', { id: 'finallyNode', hidden: true }, [
    picture('cushion', { at: onCat(0, -4) }),
    picture('plant', { at: [276, -32] }),
    figure('paintedCat', paintedCat, { id: 'paintedCat', at: onCat(0, 0), scale: LIKENESS, plays: 'idle' }),
    picture('hairball', { id: 'hairball', shows: 'ball', at: [-84, -60] }),
    picture('butterfly', { id: 'butterfly', at: [-146, 130] }),
  ]),
  gladCat({
    at: [-392, -138],
    scale: [-0.62, 0.62],
    with: [takes('#hairball', { on: 'bust', at: [0, 44], scale: 0.9, angle: 120, plays: 'happy', after: 0.7 })],
  }),
  emptyPlaces(things),
  node('areaNode', { at: [60, 70], size: [600, 360] }),
  looseThings([...things, brush]),
  rubbish([]),
  slots(things),
  node(
    'sketch',
    { id: 'sketch', hidden: true },
    marks.map(({ shows, ...place }) => picture(shows, { ...place, opacity: 70 })),
  ),
  node(
    'marks',
    { id: 'marks' },
    marks.map(({ shows, ...place }) => picture(shows, { ...place, hidden: true, with: [part(markItem)] })),
  ),
  node('endPos', { id: 'endPos', at: [500, -262] }),
]);
