import { node, picture, type NodeSpec } from '../../../engine';
import { lies } from '../../../art/face/places';
import { faceParts, feelings, type FacePart } from '../../gameform/care/scene';
import { blackhead, pimple } from '../../gameform/care/spots';
import { layer } from '../../gameform/tools/scene';

/** From the middle of the nose. */
const work = [0, -14] as const;
const sore = [0, 218] as const;

/** From so near, eyes and mouth make room for the nose. */
const near = (name: string, y: number, only: readonly FacePart[]): NodeSpec => node(name, { at: [0, y], scale: 2 }, faceParts({ only }));

const blackheads = (
  [
    [-116, -30],
    [-56, 40],
    [2, -50],
    [62, 38],
    [118, -28],
  ] as const
).map((at) => blackhead(at, 1.6));

/** A face so near that there is room to work on its nose. */
export const face: NodeSpec = node(
  'roleNode',
  {
    id: 'roleNode',
    at: [0, -15],
    size: [720, 760],
    scale: 0.57,
    with: feelings(),
  },
  [
    near('behind', 112, ['body', 'head', 'flush', 'hairFront']),
    picture('band', { at: [0, 112 + 2 * lies('headband').at[1]], scale: 2 }),
    picture('nose', { at: [0, -19] }),
    near('aboveNose', 186, ['eyes', 'eyesShut', 'brows']),
    near('belowNose', 104, ['mouth']),
    layer('ticket3', 'flush', [420, 280], { at: work, unit: 1 }),
    layer('ticket2', 'freckles', [330, 220], { at: work, unit: 2.75 }),
    layer('ticket1', 'grains', [330, 220], { at: work, unit: 2.75 }),
    ...blackheads,
    layer('ticket6', 'cream', [330, 220], { at: work, unit: 1.375, wiped: false }),
    layer('ticket4', 'swelling', [150, 150], { at: sore, unit: 2.5 }),
    pimple(sore),
    layer('ticket5', 'dab', [132, 132], { at: sore, unit: 2.2, wiped: false }),
  ],
);
