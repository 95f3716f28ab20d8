import { ASIDE } from '../../core/windows/cat-window';
import { bilingual } from '../../core/windows/parts';

export const texts = {
  ...bilingual(
    {
      undo: { en: 'Undo', ft: '退一步' },
      shuffle: { en: 'Shuffle', ft: '洗牌' },
      room: { en: 'More room', ft: '騰出空位' },
      magnet: { en: 'Magnet', ft: '磁鐵' },
      'rack-full': { en: 'No room left!', ft: '滿了！' },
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
      'ask-undo': { en: 'I put your last tile\nback on the mat', ft: '最後拿的那一塊\n放回原位' },
      'ask-shuffle': { en: 'I mix up all the tiles\non the mat', ft: '我把墊子上的方塊\n全部打亂' },
      'ask-room': { en: 'I put three tiles\naside for later', ft: '我從架上拿走三塊，\n等一下再用' },
      'ask-magnet': { en: 'Got two the same?\nI fetch the third', ft: '有兩塊一樣的，\n我就去找第三塊' },
      'ask-revive': { en: 'Shall I put three\ntiles aside?', ft: '要不要我\n先拿走三塊？' },
    },
    ASIDE,
  ),
};
