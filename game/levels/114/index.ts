import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { snips } from '../../gameform/care/snips';
import { shower, warmAir } from '../../gameform/tools/jets';
import { level114 } from './scene';

const style = { size: 44, color: '#7a4a2a', maxWidth: 180 };

export default {
  entities: [
    level114,
    snips('jianyangmao'),
    shower('level114Shui', { from: [-50, -80], to: [-180, -260] }, { runs: [0xffffff, 0xd8b48a, 0xb98356] }),
    warmAir('level114Feng'),
  ],
  texts: bilingual({ baa: { en: 'Baaa!', ft: '咩～' } }, style),
  sounds: pick('咩', '抖', '弹簧', '泡沫花洒', '挤沐浴露', '小刷子', '剪刀', '电动剃须刀'),
} satisfies BundleContent;
