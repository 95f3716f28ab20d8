import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { dust } from '../../gameform/tools/jets';
import { level122 } from './scene';

const rubble = particleEffect('level122Dust', {
  shows: 'dust',
  burst: 16,
  rate: 0,
  duration: 0.1,
  life: [0.5, 1],
  speed: [80, 260],
  spread: 180,
  area: [300, 120],
  size: [0.8, 1.8],
  opacity: [0.8, 0],
  tint: 0xe8d3b0,
});

const style = { size: 30, color: '#7a4a2a', maxWidth: 290 };

export default {
  entities: [level122, rubble, dust('level122Saohui', [0xe8d3b0, 0xd0b388])],
  texts: bilingual({ 'before-cats': { en: '200 B.C. (Before Cats)', ft: '喵元前 200 年' } }, style),
  sounds: pick('打铁', '铲', '单打雷', '拍照'),
} satisfies BundleContent;
