import { bilingual } from '../../core/windows/parts';

const brown = { color: '#7a4a2a' };

export const texts = {
  ...bilingual(
    {
      'hello-0': { en: 'Easy! Just jump!', ft: '簡單！跳就對了！' },
      'hello-1': { en: 'I need a home.', ft: '我想要一個家。' },
      'hello-2': { en: 'Leave it to me!', ft: '這關交給我！' },
      'who-is-it': { en: 'Who is it?', ft: '誰呀？' },
      'come-in': { en: 'Do come in!', ft: '請進！' },
    },
    { size: 28, ...brown, maxWidth: 260 },
  ),
  ...bilingual({ 'jump-here': { en: 'JUMP!', ft: '跳！' } }, { size: 40, ...brown, maxWidth: 140 }),
  ...bilingual(
    {
      'find-home': { en: 'Find a home!', ft: '找一個家！' },
      'not-the-door': { en: 'Not that door.', ft: '不是那扇門。' },
      'taken-house': { en: 'Somebody lives there.', ft: '那裡有人住了。' },
      'hands-off': { en: 'Hands off!', ft: '手別癢！' },
    },
    { size: 44, ...brown, maxWidth: 500 },
  ),
  ...bilingual(
    {
      'tap-to-start': { en: 'Tap to start', ft: '點一下開始' },
      'tap-for-prize': { en: 'Tap for your prize!', ft: '點一下領獎！' },
      'you-lost': { en: 'Oh no! Try again?', ft: '糟了！再試一次？' },
    },
    { size: 40, color: '#f2675c', maxWidth: 440 },
  ),
};
