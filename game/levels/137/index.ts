import { frame, part, prefab, Sprite, type BundleContent } from '../../../engine';
import { pick } from '../../../art/sounds';
import { bilingual } from '../../core/windows/parts';
import { level137Hammer } from './puff';
import { level137 } from './scene';

const onBoard = { size: 52, color: '#ffffff', rim: { color: '#7a3b1e', width: 4 } };
const onTile = { size: 54, color: '#d94a4a', maxWidth: 236 };

export default {
  entities: [level137, prefab('level137Hammer', level137Hammer, { spriArr: ['puff1', 'puff2'].map(frame) }, [], { with: [part(Sprite)] })],
  texts: {
    ...bilingual(
      { fluff: { en: 'Fluff it', ft: '彈棉花' }, times: { en: 'times!', ft: '次！' }, time: { en: 'time!', ft: '次！' } },
      onBoard,
    ),
    ...bilingual({ fifty: { en: '50', ft: '50' }, many: { en: '100 million', ft: '一億' }, one: { en: '1', ft: '1' } }, onTile),
  },
  sounds: pick('弹棉花1', '弹棉花2', '弹棉花咯', '点击', '贱笑', '推'),
} satisfies BundleContent;
