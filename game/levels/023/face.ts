import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { faceParts, feelings, type FacePart } from '../../gameform/care/scene';
import { pimple } from '../../gameform/care/spots';
import { layer, ticket } from '../../gameform/tools/scene';
import { DABS, HEAD, SIZE } from './size';

/** From the middle of the nose: the lower half of the face, and what nobody could see under the beard. */
const jaw = [0, -70] as const;
const sore = [100, -128] as const;
/** Small layers are shown large: their brushes are as broad as a fingertip then. */
const dab = (name: string, shows: string, scale: number, wiped = false): NodeSpec =>
  ticket(name, { at: sore, size: [60, 60], scale: scale * DABS, wiped }, [picture(shows, { size: [60, 60] })]);
const lies = ([x, y]: Place, [middleX, middleY]: Place) => [x - middleX, y - middleY] as const;

const some = (name: string, only: readonly FacePart[]): NodeSpec => node(name, { at: [0, HEAD], scale: SIZE }, faceParts({ only }));

/** A man with a beard, from the skin upwards: what is lathered on, stubble, the short beard and the long one. */
export const face = (at: Place): NodeSpec =>
  node('roleNode', { id: 'roleNode', at, size: [460, 480], with: feelings() }, [
    some('behind', ['body', 'head', 'flush']),
    // Bare skin, as high as the face and not as broad as the beard: a razor comes from below.
    node('脸部', { at: [0, 0], size: [360, 440] }),
    ticket('ticket7', { at: [0, 10], size: [380, 400], edge: 'foam' }, [picture('washed', { at: [0, 10] })]),
    layer('dew', 'dew', [400, 400], { wiped: false }),
    some('features', ['eyes', 'eyesShut', 'brows', 'mouth']),
    dab('ticket6', 'swelling', 2.5, true),
    { ...pimple(sore), options: { ...pimple(sore).options, scale: DABS } },
    dab('ticket5', 'dab', 2.2),
    ticket('ticket1', { at: jaw, size: [440, 300], wiped: true, edge: 'film' }, [picture('stubble', { at: lies([0, -60], jaw) })]),
    ticket('ticket2', { at: jaw, size: [440, 300], edge: 'foam' }, [picture('shaving', { at: lies([0, 20], jaw) })]),
    ticket('ticket3', { at: jaw, size: [440, 300], wiped: true, edge: 'hair' }, [picture('short', { at: lies([0, -145], jaw) })]),
    ticket('ticket4', { at: [0, -130], size: [440, 400], wiped: true, edge: 'hair' }, [
      picture('wild', { at: lies([0, -145], [0, -130]) }),
    ]),
    some('before', ['nose', 'hairFront']),
  ]);
