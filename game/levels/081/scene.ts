import { Button, label, Label, node, part, picture, the } from '../../../engine';
import { ButtonEx } from '../../core/widgets/button-ex';
import { Words } from '../../core/widgets/words';
import { catWindow, SIDE } from '../../core/windows/cat-window';
import { panel, pillButton, words } from '../../core/windows/parts';
import { digits } from '../../resources/fonts';
import { levelScene } from '../../gameform/level/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { lines } from './line-texts';
import { levelMap81 } from './map';
import { TILES } from './rules';
import { LetterTile } from './tile';

const TV = [0, 96] as const;
const SLOT = 64;
const TILE = 102;

export const level81 = levelScene(
  81,
  levelMap81,
  {
    power: '#power',
    dark: '#dark',
    card: '#card',
    clock: '#clock',
    scenes: '#scenes',
    meaning: the(Words, '#meaning'),
    slots: '#slots',
    tiles: '#tiles',
    wrong: the(Label, '#wrong'),
    score: the(Label, '#score'),
    points: '#scorePanel',
    end: '#gameEndLayer',
    opinion: the(Words, '#opinion'),
    grade: the(Label, '#grade'),
    ok: '#btnOk',
  },
  'livingRoom',
  [
    picture('tv', { at: TV }),
    node('screen', { at: [TV[0], TV[1] + 17] }, [
      node(
        'scenes',
        { id: 'scenes' },
        lines.map((_, index) => picture(`layer${index + 1}`, { hidden: true })),
      ),
      picture('card', { id: 'card', shows: 'titleCard', hidden: true }, [
        words('drama-title', { at: [0, 46] }),
        words('starring', { at: [0, -24] }),
        words('episode', { at: [0, -62] }),
        words('nobody', { at: [0, -100] }),
      ]),
      node(
        'clock',
        { id: 'clock' },
        [3, 2, 1].map((second) => picture(`clock${second}`, { scale: 0.8, hidden: true })),
      ),
      picture('dark', { id: 'dark' }),
    ]),
    picture('power', { id: 'power', at: [TV[0] + 316, TV[1] - 100], with: [part(ButtonEx)] }, [
      picture('on', { shows: 'powerOn', hidden: true }),
    ]),
    watchingCat({ at: [-500, -142], scale: 0.56 }),
    panel('scorePanel', [190, 116], { id: 'scorePanel', at: [520, 60] }, [
      words('score', { at: [0, 26] }),
      label('score', { id: 'score', text: '100', font: digits, fontSize: 44, at: [0, -16] }),
    ]),
    words('task', { id: 'meaning', at: [0, -186] }),
    node(
      'slots',
      { id: 'slots', at: [0, -116] },
      lines.map(({ ft }, index) =>
        node(
          `line${index + 1}`,
          { hidden: true },
          [...ft].map((letter, place) =>
            node(String(place), { at: [(place - (ft.length - 1) / 2) * SLOT, 0] }, [
              picture('slot'),
              picture('due', { hidden: true }),
              picture('filled', { hidden: true }),
              label('letter', { text: letter, fontSize: 42, color: 0x6b4630, opacity: 0 }),
            ]),
          ),
        ),
      ),
    ),
    label('wrong', { id: 'wrong', text: '', fontSize: 46, color: 0xe2443c, hidden: true }),
    node(
      'tiles',
      { id: 'tiles', at: [0, -272] },
      Array.from({ length: TILES }, (_, index) =>
        picture(
          `tile${index}`,
          {
            shows: 'tile',
            at: [(index - (TILES - 1) / 2) * TILE, 0],
            hidden: true,
            with: [part(LetterTile, { text: the(Label, `#letter${index}`) })],
          },
          [label('letter', { id: `letter${index}`, text: '', fontSize: 54, color: 0x6b4630, at: [0, 4] })],
        ),
      ),
    ),
  ],
  [
    node('gameEndLayer', { id: 'gameEndLayer', hidden: true }, [
      ...catWindow({ title: 'passed', holds: 'popcorn', isClosable: false, id: 'verdict' }, [
        label('grade', { id: 'grade', text: '', font: digits, fontSize: 60, at: [SIDE.x, 112] }),
        words('loved', { id: 'opinion', at: [SIDE.x, 14] }),
        pillButton('btnOk', 'coral', { id: 'btnOk', at: [SIDE.x, SIDE.buttons], size: [300, 116], with: [part(Button)] }, [
          words('ok', { at: [0, 4] }),
        ]),
      ]),
    ]),
  ],
);
