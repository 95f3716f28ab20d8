import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { lies, liesOpposite, type Part } from '../../../art/face/places';
import { faceParts, feelings, onBothSides, paintedLips, tears } from '../../gameform/care/scene';
import { ticket } from '../../gameform/tools/scene';

const layer = (name: string, where: Part, shows: string, wiped = false): NodeSpec =>
  ticket(name, { ...lies(where), wiped }, [picture(shows)]);

const lenses = [lies, liesOpposite].map((at, index) =>
  node('美瞳', { ...at('iris'), hidden: true }, [picture('lens', { id: `lens${index}` })]),
);

/** Her right brow, for whoever sees her: the razor can take it off. */
const brow = liesOpposite('brow');

const onSkin: NodeSpec[] = [
  picture('blotches', lies('skin')),
  layer('美妆蛋ticket', 'skin', 'even'),
  layer('湿纸巾ticket', 'skin', 'soot', true),
  picture('腮红', { shows: 'blush', hidden: true, ...lies('cheeks') }),
  layer('眼影1ticket', 'lidColours', 'peach'),
  picture('oldBrow', { shows: 'browOld', ...lies('brow') }),
  ticket('画眉1ticket', { id: 'brow', ...brow, wiped: true }, [picture('browOld', { scale: [-1, 1] })]),
  ticket('画眉ticket', lies('brows'), onBothSides('browNew', { at: [lies('brow').at[0], 0] })),
];

const hairHalf = (name: string, shows: string, left: number, width: number): NodeSpec =>
  ticket(name, { at: [left + width / 2, -65], size: [width, 790], wiped: true, edge: 'hair' }, [picture(shows)]);

const onHead: NodeSpec[] = [
  ...onBothSides(['整洁刘海卷1', '整洁刘海卷2'], { shows: 'fringeSet', at: [-95, 175], hidden: true }),
  ...onBothSides(['乱发刘海卷1', '乱发刘海卷2'], { shows: 'fringeWild', at: [-95, 175] }),
  hairHalf('梳子ticket', 'messyLeft', -330, 334),
  hairHalf('梳子1ticket', 'messyRight', 4, 326),
  ...onBothSides('刘海卷', { shows: 'rollerWound', at: [-76, 162], hidden: true }),
  ...onBothSides('耳环', { shows: 'earring', at: [-204, -84], hidden: true }),
  picture('jewels', { at: [0, 200], hidden: true }),
];

const parts = faceParts({
  only: ['hairBack', 'body', 'head', 'flush', 'nose', 'eyes', 'eyesShut'],
  over: {
    body: [picture('costume', lies('body')), picture('clothes', { shows: 'cape', ...lies('body') })],
    head: onSkin,
    irises: lenses,
    eyes: onBothSides('睫毛', { shows: 'lashes', hidden: true, ...lies('lashes') }),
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
