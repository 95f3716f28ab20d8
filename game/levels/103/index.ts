import { pick } from '../../../art/sounds';
import { node, part, Particles, prefab, type BundleContent, type Emission } from '../../../engine';
import { Bundles } from '../../core/resource/bundle-names';
import { levelEf } from '../../gameform/effects/level-ef';
import { level103 } from './scene';

const air: Emission = {
  shows: 'mist',
  burst: 12,
  life: [0.3, 0.55],
  speed: [120, 420],
  spread: 180,
  drag: 0.9,
  size: [0.8, 1.5],
  scale: [0.4, 1.5],
  opacity: [0.9, 0.7, 0],
};
const crumbs: Emission = {
  shows: 'crumb',
  burst: 14,
  life: [0.4, 0.8],
  speed: [160, 420],
  spread: 180,
  drag: 0.7,
  gravity: 300,
  size: [0.5, 1.1],
  spin: [-300, 300],
  opacity: [1, 1, 0],
};
/** A puff, and what it takes along. */
const puff = prefab('suixie', levelEf, {}, [node('air', { with: [part(Particles, { bundle: Bundles.gameform, emits: air })] })], {
  with: [part(Particles, { emits: crumbs })],
});

export default {
  entities: [level103, puff],
  sounds: pick('鸡毛掸子', '小刷子', '抹布', '刮刀', '拆键', '安键', '气', '戴美瞳'),
} satisfies BundleContent;
