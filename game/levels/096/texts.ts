import { ASIDE } from '../../core/windows/cat-window';
import { bilingual } from '../../core/windows/parts';

export const texts = {
  ...bilingual(
    {
      undo: { en: 'One back', ft: '退一步' },
      shuffle: { en: 'Shuffle', ft: '洗牌' },
      room: { en: 'More room', ft: '騰出空位' },
      magnet: { en: 'Magnet', ft: '磁鐵' },
      'rack-full': { en: 'All full!', ft: '滿了！' },
      skip: { en: 'Skip', ft: '跳過' },
    },
    { size: 38, color: '#ffffff', rim: { color: '#b8483f', width: 3 }, maxWidth: 300 },
  ),
  ...bilingual(
    { 'bring-it': { en: 'Yes, please', ft: '好啊' }, 'button-room': { en: 'Make room', ft: '騰位子' } },
    { size: 42, color: '#ffffff', rim: { color: '#b8483f', width: 3 }, maxWidth: 196 },
  ),
  ...bilingual(
    {
      'ask-undo': { en: 'Your last tile goes\nback to its place', ft: '最後拿的那一塊\n放回原位' },
      'ask-shuffle': { en: 'I whirl all tiles\non the mat around', ft: '我把墊子上的方塊\n全部攪一攪' },
      'ask-room': { en: 'Three tiles wait\nbeside the rack', ft: '架上三塊先放旁邊\n等一下再用' },
      'ask-magnet': { en: 'I fetch the third one\nfor two of a kind', ft: '有兩塊一樣的，\n我就去找第三塊' },
      'ask-revive': { en: 'Shall I put three\ntiles aside?', ft: '我把三塊方塊\n先放旁邊好嗎？' },
    },
    ASIDE,
  ),
};
