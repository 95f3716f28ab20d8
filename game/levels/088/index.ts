import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { level88 } from './scene';

const onPlate = { size: 30, color: '#ffffff', maxWidth: 140 };

export default {
  entities: [level88],
  texts: {
    ...bilingual({ 'shop-name': { en: 'Cat Snack\nShop', ft: '喵喵\n雜貨店' } }, { size: 36, color: '#a8522a', maxWidth: 190 }),
    ...bilingual({ shut: { en: 'Closed', ft: '準備中' }, open: { en: 'Open!', ft: '營業中' } }, onPlate),
  },
} satisfies BundleContent;
