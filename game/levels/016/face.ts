import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { lies } from '../../../art/face/places';
import { faceParts, feelings, type FacePart } from '../../gameform/care/scene';
import { blackhead, pimple } from '../../gameform/care/spots';
import { ticket } from '../../gameform/tools/scene';

/** From the middle of the nose. */
const work = [0, -14] as const;
const sore = [0, 218] as const;

/** From so near, eyes and mouth make room for the nose. */
const near = (name: string, y: number, only: readonly FacePart[]): NodeSpec => node(name, { at: [0, y], scale: 2 }, faceParts({ only }));

/** Layers are small and shown large: their brushes are as broad as a fingertip then. */
const layer = (name: string, at: Place, size: Place, scale: number, shows: string, wiped = false): NodeSpec =>
  ticket(name, { at, size, scale, wiped }, [picture(shows, { size })]);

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
    layer('ticket3', work, [420, 280], 1, 'flush', true),
    layer('ticket2', work, [120, 80], 2.75, 'freckles', true),
    layer('ticket1', work, [120, 80], 2.75, 'grains', true),
    ...blackheads,
    layer('ticket6', work, [240, 160], 1.375, 'cream'),
    layer('ticket4', sore, [60, 60], 2.5, 'swelling', true),
    pimple(sore),
    layer('ticket5', sore, [60, 60], 2.2, 'dab'),
  ],
);
