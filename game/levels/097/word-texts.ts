/** A word to find: how it is written, what it means, its picture and its colour. */
export interface Word {
  ft: string;
  en: string;
  icon: string;
  colour: number;
}

/** All letters differ: each word lies in the grid once, and nobody can use up another one's. */
export const words: readonly Word[] = [
  { ft: '向日葵', en: 'sunflower', icon: 'sunflower', colour: 0xb4a4f1 },
  { ft: '小提琴', en: 'violin', icon: 'violin', colour: 0x8bce81 },
  { ft: '貓頭鷹', en: 'owl', icon: 'owl', colour: 0xfeb773 },
  { ft: '長頸鹿', en: 'giraffe', icon: 'giraffe', colour: 0xb29ffe },
  { ft: '冰淇淋', en: 'ice cream', icon: 'soft-ice-cream', colour: 0xffef79 },
  { ft: '香蕉', en: 'banana', icon: 'banana', colour: 0x95f3fe },
  { ft: '腳踏車', en: 'bicycle', icon: 'bicycle', colour: 0xe4fe73 },
  { ft: '摩天輪', en: 'big wheel', icon: 'ferris-wheel', colour: 0xf4fec4 },
  { ft: '三明治', en: 'sandwich', icon: 'sandwich', colour: 0x95f3fe },
  { ft: '巧克力', en: 'chocolate', icon: 'chocolate-bar', colour: 0xf9908a },
  { ft: '望遠鏡', en: 'telescope', icon: 'telescope', colour: 0x8bce81 },
  { ft: '紅蘿蔔', en: 'carrot', icon: 'carrot', colour: 0xe4fe73 },
  { ft: '花椰菜', en: 'broccoli', icon: 'broccoli', colour: 0xf9908a },
  { ft: '北極熊', en: 'polar bear', icon: 'polar-bear', colour: 0xffef79 },
  { ft: '企鵝', en: 'penguin', icon: 'penguin', colour: 0x91cffe },
  { ft: '機器人', en: 'robot', icon: 'robot', colour: 0xf1adfe },
  { ft: '草莓', en: 'strawberry', icon: 'strawberry', colour: 0xe4fe73 },
  { ft: '獨角獸', en: 'unicorn', icon: 'unicorn', colour: 0xf9908a },
  { ft: '彩虹', en: 'rainbow', icon: 'rainbow', colour: 0x95f3fe },
  { ft: '降落傘', en: 'parachute', icon: 'parachute', colour: 0xe4fe73 },
  { ft: '奇異果', en: 'kiwi', icon: 'kiwi-fruit', colour: 0xfeb773 },
  { ft: '蝸牛', en: 'snail', icon: 'snail', colour: 0xf1adfe },
  { ft: '聖誕樹', en: 'Christmas\ntree', icon: 'christmas-tree', colour: 0xb29ffe },
  { ft: '蝴蝶結', en: 'bow', icon: 'ribbon', colour: 0xfbd5d7 },
  { ft: '鑰匙', en: 'key', icon: 'key', colour: 0xfeb773 },
  { ft: '高跟鞋', en: 'high heel', icon: 'high-heeled-shoe', colour: 0xf4fec4 },
];
