import { bilingual } from '../../core/windows/parts';

/** On the bins. */
export const texts = bilingual(
  {
    recyclable: { en: 'Recycling', ft: '可回收物' },
    hazardous: { en: 'Toxic', ft: '有害垃圾' },
    'food-waste': { en: 'Food', ft: '廚餘垃圾' },
    'other-waste': { en: 'Other', ft: '其他垃圾' },
  },
  { size: 26, color: '#7a4a2a', maxWidth: 106 },
);
