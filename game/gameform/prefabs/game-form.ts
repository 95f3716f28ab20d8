import { Label, label, node, part, picture, prefab, the, type NodeSpec } from '../../../engine';
import { Stretch } from '../../../engine/widgets/stretch';
import { digits } from '../../resources/fonts';
import { ButtonEx } from '../../script/widgets/button-ex';
import { gameForm } from '../screen/game-form';

const EDGE = 26;

/** Costs a rewarded video. */
const videoMark: NodeSpec = picture('video', { shows: 'video-badge', at: [32, 30] });

const buttons = node('btnNode', { id: 'btnNode', with: [part(Stretch)] }, [
  picture('btnHome', { id: 'btnHome', shows: 'btn-home', with: [part(ButtonEx), part(Stretch, { left: EDGE, top: EDGE })] }),
  picture('btnTips', { id: 'btnTips', shows: 'btn-hint', with: [part(ButtonEx), part(Stretch, { right: EDGE, top: EDGE })] }, [videoMark]),
  picture('btnNext', { id: 'btnNext', shows: 'btn-skip', with: [part(ButtonEx), part(Stretch, { right: EDGE, bottom: EDGE })] }, [videoMark]),
  picture('btnAddCountdownTime', { id: 'btnAddTime', shows: 'clock-pill', with: [part(Stretch, { top: EDGE })] }, [
    label('labCountdown', { id: 'countdown', font: digits, fontSize: 40, at: [22, 0] }),
  ]),
  node('adFlag', { id: 'adFlag', at: [0, -120] }),
]);

const emotion = node('emoNode', { id: 'emoNode', at: [-540, 180] }, [
  picture('imgErro', { shows: 'wrong-ring' }),
  picture('高兴', { shows: 'cat-happy' }),
  picture('生气', { shows: 'cat-cross' }),
]);

/** The screen around every level. */
export const gameFormPrefab = prefab(
  'gameForm',
  gameForm,
  {
    btnHome: '#btnHome',
    btnTips: '#btnTips',
    btnNext: '#btnNext',
    btnNode: '#btnNode',
    btnAddCountdownTime: '#btnAddTime',
    labCountdown: the(Label, '#countdown'),
    countdownNode: '#btnAddTime',
    tailNode: '#tail',
    miaoAnim: '#miao',
    emoNode: '#emoNode',
    adFlag: '#adFlag',
    screenFlag: '#root',
  },
  [
    node('level', { with: [part(Stretch)] }),
    buttons,
    emotion,
    picture('miaoAnim', { id: 'miao', shows: 'cat-peeking', at: [0, 375], hidden: true }),
    picture('tailNode', { id: 'tail', shows: 'cat-tail', at: [700, -400], anchor: [0.5, 0], hidden: true }),
  ],
  { with: [part(Stretch)] },
);
