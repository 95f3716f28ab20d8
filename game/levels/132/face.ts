import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { lies, liesOpposite, type Part } from '../../../art/face/places';
import { face, onBothSides } from '../../gameform/care/scene';
import { ticket } from '../../gameform/tools/scene';

const hair = (name: string, shows: string, wiped = false): NodeSpec =>
  ticket(name, { ...lies('hairFront'), wiped, edge: wiped ? 'hair' : undefined }, [picture(shows)]);
const brows = (shows: string): NodeSpec[] => onBothSides(shows, { at: [lies('brow').at[0], 0] });
const skin = (name: string, where: Part, shows: string): NodeSpec => ticket(name, { ...lies(where), wiped: true }, [picture(shows)]);

/** As he came off the stage. */
export const singer = (at: Place, scale: number): NodeSpec =>
  face('roleNode', {
    id: 'roleNode',
    at,
    scale,
    size: [424, 440],
    only: ['body', 'head', 'flush', 'nose', 'eyes', 'eyesShut', 'mouth'],
    over: {
      head: [
        skin('粉底ticket', 'skin', 'makeUp'),
        node('thinBrows', lies('brows'), brows('thinBrow')),
        ticket('眉毛ticket', lies('brows'), brows('fullBrow')),
      ],
      irises: [lies, liesOpposite].map((where) => picture('美瞳', { ...where('iris'), shows: 'lensPiece' })),
      mouth: [
        picture('胡子', { shows: 'beard', at: [0, -130], hidden: true }),
        hair('头发3ticket', 'quiff'),
        hair('头发2ticket', 'combed'),
        hair('头发1ticket', 'wild', true),
      ],
    },
  });
