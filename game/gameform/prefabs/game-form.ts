import { figure, Label, label, node, part, picture, prefab, Stretch, the, type NodeSpec } from '../../../engine';
import { catNaps, catPeeks } from '../../../art/puppets';
import { digits } from '../../resources/fonts';
import { iconButton, videoMark } from '../../core/windows/parts';
import { ButtonEx } from '../../core/widgets/button-ex';
import { HANGS, MOOD_AT, TAIL_ROOT } from '../screen/cat-reactions';
import { gameForm } from '../screen/game-form';

const EDGE = 14;

const costsVideo: NodeSpec = videoMark('video', { at: [32, -30], scale: 0.8 });

/** In place of the clock: the cat is happy, so nothing runs out. */
const calm = picture(
  'calmNode',
  { id: 'calm', shows: 'panel', size: [210, 96], insets: [46, 46, 46, 46], hidden: true, with: [part(Stretch, { top: EDGE + 4 })] },
  [figure('cat', catNaps, { plays: 'nap', at: [-22, -34], scale: 0.35 })],
);

const buttons = node('btnNode', { id: 'btnNode', with: [part(Stretch)] }, [
  iconButton('btnHome', 'home', { id: 'btnHome', with: [part(Stretch, { left: EDGE, top: EDGE })] }),
  iconButton('btnTips', 'hint', { id: 'btnTips', with: [part(Stretch, { right: EDGE, top: EDGE })] }, [costsVideo]),
  iconButton('btnNext', 'next', { id: 'btnNext', with: [part(Stretch, { right: EDGE + 120, top: EDGE })] }, [costsVideo]),
  picture(
    'btnAddCountdownTime',
    {
      id: 'btnAddTime',
      shows: 'panel',
      size: [270, 96],
      insets: [46, 46, 46, 46],
      with: [part(ButtonEx), part(Stretch, { top: EDGE + 4 })],
    },
    [picture('icon-add-time', { at: [-82, 0] }), label('labCountdown', { id: 'countdown', font: digits, fontSize: 44, at: [30, 0] })],
  ),
  calm,
  node('adFlag', { id: 'adFlag', at: [0, -120] }),
]);

const emotion = node('emoNode', { id: 'emoNode', size: [140, 140], with: [part(Stretch, MOOD_AT.below)] }, [
  picture('imgErro', { shows: 'glow', scale: 1.5, color: 0xff8a7a }),
  picture('高兴', { shows: 'cat-badge-happy' }),
  picture('生气', { shows: 'cat-badge-cross' }),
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
    calmNode: '#calm',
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
    figure('miaoAnim', catPeeks, { id: 'miao', at: [HANGS.x, HANGS.above], hidden: true }),
    // Turns about its root, below the screen's lower edge, and sweeps over all of it.
    node('tailSide', {}, [
      picture('tailNode', { id: 'tail', shows: 'cat-long-tail', at: [0, -TAIL_ROOT], anchor: [0.04, 0.46], scale: 1.15, hidden: true }),
    ]),
  ],
  { with: [part(Stretch)] },
);
