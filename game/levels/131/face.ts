import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { lies, type Part } from '../../../art/face/places';
import { faceParts, feelings, onBothSides } from '../../gameform/care/scene';
import { ticket } from '../../gameform/tools/scene';

const painted = (name: string, where: Part, shows: string): NodeSpec => ticket(name, lies(where), [picture(shows)]);
const wiped = (name: string, where: Part, shows: string, edge?: 'hair'): NodeSpec =>
  ticket(name, { ...lies(where), wiped: true, edge }, [picture(shows)]);
const strip = (name: string, at: Place, angle: number): NodeSpec => picture(name, { shows: 'strip', at, angle, hidden: true });

const onSkin: NodeSpec[] = [
  picture('sunburn', lies('skin')),
  picture('eyeBags', lies('eyeBags')),
  painted('遮瑕ticket', 'eyeBags', 'concealed'),
  painted('粉底液ticket', 'skin', 'even'),
  wiped('脏污渍ticket', 'skin', 'tar'),
  ...onBothSides(['胶带皮肤左', '胶带皮肤右'], { shows: 'sagging', at: [-120, -145] }),
  ...onBothSides('oldBrow', { shows: 'browSinged', ...lies('brow') }),
  ticket('眉毛ticket', lies('brows'), onBothSides('browFull', { at: [lies('brow').at[0], 0] })),
];

const onLips: NodeSpec[] = [
  picture('chapped', { ...lies('mouth'), hidden: true }),
  painted('嘴ticket', 'mouth', 'balm'),
  node('grin', lies('mouth'), [
    picture('white', { shows: 'grin' }),
    ticket('牙齿ticket', { size: lies('mouth').size, wiped: true }, [picture('coconut')]),
  ]),
];

const parts = faceParts({
  only: ['hairBack', 'body', 'head', 'flush', 'nose', 'eyes', 'eyesShut', 'mouth', 'hairFront'],
  over: {
    body: [picture('衣服', { shows: 'shirt', hidden: true, ...lies('body') })],
    head: onSkin,
    eyes: onBothSides(['胶带眼睛左开', '胶带眼睛右开'], { shows: 'heavyLid', ...lies('heavyLid') }),
    mouth: onLips,
    hairFront: [
      wiped('剪头发ticket', 'hairFront', 'rough', 'hair'),
      wiped('头发ticket', 'hairFront', 'longHair', 'hair'),
      wiped('胡子ticket', 'beard', 'longBeard', 'hair'),
      strip('胶带左', [-176, -84], 66),
      strip('胶带右', [176, -84], -66),
      strip('胶带眼睛左', [-190, 30], 40),
      strip('胶带眼睛右', [190, 30], -40),
      picture('帽子', { shows: 'cap', at: [0, 230], hidden: true }),
    ],
  },
});

/** A castaway, as he came aboard. */
export const face = (at: Place, scale: number): NodeSpec =>
  node('roleNode', { id: 'roleNode', at, scale, size: [424, 440], with: feelings() }, parts);
