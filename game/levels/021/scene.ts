import { frame, label, Label, Layout, node, part, Particles, picture, prefab, Sprite, Stretch, the } from '../../../engine';
import { Backdrop } from '../../core/widgets/backdrop';
import { FitView } from '../../core/widgets/fit-view';
import { answer, catWindow, costsVideo, says } from '../../core/windows/cat-window';
import { panel, words } from '../../core/windows/parts';
import { digits } from '../../resources/fonts';
import { AttentiveCat, attentiveCat } from '../../gameform/challenge/attentive-cat';
import { Opening } from '../../gameform/challenge/opening';
import { OwnResult } from '../../gameform/challenge/own-result';
import { opening, ownResult } from '../../gameform/challenge/scene';
import { Countdown } from './countdown';
import { levelMap21 } from './map';
import { level21Item, SQUARE } from './square';

/** As it begins, and the tin around it. */
const GRID = { width: 405, height: 405, scale: 1.14 };
const TIN = { x: 118, y: -24, rim: 90 };
const SWATCH = { count: 40, step: 20 };

export const level21 = prefab(
  'level21',
  levelMap21,
  {
    view: '#view',
    hideItemNode: '#hideItemNode',
    showItemNode: '#showItemNode',
    dropItemNode: '#dropItemNode',
    startGameNode: the(Opening, '#opening'),
    panelContent: '#grid',
    tin: '#tin',
    lifeNode: '#lives',
    curLevel: the(Label, '#curLevel'),
    card: '#card',
    blots: the(Particles, '#blots'),
    dusk: '#dusk',
    cat: the(AttentiveCat, '#cat'),
    countdown: the(Countdown, '#countdown'),
    levelReviveNode: '#revive',
    reviveBtn: '#reviveBtn',
    endBtn: '#btnClose',
    levelOverNode: the(OwnResult, '#result'),
    towerNode: '#tower',
  },
  [
    picture('atelier', { with: [part(Backdrop)] }),
    picture('dusk', { id: 'dusk', shows: 'white', color: 0x3c2450, size: [1334, 750], opacity: 0, with: [part(Stretch)] }),
    node('seat', { with: [part(FitView)] }, [
      attentiveCat('#root', { id: 'cat', at: [-478, -322] }),
      node('seconds', { at: [-478, 84], scale: 0.64 }, [
        node('itmeSpr', {
          id: 'countdown',
          scale: 0,
          with: [part(Sprite), part(Countdown, { pictures: ['clock1', 'clock2', 'clock3'].map(frame) })],
        }),
      ]),
    ]),
    node('view', { id: 'view' }, [
      node('hideItemNode', { id: 'hideItemNode' }),
      node('dropItemNode', { id: 'dropItemNode' }),
      node('showItemNode', { id: 'showItemNode' }, [
        picture('tin', {
          id: 'tin',
          at: [TIN.x, TIN.y],
          size: [GRID.width * GRID.scale + TIN.rim, GRID.height * GRID.scale + TIN.rim],
          insets: [100, 100, 100, 100],
        }),
        node('panelContent', {
          id: 'grid',
          at: [TIN.x, TIN.y],
          size: [GRID.width, GRID.height],
          scale: GRID.scale,
          with: [part(Layout, { kind: 'grid' })],
        }),
        node('blots', { id: 'blots', with: [part(Particles)] }),
        picture('card', { at: [TIN.x, -342] }, [
          node(
            'swatches',
            { id: 'card' },
            Array.from({ length: SWATCH.count }, (_, index) =>
              picture('swatch', { at: [(index - (SWATCH.count - 1) / 2) * SWATCH.step + 0.5, 2], hidden: true }),
            ),
          ),
        ]),
        node(
          'lifeNode',
          { id: 'lives', at: [-420, 304] },
          [-80, 0, 80].map((x) => picture('heart', { at: [x, 0], scale: 0 })),
        ),
        panel('count', [230, 100], { at: [TIN.x, 308] }, [
          label('curLevel', { id: 'curLevel', text: '0', font: digits, fontSize: 56, at: [-40, 0] }),
          label('maxLevel', { text: '/40', font: digits, fontSize: 38, at: [34, -4] }),
        ]),
      ]),
    ]),
    opening([node('view', { at: [0, -130] }, [picture('note'), words('find-it', { at: [0, 34] }), words('tap-it', { at: [0, -34] })])]),
    node('levelReviveNode', { id: 'revive', hidden: true }, [
      ...catWindow({ title: 'keep-going', holds: 'held-heart', id: 'reviveView' }, [
        says('ask-revive'),
        answer('reviveBtn', [costsVideo, words('button-revive', { at: [0, 4] })]),
      ]),
    ]),
    ownResult('sharp-eyes', [
      node('better', { at: [6, 54], size: [600, 60], with: [part(Layout, { centred: true })] }, [
        words('better-than'),
        label('peopleNum', { text: '0', font: digits, fontSize: 46 }),
        words('of-people'),
      ]),
      picture('red-ring', { at: [-150, -116], scale: 1.05 }),
      label('scoreNum', { text: '0', font: digits, fontSize: 84, at: [-156, -116] }),
      node('towerNode', { id: 'tower', at: [184, -116], size: [330, 110], scale: 0.88, with: [part(Layout, { gap: 4, centred: true })] }, [
        picture('mark'),
        picture('mark'),
        picture('mark'),
      ]),
    ]),
  ],
  { size: [1334, 750] },
);

export const square = prefab(
  'level21Item',
  level21Item,
  { sprNode: '#pan', ring: '#ring' },
  [node('cake', {}, [picture('pan', { id: 'pan' }), picture('wet')]), picture('halo', { id: 'ring', hidden: true })],
  { size: [SQUARE, SQUARE] },
);
