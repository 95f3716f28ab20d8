import { bilingual } from '../../core/windows/parts';

/** What customers say to each recipe: their order, and what they think when it is right, or when something is missing. */
export const said = bilingual(
  {
    'order-0': { en: 'A simple one, please.\nWith ten eggs!', ft: '簡單的就好，\n但是要十顆蛋！' },
    'order-1': { en: 'I had no breakfast.\nTwo sausages!', ft: '我沒吃早餐，\n要兩條香腸！' },
    'order-2': { en: 'All the meat\nyou have, please!', ft: '有肉都加，\n越多越好！' },
    'order-3': { en: "Make it really hot,\nor I won't pay!", ft: '要很辣很辣，\n不辣不付錢！' },
    'order-4': { en: "The Emperor's\nPancake, please!", ft: '來一份皇帝煎餅，\n全部都要！' },
    'right-0': { en: 'Ten eggs!\nI could hug you!', ft: '真的有十顆蛋！\n好想抱抱你！' },
    'right-1': { en: 'Two sausages!\nYou saved my day', ft: '兩條香腸！\n今天有力氣了' },
    'right-2': { en: 'So much meat!\nYou know me well!', ft: '滿滿都是肉，\n你真懂我！' },
    'right-3': { en: 'Hot! Hot! Hot!\nKeep the change', ft: '好辣！好辣！\n不用找錢了' },
    'right-4': { en: 'So this is how\nan emperor feels!', ft: '原來當皇帝\n是這種感覺！' },
    'wrong-0': { en: "All those eggs,\nbut what's missing?", ft: '蛋是很多，\n可是少了什麼？' },
    'wrong-1': { en: "Hm, I'm still hungry.\nWasn't there more?", ft: '嗯，還是好餓。\n是不是少放了？' },
    'wrong-2': { en: "It's a bit empty\nin here, isn't it?", ft: '裡面好像\n有點空空的？' },
    'wrong-3': { en: "It's hot, yes.\nBut where's the rest?", ft: '辣是很辣，\n其他的料呢？' },
    'wrong-4': { en: 'An emperor would\nask for the rest…', ft: '皇帝會問：\n剩下的料呢？' },
  },
  { size: 30, color: '#7a4a2a', maxWidth: 330 },
);
