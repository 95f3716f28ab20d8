import {
  backOut,
  figure,
  Layout,
  node,
  part,
  Particles,
  picture,
  sequence,
  Stretch,
  to,
  wait,
  type Animated,
  type Emission,
  type NodeSpec,
} from '../../../engine';
import { catWins } from '../../../art/puppets';
import { Entrance } from '../../core/widgets/entrance';
import { FitView } from '../../core/widgets/fit-view';
import { StopPropagation } from '../../core/widgets/stop-propagation';
import { iconButton, pillButton, videoMark, words } from '../../core/windows/parts';
import { paper } from '../../resources/confetti';
import { Opening } from './opening';
import { OwnResult } from './own-result';

/** The covers overlap a little at the middle, where the count hides the seam. */
const COVER = 437;

/** A closed cover with the count; `notes` say what the player has to do. */
export const opening = (notes: readonly NodeSpec[]): NodeSpec =>
  node(
    'layer_panel',
    { id: 'opening', with: [part(Opening, { count: '#count', notes: '#notes', leftPicture: '#left', rightPicture: '#right' })] },
    [
      picture('rightPicture', { id: 'right', shows: 'cover-right', at: [COVER, 0], with: [part(StopPropagation)] }),
      picture('leftPicture', { id: 'left', shows: 'cover-left', at: [-COVER, 0], with: [part(StopPropagation)] }),
      node('notes', { id: 'notes', with: [part(FitView)] }, notes),
      node('count', { id: 'count', at: [0, 96], with: [part(FitView)] }, [picture('clock3'), picture('clock2'), picture('clock1')]),
    ],
  );

const star = (name: string, x: number, y: number, scale: number): NodeSpec =>
  node(name, { at: [x, y], scale }, [picture('star-unlit'), picture('star', { shows: 'star-lit' })]);

/** The cat sits on the left, the report lies beside it. */
const RIGHT = 170;
/** The last of the game is seen to its end first. */
const LATE = 0.7;
const comesIn = (from: Animated, end: Animated, late: number, seconds: number) =>
  part(Entrance, { from, does: sequence(wait(LATE + late), to(seconds, end, backOut)) });
const pops = (late: number) => comesIn({ scale: 0 }, { scale: 1 }, late, 0.25);
const party: Emission = {
  ...paper,
  burst: 40,
  rate: 26,
  duration: 2.4,
  life: [2, 3.4],
  speed: [60, 220],
  angle: -90,
  spread: 60,
  gravity: 200,
  area: [1300, 20],
};

/** The result of the level, over it; `figures` fill the report below the stars. */
export const ownResult = (title: string, figures: readonly NodeSpec[]): NodeSpec =>
  node(
    'ownResult',
    {
      id: 'result',
      hidden: true,
      with: [part(OwnResult, { stars: '#stars', btnHome: '#home', btnShare: '#share', btnNext: '#next' })],
    },
    [
      picture('dim', {
        shows: 'white',
        color: 0x4a2618,
        size: [1334, 750],
        with: [part(Stretch), part(StopPropagation), comesIn({ opacity: 0 }, { opacity: 165 }, 0, 0.25)],
      }),
      node('fits', { with: [part(FitView)] }, [
        node('confetti', { at: [0, 400], with: [part(Particles, { emits: party })] }),
        figure('cat', catWins, {
          plays: 'newAnimation',
          at: [-430, -262],
          scale: 1.1,
          with: [comesIn({ y: -800 }, { y: -262 }, 0.1, 0.4)],
        }),
        picture('report', { at: [RIGHT, 38], with: [comesIn({ y: 780, angle: 9 }, { y: 38, angle: -1 }, 0, 0.45)] }, [
          picture('ribbon', { size: [450, 108], insets: [84, 40, 84, 40], at: [0, 268] }, [words(title, { at: [0, 4] })]),
          node('stars', { id: 'stars', at: [0, 156] }, [
            star('star1', -130, 0, 0.85),
            star('star2', 0, 14, 1.05),
            star('star3', 130, 0, 0.85),
          ]),
          ...figures,
        ]),
        node('ways', { at: [RIGHT, -306] }, [
          node('home', { at: [-290, 0], with: [pops(0.5)] }, [iconButton('btnHome', 'home', { id: 'home' })]),
          node('share', { at: [-110, 0], with: [pops(0.6)] }, [
            pillButton('btnShare', 'teal', { id: 'share', size: [220, 112] }, [words('own-share', { at: [0, 4] })]),
          ]),
          node('next', { at: [170, 0], with: [pops(0.7)] }, [
            pillButton('btnNext', 'coral', { id: 'next', size: [340, 120], with: [part(Layout, { gap: 10, centred: true })] }, [
              videoMark('imgVideo', { at: [0, 4] }),
              words('own-next', { at: [0, 4] }),
            ]),
          ]),
        ]),
      ]),
    ],
  );
