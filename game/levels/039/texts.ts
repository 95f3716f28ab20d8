import { bilingual } from '../../core/windows/parts';

/** What the cat says of each part: its name, and what it is good for. */
const said = bilingual(
  {
    des1: { en: 'Camera:\nit sees everything', ft: '鏡頭：\n什麼都看得見' },
    des2: { en: "Main board:\neveryone's home,\nso it goes in first", ft: '主機板：\n大家的家，\n要先裝進去' },
    des3: { en: 'Battery:\nit keeps you awake', ft: '電池：\n讓手機有精神' },
    des4: { en: 'Charging board:\nfor the plug.\nGoes in early, too', ft: '充電小板：\n也要先裝進去' },
    des5: { en: 'Buzzer:\nbrrr, brrr!', ft: '震動馬達：\n嗡嗡嗡！' },
    des6: { en: 'Earpiece: it\nwhispers to you', ft: '聽筒：\n悄悄說給你聽' },
    des7: { en: 'Chip:\nthe clever part', ft: '晶片：\n最聰明的零件' },
    des8: { en: 'Shield:\nit covers the chip', ft: '防護蓋：\n蓋在晶片上' },
    des9: { en: 'Speaker:\nit sings for you', ft: '喇叭：\n唱歌給你聽' },
    des10: { en: 'Memory:\nit forgets nothing', ft: '記憶體：\n什麼都記得' },
    des14: { en: 'SIM card:\nslides in last,\nfrom the side', ft: 'SIM 卡：\n最後從側邊插入' },
    des15: { en: 'A fish biscuit?\nThrow it off\nthe screen!', ft: '小魚餅乾？\n丟到畫面外面去！' },
    des39: { en: 'A phone is ringing\nunderneath! Flick\nthis one away', ft: '下面還有手機在響！\n把這支丟出去' },
  },
  { size: 29, color: '#7a4a2a', maxWidth: 262 },
);
const greeting = bilingual({ hello: { en: 'Hello!', ft: '你好！' } }, { size: 56, color: '#ffffff', shadow: '#8a4a8a' });
/** On the old phone's display. */
const shown = bilingual(
  {
    unlock: { en: 'To unlock:', ft: '解鎖請按' },
    'kitty-calls': { en: 'Kitty calling', ft: '貓咪來電' },
    hungry: { en: 'Hungry!', ft: '我餓了！' },
  },
  { size: 32, color: '#2f4a24', maxWidth: 180 },
);

export const texts = { ...said, ...greeting, ...shown };
