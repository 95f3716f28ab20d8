import {
  backOut,
  by,
  figure,
  forever,
  label,
  node,
  part,
  picture,
  prefab,
  sequence,
  Stretch,
  the,
  to,
  toAndFro,
  together,
  wait,
  Label,
  Particles,
  type Animated,
  type NodeSpec,
  type PartSpec,
} from '../../../engine';
import { catLoses, catWins } from '../../../art/puppets';
import { digits } from '../../resources/fonts';
import { Entrance } from '../../core/widgets/entrance';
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
const BEYOND = 620;

/** The level stays in sight while one thing after the other takes its place before it. */
const enters = (after: number, from: Animated, end: Animated, seconds = 0.3): PartSpec =>
  part(Entrance, { from, does: sequence(wait(after), to(seconds, end, backOut)) });
const fadesIn = (after: number, opacity = 255): PartSpec =>
  part(Entrance, { from: { opacity: 0 }, does: sequence(wait(after), to(0.25, { opacity })) });
/** A tablet shows more above the level: there it must not be seen waiting. */
const fallsTo = (y: number, after: number): PartSpec =>
  part(Entrance, {
    from: { y: y + BEYOND, opacity: 0 },
    does: sequence(wait(after), together(to(0.06, { opacity: 255 }), to(0.3, { y }, backOut))),
  });
const risesTo = (y: number, after: number): PartSpec => enters(after, { y: y - BEYOND }, { y });
const pops = (after: number): PartSpec => enters(after, { scale: 0 }, { scale: 1 });

const title = (shows: string): NodeSpec => picture('banner', { at: [RIGHT, 262], with: [pops(0.35)] }, [words(shows, { at: [0, 8] })]);

/** The middle star is larger and stands higher. */
const star = (name: string, x: number, y: number, scale: number): NodeSpec =>
  node(name, { at: [x, y], scale }, [
    picture('star-unlit'),
    node('star', {}, [picture('star-lit'), node('burst', { with: [part(Particles, { emits: starBurst })] })]),
  ]);
const heart = (name: string, x: number): NodeSpec => picture(name, { shows: 'heart', at: [x, 0] });

const turning = part(Lively, { does: forever(by(40, { angle: -360 })) });
/** Hidden until there is a result: the screen is made while the first level begins, which has no time for confetti and rain. */
const win = node('win', { id: 'win', hidden: true }, [
  picture('rays', { at: [CAT.x, 20], scale: 1.5, with: [turning, fadesIn(0.15, 150)] }),
  title('ui/收纳成功'),
  picture('podium', { at: [CAT.x, CAT.feet - 14], scale: 1.1, with: [risesTo(CAT.feet - 14, 0.05)] }),
  figure('winMiao', catWins, { id: 'winMiao', ...CAT_SIZE, at: [CAT.x, CAT.feet], with: [fallsTo(CAT.feet, 0.2)] }),
]);
/** It rains before everything else. */
const confettiCannon = node('confetti', { id: 'confetti', hidden: true, at: [0, 390], with: [part(Particles, { emits: confetti })] });

const sway = toAndFro(2.8, { angle: 2 }, { angle: -2 });
const loss = node('failNode', { id: 'fail', hidden: true }, [
  node('evening', { with: [fadesIn(0.1)] }, [
    picture('rainy-window', { at: [CAT.x, 60], scale: 1.12 }),
    node('rain', { at: [CAT.x, 236], with: [part(Particles, { emits: rain })] }),
    node('lamp', { at: [CAT.x - 190, 400], with: [part(Lively, { does: sway })] }, [
      picture('glow', { at: [60, -300], scale: [11, 8], color: 0xffd08a, opacity: 90 }),
      picture('glow', { at: [0, -190], scale: [5, 4.2], color: 0xffdc92, opacity: 190 }),
      picture('lamp-cord', { at: [0, 222] }),
      picture('lamp-shade', { at: [0, -124], scale: 0.9 }),
    ]),
  ]),
  title('ui/收纳失败'),
  picture('podium', { at: [CAT.x, CAT.feet - 14], scale: 1.1, with: [risesTo(CAT.feet - 14, 0.05)] }),
  figure('failMiao', catLoses, { id: 'failMiao', ...CAT_SIZE, at: [CAT.x, CAT.feet], with: [fallsTo(CAT.feet, 0.2)] }),
  panel('words', [500, 190], { at: [RIGHT, 24], with: [fallsTo(24, 0.15)] }, [words('cheer-up')]),
]);

const stars = panel('starLevelNode', [560, 340], { id: 'starLevel', hidden: true, at: [RIGHT, 34], with: [fallsTo(34, 0.15)] }, [
  node('starNode', { id: 'stars', at: [0, 46] }, [star('star1', -166, 0, 1), star('star2', 0, 26, 1.25), star('star3', 166, 0, 1)]),
  node('timeNode', { id: 'time', at: [0, -98] }, [
    words('time-left', { at: [-100, 0] }),
    label('labTimeStar', { id: 'timeLabel', text: '00a00', font: digits, fontSize: 50, at: [104, 0] }),
  ]),
  node('lifeNode', { id: 'lives', at: [0, -98] }, [heart('star1', -80), heart('star2', 0), heart('star3', 80)]),
]);

const BUTTONS_Y = -246;
const comes = [risesTo(BUTTONS_Y, 0.3)];
const forward = { at: [RIGHT + 62, BUTTONS_Y], size: [380, 120], with: comes } as const;
const buttons = [
  iconButton('btnHome', 'home', { id: 'btnHome', at: [RIGHT - 206, BUTTONS_Y], with: comes }),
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
    confetti: '#confetti',
  },
  [
    picture('bg', { id: 'bg', shows: 'white', size: [1334, 750], with: [part(Stretch), part(StopPropagation), fadesIn(0)] }),
    node('view', { id: 'view', with: [part(FitView)] }, [loss, win, stars, ...buttons, confettiCannon]),
  ],
  { with: [part(Stretch)] },
);
