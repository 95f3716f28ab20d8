import { label, part, picture, the, Label, type Prefab } from '../../../engine';
import { tips } from '../windows/tips';

/** Its root is the bubble itself, which grows with the text. */
export const tipsPrefab: Prefab = {
  name: 'tips',
  bundle: '',
  root: picture(
    'tips',
    { shows: 'tip-bubble', size: [412, 120], insets: [28, 28, 28, 28], with: [part(tips, { img: '#tail', lab: the(Label, '#lab') })] },
    [picture('tip-tail', { id: 'tail', at: [0, -65] }), label('lab', { id: 'lab', fontSize: 30, size: [372, 0], overflow: 'wrap' })],
  ),
};
