import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower, steam, warmAir } from '../../gameform/tools/jets';
import { bubbles } from '../../gameform/tools/level-bub';
import { bilingual } from '../../core/windows/parts';
import { level60 } from './scene';

const endStyle = { size: 54, color: '#ffffff', rim: { color: '#b8483f', width: 4 }, maxWidth: 400 };

/** The jets begin at the tools' tips, whatever the place at which the tools' rows hang them. */
export default {
  entities: [
    level60,
    bubbles('level60Bub', 0xffffff, 0xe6d9ff, 0xffdfeb),
    shower('level60Huasa', { from: [-50, -80], to: [-180, -260] }, { runs: [0xffffff, 0xe6cfae, 0xd8b48a] }),
    warmAir('level60Chuifengji'),
    steam('yundou_zhengqi', [282, 133]),
  ],
  texts: bilingual({ 'good-as-new': { en: 'Good as new!', ft: '煥然一新！' } }, endStyle),
  sounds: pick('熨斗', '洗衣液', '泡沫花洒'),
} satisfies BundleContent;
