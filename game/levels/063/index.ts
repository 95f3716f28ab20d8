import { pick } from '../../../art/sounds';
import type { BundleContent, Emission } from '../../../engine';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { level63 } from './scene';
import { texts } from './texts';

/** What a brush stirs up. */
const dust: Emission = {
  shows: 'dust',
  rate: 16,
  life: [0.4, 0.8],
  speed: [40, 130],
  angle: 90,
  spread: 80,
  area: [50, 20],
  size: [0.2, 0.5],
  scale: [0.5, 1.4],
  opacity: [0, 0.6, 0],
  tint: [0xd9cabb, 0xb5a696],
};

const sparks: Emission = {
  shows: 'sparkle',
  rate: 60,
  life: [0.15, 0.4],
  speed: [120, 360],
  spread: 180,
  gravity: 700,
  size: [0.3, 0.8],
  scale: [1, 0.2],
  tint: [0xffffff, 0xa9e6ff, 0xffe27a],
};

export default {
  entities: [level63, particleEffect('saohui', dust), particleEffect('dianhan', sparks)],
  texts,
  sounds: pick('电焊', '拍打', '雪花', '风扇开关', '新闻', '连续剧'),
} satisfies BundleContent;
