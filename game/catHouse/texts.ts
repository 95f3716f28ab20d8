import type { TextPicture } from '../../engine';
import { bilingual } from '../core/windows/parts';

const BROWN = '#7a4a2a';
const onButton = { size: 36, color: '#ffffff', rim: { color: '#c2463f', width: 3 }, maxWidth: 190 };
const onRibbon = { size: 36, color: '#ffffff', rim: { color: '#b8483f', width: 3 }, maxWidth: 330 };

/** Everything that the cat house says in pictures. */
export const texts: Record<string, TextPicture> = {
  ...bilingual(
    {
      buildName1001: { en: 'Yummy Food', ft: '美味貓糧' },
      buildName1002: { en: 'Toy Car', ft: '玩具車' },
      buildName1003: { en: 'Cat Table', ft: '貓貓桌' },
      buildName1004: { en: 'Cosy Bed', ft: '舒服貓窩' },
      buildName1005: { en: 'Cat Tree', ft: '貓爬架' },
      'title-mystery': { en: 'Mystery Box', ft: '神祕禮盒' },
      'title-won': { en: 'For your cat!', ft: '送給貓咪！' },
      'title-rooms': { en: 'Rooms', ft: '換個房間' },
      'title-tool': { en: 'Cat Gadget', ft: '喵喵神器' },
    },
    onRibbon,
  ),
  ...bilingual({ 'title-house': { en: 'Cat House', ft: '貓屋' } }, { size: 32, color: BROWN, maxWidth: 200 }),
  ...bilingual(
    {
      '当猫咪满意度达到100时， 收纳关卡中将不会有猫咪打扰。': {
        en: 'Happy at 100: no more time limits!\nFast paws still earn more stars',
        ft: '開心滿 100，關卡不倒數！\n手腳快，星星還是比較多',
      },
    },
    { size: 31, color: BROWN, maxWidth: 540 },
  ),
  ...bilingual({ chosen: { en: 'Your cat lives here', ft: '貓咪住在這裡' } }, { size: 32, color: BROWN, maxWidth: 420 }),
  ...bilingual(
    {
      'button-get': { en: 'Get it', ft: '帶回家' },
      'button-open': { en: 'Open', ft: '打開' },
      'button-again': { en: 'Open another', ft: '再開一次' },
      'button-move': { en: 'Move in', ft: '搬進來' },
      'button-use': { en: 'Use', ft: '使用' },
      'button-more': { en: 'Use another', ft: '再用一個' },
    },
    onButton,
  ),
  ...bilingual({ 'button-no': { en: 'Not now', ft: '下次再說' } }, { ...onButton, rim: { color: '#978a80', width: 3 } }),
};
