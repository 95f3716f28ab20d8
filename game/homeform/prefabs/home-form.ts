import { label, Layout, node, part, picture, prefab, Sprite, Stretch, the, Label, type NodeOptions, type NodeSpec } from '../../../engine';
import { digits, powerDigits } from '../../resources/fonts';
import { logo } from '../../resources/prefabs/logo';
import { ButtonEx } from '../../core/widgets/button-ex';
import { FitView } from '../../core/widgets/fit-view';
import { StopPropagation } from '../../core/widgets/stop-propagation';
import { Words } from '../../core/widgets/words';
import { iconButton, panel, pillButton, words } from '../../core/windows/parts';
import { popsIn } from '../../core/windows/pop';
import { homeForm } from '../home/home-form';
import { catDialog, livingCat, catHouseButton } from './cat';
import { lamp, room } from './room';

/** Between the buttons and the edges of the screen. */
const EDGE = 10;

const group = (name: string, x: number): NodeSpec =>
  panel(name, [200, 204], { at: [x, 0], with: [part(ButtonEx, { clickScale: 0.9 })] }, [
    picture(`group-${name}`, { at: [0, 26] }),
    words(`group-name-${name}`, { id: `group-name-${name}`, at: [0, -56] }),
  ]);

/** It breathes by its own scale, so its size is that of what it holds. */
const breathing = part(ButtonEx, { autoScale: true, scaleMin: 0.96, scaleMax: 1.04, zoomTime: 0.9, clickScale: 0.9 });
const playButton = node('btnPlayGame', { id: 'btnPlayGame', at: [472, 126], size: [370, 146], with: [breathing] }, [
  picture('face', { shows: 'button-coral', size: [304, 120], insets: [62, 60, 62, 60], scale: 1.22 }, [
    words('play', { id: 'play', at: [0, 4] }),
  ]),
]);

/** Above the lists, so that the wall beside the lamp is not bare. The node stands on the board's upper side. */
const wallShelf = (options: NodeOptions): NodeSpec =>
  node('shelf', options, [
    picture('shelf', { at: [0, -24] }),
    picture('teapot', { at: [-98, 34] }),
    picture('books', { at: [2, 37] }),
    picture('plant-trailing', { at: [100, 14] }),
  ]);

/** The middle of the screen: measured from the lower edge, so that the cat stays on the floor where it shrinks. */
const stage = node('view', { id: 'view', at: [0, -375], with: [part(FitView)] }, [
  picture('rug-shadow', { at: [0, 96] }),
  picture('rug', { at: [0, 98] }),
  picture('yarn', { at: [-232, 118] }),
  picture('bowl', { at: [206, 84] }),
  livingCat({ at: [0, 108], scale: 1.04 }),
  catDialog({ at: [-302, 400], mirrored: true }),
  logo({ at: [0, 556], scale: 0.94 }),
  wallShelf({ at: [472, 508] }),
  node('btnLevel', { id: 'btnLevel', at: [472, 366] }, [group('1', -94), group('2', 94)]),
  playButton,
]);

const power = node('power', { size: [262, 112], with: [part(Stretch, { left: EDGE, top: EDGE })] }, [
  panel('btnAddPower', [238, 112], { id: 'btnAddPower', at: [-12, 0], with: [part(ButtonEx, { clickScale: 0.9 })] }, [
    picture('power', { at: [-70, 0], scale: 0.9 }),
    label('labPower', { id: 'labPower', text: '8-8', font: powerDigits, fontSize: 42, size: [120, 60], at: [16, 0] }),
  ]),
  picture('btnAddPowerOne', { id: 'btnAddPowerOne', shows: 'plus', at: [98, 0], with: [part(ButtonEx)] }),
  panel('powerCountdown', [158, 100], { id: 'powerCountdown', at: [206, 0] }, [
    label('labPowerCountdown', { text: '00a00', font: digits, fontSize: 34 }),
  ]),
]);

const mark = (name: string, text: string): NodeSpec =>
  node(name, { at: [28, -30], hidden: true, with: [part(Sprite), part(Words, { text })] });
const language = iconButton('btnLanguage', 'language', { id: 'btnLanguage' }, [
  // Letters of a language that nobody reads here take a phone a while to find: they are written when they are seen.
  mark('blue_en', 'language-mark-en'),
  mark('blue_ft', 'language-mark-ft'),
]);

const languagePanel = panel(
  'pnlLanguage',
  [250, 246],
  { id: 'pnlLanguage', hidden: true, with: [part(Stretch, { right: EDGE + 150, top: EDGE + 104 }), part(StopPropagation), popsIn(0.12)] },
  [
    pillButton('btnEn', 'teal', { id: 'btnEn', at: [0, 52], size: [226, 120] }, [words('language-en', { at: [0, 4] })]),
    pillButton('btnFt', 'teal', { id: 'btnFt', at: [0, -52], size: [226, 120] }, [words('language-ft', { at: [0, 4] })]),
  ],
);

/** The base gives way under the finger; the record on it only turns. */
const music = picture('music', { shows: 'button-round', with: [part(ButtonEx)] }, [
  picture('btnMusic', { id: 'btnMusic', shows: 'texture/ui/开' }),
]);

const column = (name: string, edges: object, children: readonly NodeSpec[]): NodeSpec =>
  node(
    name,
    { size: [112, 0], anchor: [0.5, 0], with: [part(Layout, { kind: 'column', gap: -6, fits: true }), part(Stretch, edges)] },
    children,
  );

const corners = [
  node('top', { size: [324, 112], with: [part(Layout, { gap: -6 }), part(Stretch, { right: EDGE, top: EDGE })] }, [
    language,
    music,
    iconButton('btnSetting', 'settings', { id: 'btnSetting' }),
  ]),
  column('left', { left: EDGE, bottom: EDGE }, [
    iconButton('btnNewLevel', 'calendar', { id: 'btnNewLevel' }),
    picture('btnOpenAllLevel', { id: 'btnOpenAllLevel', shows: 'button-round', with: [part(ButtonEx)] }, [
      picture('lock', { scale: 0.72 }),
    ]),
    iconButton('btnReview', 'rate', { id: 'btnReview' }),
    catHouseButton(),
  ]),
  column('host', { left: EDGE + 106, bottom: EDGE }, [
    iconButton('btnFocus', 'follow', { id: 'btnFocus' }),
    iconButton('btnCollection', 'favourite', { id: 'btnCollection' }),
    iconButton('btnSubscribe', 'subscribe', { id: 'btnSubscribe' }),
    iconButton('btnAddDesk', 'desktop', { id: 'btnAddDesk' }),
  ]),
  power,
  languagePanel,
];

export const homeFormPrefab = prefab(
  'homeForm',
  homeForm,
  {
    view: '#view',
    labPower: the(Label, '#labPower'),
    btnAddPower: '#btnAddPower',
    btnAddPowerOne: '#btnAddPowerOne',
    lampNode: '#lampNode',
    btnPlayGame: '#btnPlayGame',
    btnLevel: '#btnLevel',
    btnMusic: '#btnMusic',
    btnSetting: '#btnSetting',
    btnCatHouse: '#btnCatHouse',
    imgCatDialog: '#imgCatDialog',
    powerCountdownNode: '#powerCountdown',
    btnReview: '#btnReview',
    btnNewLevel: '#btnNewLevel',
    btnOpenAllLevel: '#btnOpenAllLevel',
    btnFocus: '#btnFocus',
    btnCollection: '#btnCollection',
    btnSubscribe: '#btnSubscribe',
    btnAddDesk: '#btnAddDesk',
    pnlLanguage: '#pnlLanguage',
    btnLanguage: '#btnLanguage',
    btnEn: '#btnEn',
    btnFt: '#btnFt',
    btn_language: '#btnLanguage',
    adFlag: '#adFlag',
    logo: '#game-name',
  },
  [node('stage', {}, [room, lamp(), stage, ...corners, node('adFlag', { id: 'adFlag', at: [-300, -300] })])],
  { with: [part(Stretch)] },
);
