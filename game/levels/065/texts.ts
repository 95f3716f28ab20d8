import { bilingual } from '../../core/windows/parts';

/** What orders ask for, by number. */
export const texts = bilingual(
  {
    'good-1': { en: 'Strawberry', ft: '草莓' },
    'good-2': { en: 'Chocolate', ft: '巧克力' },
    'good-3': { en: 'Blueberry', ft: '藍莓' },
    'good-4': { en: 'Mango', ft: '芒果' },
    'good-6': { en: 'Sweet rice', ft: '酒釀' },
    'good-7': { en: 'Cola', ft: '可樂' },
    'good-8': { en: 'Lemonade', ft: '檸檬汽水' },
    'good-9': { en: 'Choc drops', ft: '巧克力豆' },
    'good-10': { en: 'Rainbow', ft: '彩虹豆' },
  },
  { size: 34, color: '#7a4a2a', maxWidth: 150 },
);
