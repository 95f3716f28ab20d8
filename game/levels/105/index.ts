import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { level105 } from './scene';

export default {
  entities: [level105, shower('level105Jet', { from: [0, 0], to: [-30, 30] }, { width: 8 })],
  sounds: pick('冲牙', '吸管', '镊子夹', '戴美瞳'),
} satisfies BundleContent;
