import { forever, node, part, picture, sineInOut, to, type NodeSpec } from '../../../../engine';
import { lies, liesOpposite, type Part } from '../../../../art/face/places';
import { faceParts, feelings, onBothSides } from '../scene';
import { Beckon } from '../../tools/guide';
import { ticket } from '../../tools/scene';
import { Lively } from '../../../core/widgets/lively';

const layer = (name: string, where: Part, shows: string): NodeSpec => ticket(name, lies(where), [picture(shows)]);
/** So pale that the light which passes over finished work would hide it. */
const paleLayer = (name: string, where: Part, shows: string): NodeSpec => ticket(name, lies(where), [node('matt', {}, [picture(shows)])]);
const drops = (name: string, shows: string, places: readonly (readonly [number, number])[]): NodeSpec[] =>
  places.map((at) => picture(name, { shows, at, hidden: true }));

/** The light in an eye comes from the same side in both. */
const lenses = [lies, liesOpposite].map((at, index) =>
  node('美瞳', { ...at('iris'), hidden: true }, [picture('lens', { id: `lens${index}` })]),
);

/** Layer upon layer of paint, which smile together. */
const { at: mouth, size: mouthSize } = lies('mouth');
const onLips = (name: string, shows: string): NodeSpec => ticket(name, { size: mouthSize }, [picture(shows)]);
const lips = node('lips', { id: 'mouth', at: mouth }, [
  picture('lipsDry'),
  onLips('润唇ticket', 'lipsSoft'),
  onLips('口红ticket', 'lipsRed'),
]);

/** The face has no corners. */
const rubbed = [320, 400] as const;

/** Shows what to do with the headband. */
const pulls = forever(
  to(0.7, { x: -100, y: 110 }, sineInOut),
  to(0.5, { opacity: 0 }),
  to(0, { x: -70, y: 40 }),
  to(0.4, { opacity: 255 }),
);

const onSkin: NodeSpec[] = [
  ...onBothSides('耳环', { shows: 'earring', hidden: true, ...lies('earring') }),
  picture('泛红', { shows: 'redness', ...lies('skin') }),
  picture('脸', { shows: 'fresh', hidden: true, ...lies('skin') }),
  picture('眼袋', { shows: 'eyeBags', ...lies('eyeBags') }),
  paleLayer('粉底刷ticket', 'skin', 'even'),
  paleLayer('腮红1ticket', 'cheeks', 'blush'),
  ...['1', '2', '3'].map((colour) => layer(`眼影${colour}ticket`, 'lidColours', `shadow${colour}`)),
];

const onFace: NodeSpec[] = [
  picture('browsThin', lies('brows')),
  layer('画眉ticket', 'brows', 'brows'),
  lips,
  ticket('神仙水ticket', { at: lies('skin').at, size: rubbed }, [picture('wet')]),
  layer('dew', 'skin', 'wet'),
  ...drops('神仙水滴', 'essenceDrop', [
    [0, 136],
    [-122, -112],
    [122, -112],
    [0, -66],
    [0, -204],
  ]),
  ...drops('粉底液滴', 'foundationDrop', [
    [-62, 122],
    [62, 122],
    [-126, -104],
    [126, -104],
    [0, -64],
    [0, -206],
  ]),
  ...onBothSides('眼膜', { shows: 'eyeMask', hidden: true, ...lies('eyeMask') }),
  picture('头发', { shows: 'tied', ...lies('hairFront') }),
  node('发箍', lies('headband'), [
    picture('look', { shows: 'headband' }),
    picture('due', { shows: 'hand', at: [-70, 40], hidden: true, with: [part(Beckon), part(Lively, { does: pulls })] }),
  ]),
  picture('化妆头发', { shows: 'hairFront', hidden: true, ...lies('hairFront') }, [picture('flower')]),
];

const parts = faceParts({
  only: ['body', 'head', 'nose', 'eyes', 'eyesShut'],
  over: {
    head: onSkin,
    irises: lenses,
    eyes: onBothSides('睫毛', { shows: 'lashes', hidden: true, ...lies('lashes') }),
    eyesShut: [picture('shutColours', { hidden: true, ...lies('eyesShut') }), picture('shutLashes', { hidden: true, ...lies('eyesShut') })],
  },
});

/** She sits before the mirror that is the screen. */
export const face = (at: readonly [number, number]): NodeSpec =>
  node('roleNode', { id: 'roleNode', at, size: [424, 440], with: feelings({ eyes: ['#irisLeft', '#irisRight', '#lens0', '#lens1'] }) }, [
    picture('化妆头发', { shows: 'hairBack', hidden: true, ...lies('hairBack') }),
    ...parts,
    ...onFace,
  ]);
