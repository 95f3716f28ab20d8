import { bilingual } from '../../core/windows/parts';

/** On the bins. */
export const texts = bilingual(
  {
    recyclable: { en: 'Recycling', ft: '資源回收' },
    hazardous: { en: 'Toxic', ft: '有害垃圾' },
    'food-waste': { en: 'Compost', ft: '廚餘' },
    'other-waste': { en: 'Other', ft: '一般垃圾' },
  },
  { size: 26, color: '#7a4a2a', maxWidth: 106 },
);
