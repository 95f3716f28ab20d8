import { bilingual } from '../../core/windows/parts';

const news = bilingual(
  { 'cat-news': { en: 'MEOW NEWS', ft: '喵喵新聞' } },
  { size: 30, color: '#ffffff', rim: { color: '#b8483f', width: 3 } },
);
const film = bilingual(
  { logo: { en: 'One Fish,\nTwo Hearts', ft: '一魚兩心' } },
  { size: 37, color: '#fff3c0', rim: { color: '#8a2f6a', width: 4 } },
);

export const texts = { ...news, ...film };
