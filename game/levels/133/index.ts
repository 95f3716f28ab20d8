import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { sprinkle, steam } from '../../gameform/tools/jets';
import { level133 } from './scene';
import { said } from './texts';

export default {
  entities: [level133, steam('level133Steam', [0, 0]), sprinkle('level133Sesame', [0xfff6dc, 0xe9c98a, 0x3a2a26])],
  texts: { ...said, ...bilingual({ ready: { en: 'Ready!', ft: '完成！' } }, { size: 40, color: '#ffffff', maxWidth: 180 }) },
  sounds: pick(
    '倒茶',
    '推',
    '涂抹保湿霜',
    '倒粉状',
    '炒菜',
    '打鸡蛋',
    '点点点',
    '正确',
    '翻书',
    '咀嚼',
    'lowVoice3',
    'middleVoice3',
    'highVoice3',
  ),
} satisfies BundleContent;
