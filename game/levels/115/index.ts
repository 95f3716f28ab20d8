import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { shower } from '../../gameform/tools/jets';
import { level115 } from './scene';

const style = { size: 40, color: '#ffffff', rim: { color: '#b8483f', width: 4 }, maxWidth: 540 };

export default {
  entities: [level115, shower('level115Shui', { from: [62, 20], to: [0, 0] }, { strength: 2, width: 20 })],
  texts: bilingual({ fairest: { en: 'The fairest of them all!', ft: '好一個閉月羞花、沉魚落雁的絕世美人兒～' } }, style),
  sounds: pick('磨砂纸'),
} satisfies BundleContent;
