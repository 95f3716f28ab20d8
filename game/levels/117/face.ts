import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { lies, liesOpposite, type Part } from '../../../art/face/places';
import { faceParts, feelings, paintedLips, tears } from '../../gameform/care/scene';
import { ticket } from '../../gameform/tools/scene';

/** On both sides of the face: a picture of the left one serves for the right one, too. */
const both = (name: string, shows: string, where: Part, hidden = true): NodeSpec[] => [
  picture(name, { shows, hidden, ...lies(where) }),
  picture(name, { shows, hidden, ...liesOpposite(where), scale: [-1, 1] }),
];
const mirrored = (names: readonly [string, string], shows: string, [x, y]: Place, hidden = false): NodeSpec[] => [
  picture(names[0], { shows, hidden, at: [x, y] }),
  picture(names[1], { shows, hidden, at: [-x, y], scale: [-1, 1] }),
];
const layer = (name: string, where: Part, shows: string, wiped = false): NodeSpec =>
  ticket(name, { ...lies(where), wiped }, [picture(shows)]);

const lenses = [lies, liesOpposite].map((at, index) =>
  node('美瞳', { ...at('iris'), hidden: true }, [picture('lens', { id: `lens${index}` })]),
);

/** Her right brow, for whoever sees her: the razor can take it off. */
const brow = liesOpposite('brow');

const onSkin: NodeSpec[] = [
  layer('美妆蛋ticket', 'skin', 'even'),
  layer('湿纸巾ticket', 'skin', 'soot', true),
  picture('腮红', { shows: 'blush', hidden: true, ...lies('cheeks') }),
  layer('眼影1ticket', 'lidColours', 'peach'),
  picture('oldBrow', { shows: 'browOld', ...lies('brow') }),
  ticket('画眉1ticket', { id: 'brow', ...brow, wiped: true }, [picture('browOld', { scale: [-1, 1] })]),
  ticket('画眉ticket', lies('brows'), [
    picture('browNew', { at: [lies('brow').at[0], 0] }),
    picture('browNew', { at: [brow.at[0], 0], scale: [-1, 1] }),
  ]),
];

const hairHalf = (name: string, shows: string, left: number, width: number): NodeSpec =>
  ticket(name, { at: [left + width / 2, -65], size: [width, 790], wiped: true, edge: 'hair' }, [picture(shows)]);

const onHead: NodeSpec[] = [
  ...mirrored(['整洁刘海卷1', '整洁刘海卷2'], 'fringeSet', [-95, 175], true),
  ...mirrored(['乱发刘海卷1', '乱发刘海卷2'], 'fringeWild', [-95, 175]),
  hairHalf('梳子ticket', 'messyLeft', -330, 334),
  hairHalf('梳子1ticket', 'messyRight', 4, 326),
  ...mirrored(['刘海卷', '刘海卷'], 'rollerWound', [-76, 162], true),
  ...mirrored(['耳环', '耳环'], 'earring', [-204, -84], true),
  picture('jewels', { at: [0, 200], hidden: true }),
];

const parts = faceParts({
  only: ['hairBack', 'body', 'head', 'flush', 'nose', 'eyes', 'eyesShut'],
  over: {
    body: [picture('costume', lies('body')), picture('clothes', { shows: 'cape', ...lies('body') })],
    head: onSkin,
    irises: lenses,
    eyes: both('睫毛', 'lashes', 'lashes'),
    eyesShut: [picture('shutPeach', { hidden: true, ...lies('eyesShut') }), picture('shutLashes', { hidden: true, ...lies('eyesShut') })],
  },
});

/** An actress between two scenes. */
export const face = (at: Place, scale: number): NodeSpec =>
  node(
    'roleNode',
    { id: 'roleNode', at, scale, size: [424, 440], with: feelings({ eyes: ['#irisLeft', '#irisRight', '#lens0', '#lens1'] }) },
    [
      picture('loops', { at: [0, 285], hidden: true }),
      ...parts,
      paintedLips('口红ticket', { id: 'mouth' }),
      ticket('刮刀ticket', { at: [0, -121], size: [420, 310], wiped: true, edge: 'hair' }, [picture('beardFalse')]),
      picture('头发', { shows: 'hairFront', ...lies('hairFront') }),
      ...onHead,
      tears('yanjing'),
    ],
  );
