import { ASIDE } from '../core/windows/cat-window';
import { bilingual } from '../core/windows/parts';

const title = { size: 38, color: '#ffffff', rim: { color: '#b8483f', width: 3 }, maxWidth: 300 };

/** Everything that the game screen's windows say. */
export const texts = {
  ...bilingual(
    {
      'time-up': { en: "Time's up!", ft: '時間到了！' },
      'keep-going': { en: 'Oops!', ft: '哎呀！' },
      'hint-title': { en: 'Hint', ft: '提示' },
      'one-life': { en: 'One more try?', ft: '再試一次？' },
      'share-title': { en: 'Well done!', ft: '做得好！' },
    },
    title,
  ),
  ...bilingual(
    {
      'button-more-time': { en: '+60 s', ft: '+60 秒' },
      'button-more': { en: 'More time', ft: '加時間' },
      'button-revive': { en: 'Keep going', ft: '繼續' },
      'button-life': { en: 'Extra try', ft: '多一次' },
      'button-share': { en: 'Share', ft: '分享' },
    },
    { ...title, size: 42, maxWidth: 186 },
  ),
  ...bilingual(
    {
      'ask-more-time': { en: 'Just one more\nminute?', ft: '再一分鐘\n就好？' },
      'ask-revive': { en: "That wasn't it.\nKeep going?", ft: '不是這樣喔，\n要繼續嗎？' },
      'ask-30-s': { en: 'Half a minute more?', ft: '再來半分鐘？' },
      'ask-60-s': { en: "One more minute?\nI'll play fewer tricks!", ft: '再來一分鐘？\n我少搗蛋一點！' },
      'ask-life': { en: 'One video brings\nan extra try', ft: '看一部影片，\n多一次機會' },
      'ask-share': { en: 'Show your friends\nhow you did it', ft: '讓朋友看看\n你怎麼辦到的' },
    },
    ASIDE,
  ),
  ...bilingual(
    { 'plus-30-s': { en: '+30 s', ft: '+30 秒' }, 'plus-60-s': { en: '+60 s', ft: '+60 秒' } },
    { size: 66, color: ['#ff9d7e', '#f2675c'], rim: { color: '#fffdf8', width: 4 } },
  ),
};
