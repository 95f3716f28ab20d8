import { label, part, picture, the, Label, type Prefab } from '../../../engine';
import { tips } from '../windows/tips';

/** Its root is the bubble itself, which grows with the text. */
export const tipsPrefab: Prefab = {
  name: 'tips',
  bundle: '',
  root: picture('tips', { shows: 'panel', size: [360, 120], insets: [52, 52, 52, 52], with: [part(tips, { img: '#tail', lab: the(Label, '#text') })] }, [
    picture('tip-tail', { id: 'tail', at: [0, -65] }),
    label('text', { id: 'text', fontSize: 26, size: [290, 0], overflow: 'wrap' }),
  ]),
};
