import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { lies } from '../../../art/face/places';
import { faceParts, feelings, onBothSides, paintedLips } from '../../gameform/care/scene';
import { comesOff } from '../../gameform/items/comes-off';
import { ticket } from '../../gameform/tools/scene';

const hair = lies('hairFront');
const eyePaint = { at: [0, 44], size: [424, 232] } as const;

const drops = (
  [
    [0, 112],
    [-122, -88],
    [122, -88],
    [0, -44],
    [0, -197],
  ] as const
).map((at) => picture('面霜水滴', { shows: 'cream', at, hidden: true }));

const onSkin: NodeSpec[] = [
  picture('details', lies('skin')),
  ticket('神仙水ticket', lies('skin'), [picture('gleam')]),
  ticket('眼影2ticket', { ...lies('skin'), wiped: true }, [picture('paint')]),
  picture('eyePaint', eyePaint),
];

const parts = faceParts({
  only: ['body', 'head', 'flush', 'nose', 'eyes', 'eyesShut', 'mouth'],
  over: {
    body: [picture('衣服', { shows: 'costume', ...lies('body') })],
    head: onSkin,
    eyes: onBothSides('liner', { at: [-112, 33] }),
    eyesShut: [
      ticket('眼影3ticket', { ...eyePaint, wiped: true }, [picture('shutPaint')]),
      node('睫毛', {}, onBothSides('假睫毛', { shows: 'lash', at: [-110, -46] })),
    ],
    mouth: [paintedLips('口红ticket', { wiped: true }), ticket('面霜ticket', { ...lies('skin'), wiped: true }, drops)],
  },
});

/** She still hears them clap. */
export const singer = (at: Place, scale: number): NodeSpec =>
  node('roleNode', { id: 'roleNode', at, scale, size: [424, 440], with: feelings({ feels: 'glad' }) }, [
    picture('ownBack', { shows: 'hairBack', ...lies('hairBack'), hidden: true }),
    picture('wigBack', lies('hairBack')),
    ...parts,
    picture('发层1', { shows: 'pinned', ...hair }),
    picture('化妆头发', { shows: 'hairFront', ...hair, hidden: true }),
    picture('发箍', { shows: 'headband', ...lies('headband'), hidden: true, with: [comesOff({ by: 'either', goes: 'fades', way: 20 })] }),
    picture('头发', { shows: 'wig', ...hair, with: [comesOff({ by: 'either', goes: 'right', way: 20 })] }),
    picture('发层2', { shows: 'strips', ...hair, with: [comesOff({ by: 'either', goes: 'right', way: 20 })] }),
    node('头面', {}, [
      picture('头面1', { shows: 'brooch', at: [0, 208] }),
      ...onBothSides('头面2', { shows: 'butterfly', at: [-118, 178], angle: 30 }),
      ...onBothSides('头面3', { shows: 'hanging', at: [-222, -40] }),
    ]),
    node('绒花', {}, [
      picture('绒花1', { shows: 'bloomRose', at: [-206, 170] }),
      picture('绒花2', { shows: 'bloomPeach', at: [206, 170] }),
    ]),
    node('凤冠', {}, [picture('凤冠', { shows: 'crown', at: [0, 266] })]),
  ]);
