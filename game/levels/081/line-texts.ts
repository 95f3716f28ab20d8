/** A line of the drama, what it means, and what one sees while it is said. */
interface Line {
  ft: string;
  en: string;
  scene: { en: string; ft: string };
  voice: 'lowVoice3' | 'highVoice3';
}

/** "One Fish Apart", the last episode. Letters come in pairs. */
export const lines: readonly Line[] = [
  {
    ft: '你偷吃我的魚卻還說你愛我',
    en: 'You ate my fish, and still you say you love me!',
    scene: { en: 'The bone', ft: '第一幕：桌上的魚骨頭' },
    voice: 'highVoice3',
  },
  {
    ft: '這扇門我抓了整整三年',
    en: 'I have scratched at this door for three whole years.',
    scene: { en: 'The door', ft: '第二幕：打不開的門' },
    voice: 'lowVoice3',
  },
  { ft: '紙箱只有一個', en: 'There is only one box.', scene: { en: 'The box', ft: '第三幕：兩隻貓，一個箱子' }, voice: 'highVoice3' },
  { ft: '月亮不是罐頭', en: 'The moon is not a tin of tuna.', scene: { en: 'The moon', ft: '第四幕：屋頂上的月亮' }, voice: 'lowVoice3' },
  {
    ft: '別走我的碗還是半空的',
    en: "Don't go! My bowl is half empty.",
    scene: { en: 'The farewell', ft: '第五幕：門口的行李' },
    voice: 'highVoice3',
  },
  { ft: '下輩子換我養你吧', en: 'In my next life, let me feed you.', scene: { en: 'The sunset', ft: '第六幕：夕陽' }, voice: 'lowVoice3' },
];

export const PAIR = 2;
