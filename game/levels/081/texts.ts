import { ASIDE } from '../../core/windows/cat-window';
import { bilingual } from '../../core/windows/parts';
import { lines } from './line-texts';

export const texts = {
  ...bilingual(
    { 'drama-title': { en: 'One Fish Apart', ft: '一條魚的距離' } },
    { size: 60, color: ['#fff7d8', '#ffd166'], rim: { color: '#4a2a5a', width: 5 }, maxWidth: 460 },
  ),
  ...bilingual(
    {
      starring: { en: 'With Snow and Smoky', ft: '主演：小雪、阿煙' },
      episode: { en: 'Episode 99: the last tears', ft: '第 99 集：最後的眼淚' },
      nobody: { en: 'No fish was left uneaten', ft: '拍攝時沒有浪費任何一條魚' },
    },
    { size: 26, color: '#ffffff', maxWidth: 440 },
  ),
  ...bilingual(
    {
      task: { en: 'Switch on the TV, then put the famous lines together', ft: '打開電視，看圖接台詞' },
      ...Object.fromEntries(lines.map(({ en, scene }, index) => [`meaning${index}`, { en: `“${en}”`, ft: scene.ft }])),
    },
    { size: 42, color: '#fffaf0', rim: { color: '#8a4a2a', width: 5 }, maxWidth: 1120 },
  ),
  ...bilingual(
    { passed: { en: 'My verdict', ft: '本喵影評' }, ok: { en: 'OK', ft: '確定' } },
    { size: 40, color: '#ffffff', rim: { color: '#b8483f', width: 3 }, maxWidth: 300 },
  ),
  ...bilingual({ score: { en: 'Score', ft: '總分' } }, { size: 28, color: '#7a4a2a' }),
  ...bilingual(
    {
      loved: { en: 'I cried nine times.\nTen, at the fish!', ft: '我哭了九次，\n魚出來那次算兩次！' },
      liked: { en: 'Quite moving.\nNeeds more fish', ft: '滿感人的，\n就是魚太少' },
      slept: { en: 'I slept through\nhalf of it too', ft: '沒關係，\n本喵也睡了一半' },
    },
    { ...ASIDE, size: 34 },
  ),
};
