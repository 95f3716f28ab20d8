import type { TextPicture } from '../../engine';
import { ASIDE } from '../core/windows/cat-window';
import { bilingual } from '../core/windows/parts';
import { levelNames } from '../sheets/names';
import { homeTexts } from './home/texts';

const BROWN = '#7a4a2a';
const onButton = { size: 40, color: '#ffffff', rim: { color: '#c2463f', width: 3 } };
const onRibbon = { size: 36, color: '#ffffff', rim: { color: '#b8483f', width: 3 }, maxWidth: 330 };

const cardNames = Object.fromEntries(Object.entries(levelNames).map(([level, name]) => [`levelSelect/imgName${level}`, name]));

const groupNames = [
  { en: 'Relax', ft: '舒壓' },
  { en: 'Storage', ft: '收納' },
  { en: 'Puzzles', ft: '燒腦' },
  { en: 'Crafts', ft: '手作' },
  { en: 'VIP' },
  { en: 'New', ft: '新關' },
];

/** Everything that the home screen, the lists and their windows say in pictures. */
export const texts: Record<string, TextPicture> = {
  ...homeTexts,
  ...bilingual(
    {
      ...cardNames,
      'levelSelect/imgName999': { en: 'Coming soon', ft: '敬請期待' },
      'levelSelect/imgName9999': { en: 'More, please!', ft: '看影片許願' },
    },
    { size: 30, color: BROWN, maxWidth: 236 },
  ),
  ...Object.fromEntries(
    groupNames.map(({ en, ft = '' }, index) => [
      `texture/modelSelect/imgName${index + 1}`,
      { text: `${en}\n${ft}`.trim(), size: 28, color: BROWN },
    ]),
  ),
  ...bilingual(
    {
      'new-levels': { en: 'New levels', ft: '全新關卡' },
      'button-unlock': { en: 'Unlock', ft: '解鎖' },
      'button-watch': { en: 'Watch', ft: '觀看' },
      'button-add': { en: 'Add', ft: '加到桌面' },
    },
    { ...onButton, size: 36, maxWidth: 200 },
  ),
  ...bilingual(
    { 'unlock-all': { en: 'Unlock all', ft: '全部解鎖' } },
    { size: 32, color: '#ffffff', rim: { color: '#23808c', width: 3 }, maxWidth: 170 },
  ),
  ...bilingual(
    {
      'title-unlock': { en: 'Locked!', ft: '上鎖了！' },
      'title-settings': { en: 'Sound', ft: '聲音' },
      'title-review': { en: 'Do you like it?', ft: '喜歡嗎？' },
      'title-stars': { en: 'How to get stars', ft: '怎麼拿星星？' },
      'title-welcome': { en: 'New levels!', ft: '有新關卡！' },
      'title-open-all': { en: 'Unlock all levels', ft: '解鎖全部關卡' },
      'title-desktop': { en: 'Keep me close', ft: '常來玩喔！' },
      'title-power-one': { en: 'More stamina', ft: '補充體力' },
      'title-power-endless': { en: 'Unlimited stamina', ft: '無限體力' },
    },
    onRibbon,
  ),
  ...bilingual(
    {
      'ask-unlock-one': { en: 'Win the level before it,\nor unlock them all!', ft: '過了前一關就會開，\n也可以全部解鎖！' },
      'ask-unlock-two': { en: 'It takes two videos.', ft: '要看兩部影片喔！' },
      'ask-open-all': { en: '3 videos unlock\nevery level today', ft: '看三部影片，\n今天全部關卡都解鎖' },
      'ask-unlock-level': { en: 'One video\nunlocks this level', ft: '看一部影片，\n這關就解鎖！' },
      'ask-desktop': { en: 'Put the game\non your home screen', ft: '把遊戲加到桌面，\n更快找到我' },
      'ask-power-one': { en: 'One video brings\nmore stamina', ft: '看一部影片，\n體力馬上來' },
      'ask-power-endless': { en: '3 videos, and we\nplay all day long', ft: '看三部影片，\n今天玩到飽' },
      'ask-power-one-out': { en: 'Out of stamina!\nOne video brings more', ft: '體力用完了！\n看一部影片就有' },
      'ask-power-endless-out': { en: 'Out of stamina! 3 videos,\nand we play all day long', ft: '體力用完了！\n看三部影片，今天玩到飽' },
      'rule-time': { en: 'Seconds left at the end', ft: '過關時剩下的秒數' },
      'rule-lives': { en: 'Hearts left at the end', ft: '過關時剩下的愛心' },
    },
    ASIDE,
  ),
  ...bilingual({ music: { en: 'Music', ft: '音樂' }, sound: { en: 'Effects', ft: '音效' } }, { size: 36, color: BROWN, maxWidth: 200 }),
};
