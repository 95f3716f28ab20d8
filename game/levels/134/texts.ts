import { bilingual } from '../../core/windows/parts';

const brown = { size: 40, color: '#7a4a2a', maxWidth: 760 };

export const texts = bilingual(
  {
    which: { en: 'Grandma wants the one\nwith fat leaves and red stems', ft: '奶奶要的那一種，\n葉子胖胖的，莖紅紅的' },
    shepherdsPurse: { en: "Shepherd's purse", ft: '薺菜' },
    purslane: { en: 'Purslane', ft: '馬齒莧' },
    same: { en: "You haven't\nchanged a bit!", ft: '妳呀，\n一點都沒變！' },
  },
  brown,
);
