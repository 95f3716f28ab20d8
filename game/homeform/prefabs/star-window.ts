import { label, node, picture, prefab, the, Label, type NodeSpec } from '../../../engine';
import { digits } from '../../resources/fonts';
import { closeButton, dimLayer, panel, windowBody, words } from '../../core/windows/parts';
import { starWindow } from '../windows/star-window';

const SIZE = [680, 460] as const;

/** So many stars, and what they take below. */
const rule = (stars: number, x: number, below: NodeSpec): NodeSpec =>
  panel(`stars${stars}`, [190, 200], { at: [x, -76] }, [
    ...Array.from({ length: stars }, (_, index) => picture('star-small-lit', { at: [(index - (stars - 1) / 2) * 44, 36], scale: 0.95 })),
    below,
  ]);
const seconds = (stars: number): NodeSpec =>
  label(`labTime${stars}`, { id: `labTime${stars}`, text: '0', font: digits, fontSize: 44, at: [0, -32] });
const hearts = (count: number): NodeSpec =>
  node(
    'hearts',
    { at: [0, -32] },
    Array.from({ length: count }, (_, index) => picture('heart', { at: [(index - (count - 1) / 2) * 46, 0], scale: 0.6 })),
  );

const rules = (below: (stars: number) => NodeSpec): NodeSpec[] =>
  [3, 2, 1].map((stars, index) => rule(stars, (index - 1) * 190, below(stars)));

export const starWindowPrefab = prefab(
  'starWindow',
  starWindow,
  {
    view: '#view',
    btnClose: '#btnClose',
    starNode: '#byTime',
    liveNode: '#byLives',
    labTime1: the(Label, '#labTime1'),
    labTime2: the(Label, '#labTime2'),
    labTime3: the(Label, '#labTime3'),
  },
  [
    dimLayer(),
    windowBody(SIZE, words('title-stars', { at: [0, 4] }), [
      node('starNode', { id: 'byTime' }, [words('rule-time', { at: [0, 92] }), ...rules(seconds)]),
      node('liveNode', { id: 'byLives' }, [words('rule-lives', { at: [0, 92] }), ...rules(hearts)]),
      closeButton({ at: [SIZE[0] / 2 - 14, SIZE[1] / 2 - 14] }),
    ]),
  ],
);
