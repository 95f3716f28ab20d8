import { bilingual } from '../core/windows/parts';

const title = { size: 36, color: '#ffffff', rim: { color: '#b8483f', width: 3 }, maxWidth: 330 };
const message = { size: 34, color: '#7a4a2a', maxWidth: 520 };

/** Everything that the game screen's windows say. */
export const texts = {
  ...bilingual(
    {
      'time-up': { en: 'Time is up!', ft: '時間到了！' },
      'keep-going': { en: 'Oops!', ft: '哎呀！' },
      'hint-title': { en: 'Hint', ft: '提示' },
      'one-more': { en: 'Need help?', ft: '需要幫忙嗎？' },
      'one-life': { en: 'One more try?', ft: '再試一次？' },
      'share-title': { en: 'Well done!', ft: '做得好！' },
      'button-more-time': { en: '+60 s', ft: '+60 秒' },
      'button-revive': { en: 'Go on', ft: '繼續' },
      'button-easier': { en: 'Easier', ft: '降低難度' },
      'button-life': { en: 'Extra try', ft: '額外機會' },
      'button-share': { en: 'Share', ft: '分享' },
    },
    title,
  ),
  ...bilingual(
    {
      'ask-more-time': { en: 'One more minute?', ft: '要不要再來一分鐘？' },
      'ask-revive': { en: 'That was not quite right. Keep going?', ft: '剛才弄錯了，要繼續嗎？' },
      'ask-easier': { en: 'Watch a video to make it easier', ft: '看影片降低難度' },
      'ask-life': { en: 'Watch a video for an extra try', ft: '看影片獲得額外機會' },
      'ask-share': { en: 'Show your friends how you did it', ft: '把過程分享給朋友' },
    },
    message,
  ),
};
