import { frame, part, picture, the, type NodeRef, type NodeSpec, type PartSpec } from '../../../engine';
import { Face } from './face';
import { Gaze } from './gaze';
import { Lids } from './lids';

const BLINK = ['texture/半闭眼', 'texture/闭眼', 'texture/半闭眼'];

/** Eyes, brows and mouth around the middle of the nose; 1 is a face from so near that it fills the screen. */
export const features = (size = 1): NodeSpec[] => {
  const at = (x: number, y: number) => [x * size, y * size] as const;
  return [
    picture('brows', { at: at(0, 262) }),
    picture('eyes', { id: 'eyes', at: at(0, 165) }, [
      picture('iris', { id: 'left', at: at(-152, -12) }),
      picture('iris', { id: 'right', at: at(152, -12) }),
    ]),
    picture('眼睛', {
      id: 'lids',
      shows: 'texture/半闭眼',
      at: at(0, 165),
      hidden: true,
      with: [part(Lids, { open: '#eyes', looks: BLINK.map(frame), shut: frame('texture/闭眼') })],
    }),
    picture('mouth', { id: 'mouth', at: at(0, -208) }),
  ];
};

/** They follow what the player does, and show how that feels. */
export const feelings = (size = 1, eyes: readonly NodeRef[] = ['#left', '#right']): PartSpec[] => [
  part(Face, {
    lids: the(Lids, '#lids'),
    mouth: '#mouth',
    calm: frame('mouth'),
    glad: frame('mouthGlad'),
    startled: frame('mouthOh'),
    delighted: frame('mouthLaugh'),
  }),
  part(Gaze, { view: '#view', eyes: [...eyes], reach: 22 * size }),
];
