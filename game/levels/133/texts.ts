import { bilingual } from '../../core/windows/parts';

/** What customers say to each recipe: their order, and what they think when it is right, or when something is missing. */
export const said = bilingual(
  {
    'order-0': { en: 'A simple one,\nplease. With\nten eggs!', ft: '簡單的就好，\n但是要十顆蛋！' },
    'order-1': { en: "I'm starving!\nTwo sausages,\nplease!", ft: '我沒吃早餐，\n要兩條香腸！' },
    'order-2': { en: 'All the meat\nyou have,\nplease!', ft: '有肉都加，\n越多越好！' },
    'order-3': { en: "Make it hot,\nor I won't\npay!", ft: '要很辣很辣，\n不辣不付錢！' },
    'order-4': { en: "The Emperor's\nPancake,\nplease!", ft: '來一份\n皇帝煎餅，\n全部都要！' },
    'right-0': { en: 'Ten eggs!\nI could\nhug you!', ft: '真的有十顆蛋！\n好想抱抱你！' },
    'right-1': { en: 'Two sausages!\nYou saved\nmy day!', ft: '兩條香腸！\n今天有力氣了' },
    'right-2': { en: 'So much meat!\nYou know\nme well!', ft: '滿滿都是肉，\n你真懂我！' },
    'right-3': { en: 'Hot! Hot! Hot!\nKeep the\nchange!', ft: '好辣！好辣！\n不用找錢了' },
    'right-4': { en: 'So this is how\nan emperor\nfeels!', ft: '原來當皇帝\n是這種感覺！' },
    'wrong-0': { en: "All those eggs,\nbut what's\nmissing?", ft: '蛋是很多，\n可是少了什麼？' },
    'wrong-1': { en: "Hm, I'm still\nhungry. Wasn't\nthere more?", ft: '嗯，還是好餓。\n是不是少放了？' },
    'wrong-2': { en: "It's a bit\nempty in here,\nisn't it?", ft: '裡面好像\n有點空空的？' },
    'wrong-3': { en: "It's hot, yes.\nBut where's\nthe rest?", ft: '辣是很辣，\n其他的料呢？' },
    'wrong-4': { en: 'An emperor\nwould ask for\nthe rest …', ft: '皇帝會問：\n剩下的料呢？' },
  },
  { size: 30, color: '#7a4a2a', maxWidth: 330 },
);
