import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { lies, liesOpposite } from '../../../art/face/places';
import { faceParts, feelings, onBothSides, paintedLips, tears } from '../../gameform/care/scene';
import { ticket } from '../../gameform/tools/scene';

const hair = lies('hairFront');
const lenses = [lies, liesOpposite].map((at, index) => picture('美瞳', { ...at('iris'), shows: 'lensPiece', id: `lens${index}` }));

const parts = faceParts({
  only: ['hairBack', 'body', 'head', 'flush', 'nose', 'eyes', 'eyesShut', 'brows', 'mouth'],
  over: {
    hairBack: [ticket('凌乱头发后ticket', { ...lies('hairBack'), wiped: true, edge: 'hair', hidden: true }, [picture('messyBehind')])],
    body: [picture('旧衣服', { shows: 'jumper', hidden: true, ...lies('body') })],
    head: [
      picture('瘦脸', { shows: 'roundHead', hidden: true, ...lies('head') }),
      picture('freckles', lies('skin')),
      ticket('卸妆脸ticket', { ...lies('skin'), wiped: true }, [picture('makeUp')]),
    ],
    irises: lenses,
    eyes: [node('假睫毛', {}, onBothSides('睫毛', { shows: 'lash', at: [-111, 17] }))],
    mouth: [paintedLips('口红ticket', { wiped: true })],
  },
});

/** As she came from the gala. */
export const starlet = (at: Place, scale: number): NodeSpec =>
  node(
    'roleNode',
    {
      id: 'roleNode',
      at,
      scale,
      size: [424, 440],
      with: feelings({ feels: 'proud', eyes: ['#irisLeft', '#irisRight', '#lens0', '#lens1'] }),
    },
    [
      ...parts,
      picture('村姑头发', { shows: 'plaits', ...hair, hidden: true }),
      ticket('凌乱头发ticket', { ...hair, wiped: true, edge: 'hair', hidden: true }, [picture('messy')]),
      picture('瘦脸贴左', { shows: 'strip', at: [-176, -88], angle: 14 }),
      picture('瘦脸贴右', { shows: 'strip', at: [176, -88], angle: -14 }),
      picture('头发', { shows: 'hairFront', ...hair }),
      picture('旧头饰', { shows: 'kerchief', at: [0, 138], hidden: true }),
      node('首饰', {}, [
        picture('项链', { shows: 'necklace', at: [0, -322] }),
        ...onBothSides('耳环', { shows: 'earring', at: [-206, -92] }),
        picture('头饰2', { shows: 'feather', at: [150, 252], angle: -34 }),
        picture('头饰3', { shows: 'comb', at: [0, 218] }),
        picture('头饰1', { shows: 'clip', at: [-136, 186], angle: 16 }),
        picture('头饰4', { shows: 'rose', at: [142, 168] }),
      ]),
      tears('眼泪'),
    ],
  );
