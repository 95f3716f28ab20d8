import {
  by,
  forever,
  label,
  node,
  part,
  picture,
  prefab,
  sineInOut,
  the,
  to,
  Armature,
  Label,
  Particles,
  type NodeSpec,
} from '../../../engine';
import { Stretch } from '../../../engine/widgets/stretch';
import { catLoses, catWins } from '../../../art/puppets';
import { digits } from '../../resources/fonts';
import { FitView } from '../../core/widgets/fit-view';
import { Lively } from '../../core/widgets/lively';
import { StopPropagation } from '../../core/widgets/stop-propagation';
import { iconButton, panel, pillButton, videoMark, words } from '../../core/windows/parts';
import { endForm } from '../end-form';
import { confetti, rain, starBurst } from './effects';

/** The cat sits on the left, everything that counts stands on the right. */
const CAT = { x: -330, feet: -214 };
const RIGHT = 240;
const CAT_SIZE = { size: [320, 380], anchor: [0.5, 0] } as const;

const title = (shows: string): NodeSpec => picture('banner', { at: [RIGHT, 262] }, [words(shows, { at: [0, 8] })]);

/** The middle star is larger and stands higher. */
const star = (name: string, x: number, y: number, scale: number): NodeSpec =>
  node(name, { at: [x, y], scale }, [
    picture('star-unlit'),
    node('star', {}, [picture('star-lit'), node('burst', { with: [part(Particles, { emits: starBurst })] })]),
  ]);
const heart = (name: string, x: number): NodeSpec => picture(name, { shows: 'heart', at: [x, 0] });

const win = node('win', { id: 'win' }, [
  picture('rays', { at: [CAT.x, 20], scale: 1.5, opacity: 150, with: [part(Lively, { does: forever(by(40, { angle: -360 })) })] }),
  title('ui/收纳成功'),
  picture('podium', { at: [CAT.x, CAT.feet - 14], scale: 1.1 }),
  node('winMiao', { id: 'winMiao', ...CAT_SIZE, at: [CAT.x, CAT.feet], with: [part(Armature, { puppet: catWins })] }),
]);

const drift = forever(to(2.4, { x: CAT.x + 16 }, sineInOut), to(2.4, { x: CAT.x - 16 }, sineInOut));
const loss = node('failNode', { id: 'fail' }, [
  picture('glow', { at: [CAT.x, -30], scale: [7, 6], opacity: 90 }),
  title('ui/收纳失败'),
  picture('tipped-basket', { at: [CAT.x + 186, CAT.feet + 18], scale: 0.8 }),
  node('failMiao', { id: 'failMiao', ...CAT_SIZE, at: [CAT.x - 30, CAT.feet], with: [part(Armature, { puppet: catLoses })] }),
  node('cloud', { at: [CAT.x, 226], with: [part(Lively, { does: drift })] }, [
    node('rain', { at: [0, -40], with: [part(Particles, { emits: rain })] }),
    picture('rain-cloud'),
  ]),
  panel('words', [560, 150], { at: [RIGHT, 14] }, [words('cheer-up')]),
]);

const stars = panel('starLevelNode', [560, 340], { id: 'starLevel', at: [RIGHT, 34] }, [
  node('starNode', { id: 'stars', at: [0, 46] }, [star('star1', -166, 0, 1), star('star2', 0, 26, 1.25), star('star3', 166, 0, 1)]),
  node('timeNode', { id: 'time', at: [0, -98] }, [
    words('time-left', { at: [-92, 0] }),
    label('labTimeStar', { id: 'timeLabel', text: '00a00', font: digits, fontSize: 50, at: [92, 0] }),
  ]),
  node('lifeNode', { id: 'lives', at: [0, -98] }, [heart('star1', -80), heart('star2', 0), heart('star3', 80)]),
  node('confetti', { at: [-RIGHT, 390], with: [part(Particles, { emits: confetti })] }),
]);

const forward = { at: [RIGHT + 62, -246], size: [380, 120] } as const;
const buttons = [
  iconButton('btnHome', 'home', { id: 'btnHome', at: [RIGHT - 206, -246] }),
  pillButton('btnNext', 'coral', { id: 'btnNext', ...forward }, [
    videoMark('imgVideo', { at: [-126, 4] }),
    node('imgNext', { at: [0, 4] }, [words('next')]),
  ]),
  pillButton('btnReplay', 'coral', { id: 'btnReplay', ...forward }, [words('replay', { at: [0, 4] })]),
  pillButton('btnShare', 'teal', { id: 'btnShare', ...forward, hidden: true }, [words('share', { at: [0, 4] })]),
];

export const endFormPrefab = prefab(
  'endForm',
  endForm,
  {
    view: '#view',
    bg: '#bg',
    win: '#win',
    failNode: '#fail',
    btnHome: '#btnHome',
    btnShare: '#btnShare',
    btnNext: '#btnNext',
    btnReplay: '#btnReplay',
    winMiao: '#winMiao',
    failMiao: '#failMiao',
    starLevelNode: '#starLevel',
    starNode: '#stars',
    timeNode: '#time',
    labTimeStar: the(Label, '#timeLabel'),
    lifeNode: '#lives',
  },
  [
    picture('bg', { id: 'bg', shows: 'white', size: [1334, 750], with: [part(Stretch), part(StopPropagation)] }),
    node('view', { id: 'view', with: [part(FitView)] }, [win, loss, stars, ...buttons]),
  ],
  { with: [part(Stretch)] },
);
