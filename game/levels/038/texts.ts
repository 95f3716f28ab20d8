import { bilingual } from '../../core/windows/parts';

const ink = { size: 42, color: '#7a4a2a', maxWidth: 186 };

export const texts = {
  ...bilingual(
    {
      'milk-tea': { en: 'Milk tea', ft: '奶茶' },
      'less-sugar': { en: 'Less sugar', ft: '少糖' },
      'half-sugar': { en: 'Half sugar', ft: '半糖' },
      'less-ice': { en: 'Less ice', ft: '少冰' },
      'normal-ice': { en: 'Regular ice', ft: '正常冰' },
    },
    ink,
  ),
  ...bilingual(
    { black: { en: 'Black', ft: '紅茶' }, green: { en: 'Green', ft: '綠茶' }, oolong: { en: 'Oolong', ft: '烏龍茶' } },
    { size: 27, color: '#7a4a2a', maxWidth: 76 },
  ),
  ...bilingual({ 'shop-name': { en: 'Meow Tea', ft: '喵喵茶飲' } }, { size: 78, color: '#e2573f', maxWidth: 350 }),
  ...bilingual({ 'new-order': { en: 'New order!', ft: '新訂單！' } }, { size: 38, color: '#7a4a2a', maxWidth: 210 }),
};
