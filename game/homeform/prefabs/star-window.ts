import { label, node, picture, prefab, the, Label, type NodeSpec } from '../../../engine';
import { digits } from '../../resources/fonts';
import { catWindow, says, SIDE } from '../../core/windows/cat-window';
import { starWindow } from '../windows/star-window';

const ROW = { first: 30, height: 66, middle: SIDE.x + 26 };

/** So many stars, and what they take beside them. */
const rule = (stars: number, takes: readonly NodeSpec[]): NodeSpec =>
  node(`stars${stars}`, { at: [ROW.middle, ROW.first - (3 - stars) * ROW.height] }, [
    ...Array.from({ length: stars }, (_, index) => picture('star-small-lit', { at: [-44 - index * 50, 0] })),
    ...takes,
  ]);
const seconds = (stars: number): NodeSpec[] => [
  label(`labTime${stars}`, { id: `labTime${stars}`, text: '0', font: digits, fontSize: 50, anchor: [0, 0.5], at: [20, 0] }),
];
const hearts = (count: number): NodeSpec[] =>
  Array.from({ length: count }, (_, index) => picture('heart', { at: [46 + index * 50, 0], scale: 0.66 }));

const rules = (takes: (stars: number) => NodeSpec[]): NodeSpec[] => [3, 2, 1].map((stars) => rule(stars, takes(stars)));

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
  catWindow({ title: 'title-stars', holds: 'held-star' }, [
    node('starNode', { id: 'byTime' }, [says('rule-time', 108), ...rules(seconds)]),
    node('liveNode', { id: 'byLives' }, [says('rule-lives', 108), ...rules(hearts)]),
  ]),
);
