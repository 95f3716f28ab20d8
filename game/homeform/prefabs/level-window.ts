import { label, Layout, node, part, picture, prefab, ScrollView, Stretch, the, Label, type NodeSpec } from '../../../engine';
import { digits } from '../../resources/fonts';
import { Backdrop } from '../../core/widgets/backdrop';
import { ButtonEx } from '../../core/widgets/button-ex';
import { FitView } from '../../core/widgets/fit-view';
import { StopPropagation } from '../../core/widgets/stop-propagation';
import { answer, catWindow, costsVideo, cross, says, tally } from '../../core/windows/cat-window';
import { pillButton, words } from '../../core/windows/parts';
import { FullWidth } from '../levels/full-width';
import { levelWindow } from '../levels/level-window';
import { LongRow } from '../levels/long-row';
import { Trail } from '../levels/trail';
import { catDialog, livingCat, catHouseButton } from './cat';
import { lamp } from './room';

const EDGE = 10;

/** What the lists share: the way back, the cat house, power and the cat that talks. */
export const listCorners = (): NodeSpec[] => [
  picture('btnClose', { id: 'btnClose', shows: 'button-left', with: [part(ButtonEx), part(Stretch, { left: EDGE, top: EDGE })] }),
  node('top', { size: [218, 112], with: [part(Layout, { gap: -6 }), part(Stretch, { right: EDGE, top: EDGE })] }, [
    catHouseButton(),
    picture('btnAddPower', { id: 'btnAddPower', shows: 'button-round', with: [part(ButtonEx)] }, [picture('power', { scale: 0.85 })]),
  ]),
  node('corner', { size: [180, 190], anchor: [0.5, 0], with: [part(Stretch, { left: EDGE + 20, bottom: EDGE + 8 })] }, [
    livingCat({ at: [-20, 0], scale: 0.52 }),
    catDialog({ at: [200, 170], scale: 0.9 }),
  ]),
];

const scrolling = [part(FullWidth), part(ScrollView, { content: '#cards', direction: 'horizontal' }), part(Trail, { bar: '#bar' })];
/** The list that scrolls to a card expects this distance. */
const cardRow = part(LongRow, { entity: 'levelSelectItem', step: 316, margin: 35, window: '#scroll' });
const markRow = part(LongRow, { entity: 'levelSelectItemShow', step: 85, window: '#scroll' });
const cards = node('scroll', { id: 'scroll', size: [1334, 470], with: scrolling }, [
  node('levelLayout', { id: 'cards', size: [0, 314], anchor: [0, 0.5], at: [0, 44], with: [cardRow] }),
  node('scrollBar', { id: 'bar', size: [85, 60], at: [0, -150] }, [node('selectLayout', { id: 'marks', size: [0, 60], with: [markRow] })]),
]);

const bottomRow = [
  answer('btnUnlockAll', [costsVideo, words('unlock-all', { at: [0, 4] })], { at: [190, -300], size: [306, 104] }, 'teal'),
  pillButton('btnUnlockNewLevel', 'coral', { id: 'btnUnlockNewLevel', at: [196, -300], size: [308, 120] }, [
    words('unlock-all', { at: [0, 4] }),
  ]),
  pillButton('btnNewLevel', 'gold', { id: 'btnNewLevel', at: [500, -300], size: [308, 120] }, [
    node('lock', {}, [
      picture('lock', { at: [-100, 4], scale: 0.66 }),
      words('new-levels', { at: [20, 21], scale: 0.74 }),
      label('lblNewCountDown', { id: 'newCountDown', text: '12:00:00', font: digits, fontSize: 32, at: [20, -17] }),
    ]),
    node('icon', {}, [words('new-levels', { at: [0, 4] })]),
  ]),
];

/** Above the list from the start, and shown by it. */
const offer = node(
  'unlockAllPanel',
  { id: 'offer', hidden: true },
  catWindow({ title: 'title-unlock', holds: 'held-key', isClosable: false, id: 'offerView' }, [
    node('one', { id: 'one' }, [says('ask-unlock-one')]),
    node('two', { id: 'two' }, [says('ask-unlock-two', -26)]),
    answer('btnVideo', [costsVideo, words('button-unlock', { at: [0, 4] }), tally('videoNum', '(3/6)')]),
    cross('btnNo'),
  ]),
);

export const levelWindowPrefab = prefab(
  'levelWindow',
  levelWindow,
  {
    bg: '#bg',
    btnClose: '#btnClose',
    scroll: '#scroll',
    levelLayout: '#cards',
    selectLayout: '#marks',
    btnCatHouse: '#btnCatHouse',
    imgCatDialog: '#imgCatDialog',
    btnAddPower: '#btnAddPower',
    lampNode: '#lampNode',
    btnUnlockAll: '#btnUnlockAll',
    btnUnlockNewLevel: '#btnUnlockNewLevel',
    unlockAllPanel: '#offer',
    one: '#one',
    two: '#two',
    videoNum: the(Label, '#videoNum'),
    btnVideo: '#btnVideo',
    btnNo: '#btnNo',
    btnNewLevel: '#btnNewLevel',
    lblNewCountDown: the(Label, '#newCountDown'),
    adFlag: '#adFlag',
  },
  [
    picture('bg', { id: 'bg', shows: 'texture/bigImg/levelBg1', with: [part(Backdrop)] }),
    lamp(),
    node('view', { id: 'view', with: [part(FitView)] }, [cards, ...bottomRow]),
    ...listCorners(),
    node('adFlag', { id: 'adFlag', at: [-300, -330] }),
    offer,
  ],
  { with: [part(Stretch), part(StopPropagation)] },
);
