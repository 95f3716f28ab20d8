import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { sprinkle } from '../../gameform/tools/jets';
import { level135 } from './scene';

const reliefStyle = { size: 64, color: '#f2675c', rim: { color: '#ffffff', width: 5 }, maxWidth: 350 };

export default {
  entities: [level135, sprinkle('level135Niba', [0x9a6a44, 0xb98a5e, 0x7a4e30])],
  texts: bilingual({ relief: { en: 'Aaaahh…', ft: '呼～' } }, reliefStyle),
  sounds: pick('毛巾热敷', '搓泥', '涂抹膏体', '涂抹液体', '橄榄油', '烫红', '时钟', '叮', '啵', '滴出精油', '推拿', '松口气'),
} satisfies BundleContent;
