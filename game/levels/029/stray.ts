import { figure, frame, node, part, picture, puppet, type NodeSpec, type Place } from '../../../engine';
import { rising, swing } from '../../../art/puppets/motion';
import { feelings } from '../../gameform/care/scene';
import { Lids } from '../../gameform/care/lids';
import { ticket } from '../../gameform/tools/scene';
import { wounds } from './wounds';

/** The middle of pictures that show all of it. */
const middle = [0, 253] as const;
const whole = { at: middle, size: [330, 500] } as const;
const fur = [0, 138] as const;
const from = (place: Place, [x, y]: Place): Place => [place[0] - x, place[1] - y];

/** It has eaten, looks up, and leans on whoever sits beside it. */
const trusting = puppet({
  bones: {
    body: { pivot: [0, 0], shows: 'strayBody', middle },
    bowl: { pivot: [0, 20], shows: '食物_8', middle: [0, 26], z: 3 },
    head: { pivot: [0, 240], shows: 'strayHead', middle: [0, 367], z: 2 },
    plaster: { on: 'head', pivot: [-58, 404], shows: 'plaster', angle: 24 },
    eyes: { on: 'head', pivot: [0, 336], shows: 'eyesGlad' },
    mouth: { on: 'head', pivot: [0, 258], shows: 'mouthGlad' },
  },
  animations: {
    eats: {
      seconds: 1.2,
      times: 1,
      then: 'trusts',
      bones: {
        head: {
          y: [
            [0, 0],
            [0.2, -112],
            [0.9, -112],
            [1.2, 0, rising],
          ],
          angle: [
            [0.2, 0],
            [0.35, 5],
            [0.5, -5],
            [0.65, 5],
            [0.8, -4],
            [0.95, 0],
          ],
        },
        mouth: {
          shows: [
            [0, 'mouthLaugh'],
            [0.35, 'mouthGlad'],
            [0.5, 'mouthLaugh'],
            [0.65, 'mouthGlad'],
            [0.8, 'mouthLaugh'],
          ],
        },
      },
    },
    trusts: {
      seconds: 3,
      bones: {
        body: {
          scaleY: swing(3, 1, 1.015, 2),
          angle: [
            [0, 0],
            [0.4, 3],
            [2.8, 3],
            [3, 3],
          ],
        },
        head: {
          angle: [
            [0, 0],
            [0.45, 15],
            [1.2, 11],
            [2, 16],
            [3, 15],
          ],
          x: [
            [0, 0],
            [0.45, -26],
            [3, -26],
          ],
          y: [
            [0, 0],
            [0.45, -8],
            [3, -8],
          ],
        },
        eyes: { shows: [[0, 'eyesGlad']] },
        mouth: {
          shows: [
            [0, 'mouthLaugh'],
            [0.5, 'mouthGlad'],
          ],
        },
      },
    },
  },
});

const blink = ['eyesShy', 'eyesClosed', 'eyesShy'].map(frame);
const face: NodeSpec[] = [
  picture('muzzle', { at: [0, 273] }),
  picture('eyes', { id: 'eyes', at: [0, 350] }, [
    picture('pupil', { id: 'left', at: [-50, -12] }),
    picture('pupil', { id: 'right', at: [50, -12] }),
  ]),
  picture('眼睛', {
    id: 'lids',
    shows: 'eyesShy',
    at: [0, 350],
    hidden: true,
    with: [part(Lids, { open: '#eyes', looks: blink, shut: frame('eyesShy') })],
  }),
  picture('mouth', { at: [0, 258] }),
];

/** Layers on a wound, from the scratch upwards. */
const wound = ({ at, leans }: (typeof wounds)[number], index: number): NodeSpec[] => {
  const layer = (kind: string, shows: string, wiped = false): NodeSpec =>
    ticket(`${kind}${index + 1}`, { at, size: [78, 78], wiped, edge: wiped ? 'mud' : 'film' }, [picture(shows, { size: [78, 78] })]);
  return [
    node(`伤口${index + 1}`, { at, size: [80, 80] }, [picture('scratch')]),
    layer('处理ticket', 'wet'),
    layer('伤口ticket', 'smudge', true),
    layer('修补ticket', 'gel'),
    layer('涂抹ticket', 'cream'),
    picture(`创口贴${index + 1}`, { shows: 'plaster', at, angle: leans, hidden: true }),
  ];
};

/** A stray that sits between its own feet, with all that has to be done for it. */
export const stray = (at: Place, scale: number): NodeSpec =>
  node('roleNode', { id: 'roleNode', at, scale, with: feelings({ reach: 7, eyes: ['#left', '#right'], lids: '#lids' }) }, [
    picture('mao1', { at: middle }),
    ticket('ticket2', { at: fur, size: [200, 190], wiped: true, edge: 'hair' }, [picture('mats', { at: from(middle, fur) })]),
    ...wounds.flatMap(wound),
    ticket('ticket1', { ...whole, wiped: true }, [picture('dirty')]),
    ticket('ticket6', { ...whole, edge: 'foam' }, [picture('foamy')]),
    ...face,
    // Food before its feet is as good as food before its nose.
    node('嘴部', { at: middle, size: [300, 520], hidden: true }, [picture('aim', { at: from([0, 262], middle), size: [120, 110] })]),
    figure('animMao', trusting, { hidden: true }),
  ]);
