import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { level80 } from './scene';

const said = { size: 34, color: '#7a4a2a', maxWidth: 340 };

export default {
  entities: [level80],
  texts: bilingual({ 'my-treat': { en: 'Fill my shelves,\nand drinks are on me!', ft: '把酒櫃擺滿，\n我請大家喝一杯！' } }, said),
  sounds: pick('highVoice3'),
} satisfies BundleContent;
