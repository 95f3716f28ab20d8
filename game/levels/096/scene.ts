import { forever, node, part, picture, prefab, the, to } from '../../../engine';
import { iconButton, pillButton, videoMark, words } from '../../core/windows/parts';
import { ButtonEx } from '../../core/widgets/button-ex';
import { Lively } from '../../core/widgets/lively';
import { levelScene } from '../../gameform/level/scene';
import { Watcher, watchingCat } from '../../gameform/tools/watching-cat';
import { level96Box } from './box';
import { helpers } from './helpers';
import { kinds } from './kinds';
import { levelMap96 } from './map';
import { ASIDE, BAR, MAT, slot, TILE } from './places';

/** The last one is bought: until then its price lies on it. */
const SLOTS = [0, 1, 2, 3, 4, 5, 6, 7];

/** A paper flower that the wind turns one way, then the other. */
const shrinks = [to(0.4, { scale: 0.7 }), to(0.4, { scale: 0.5 })];
const turns = forever(to(5, { angle: 720 }), ...shrinks, to(5, { angle: 0 }), ...shrinks);

export const level96 = levelScene(
  96,
  levelMap96,
  {
    cat: the(Watcher, '#cat'),
    map: '#map',
    boxGroup: '#boxGroup',
    boxContent: '#boxContent',
    boxOther3: '#boxOther3',
    btnAddBoxGrid: '#btnAddBoxGrid',
    btnJump: '#btnJump',
    tools: '#tools',
    prize: '#prize',
    treasures: '#treasures',
  },
  'playroom',
  [
    picture('mat', { at: MAT }),
    picture('flowerPot', { at: [596, -302] }),
    picture('flower', { at: [596, -262], scale: 0.5, with: [part(Lively, { does: turns })] }),
    watchingCat({ id: 'cat', at: [-566, -212], scale: 0.5 }),
    pillButton('btnJump', 'teal', { id: 'btnJump', at: [-566, 176], size: [176, 92] }, [words('skip', { at: [0, 4] })]),
    node(
      'tools',
      { id: 'tools' },
      helpers.map(({ name, button }, index) =>
        iconButton(button, name, { at: [588, 214 - index * 116] }, [
          videoMark('imgVideo', { at: [34, -32], scale: 0.8 }),
          picture('imgNum', { shows: 'once', at: [36, -34], hidden: true }),
        ]),
      ),
    ),
    node('map', { id: 'map' }),
    picture('boxGroup', { id: 'boxGroup', shows: 'rack', at: BAR.at, size: BAR.size, insets: [60, 60, 60, 60] }, [
      ...SLOTS.map((index) => picture('slot', { at: slot(index) })),
      picture('btnAddBoxGrid', { id: 'btnAddBoxGrid', shows: 'more', at: slot(7), with: [part(ButtonEx)] }, [
        videoMark('imgVideo', { at: [28, -28], scale: 0.7 }),
      ]),
      node('boxContent', { id: 'boxContent' }),
    ]),
    node('boxOther3', { id: 'boxOther3', at: ASIDE.at }),
    node(
      'treasures',
      { id: 'treasures' },
      kinds.map((_, kind) => {
        const turn = Math.PI * (1.1 - (kind / (kinds.length - 1)) * 1.2);
        const [far, high] = Math.min(kind, kinds.length - 1 - kind) % 2 ? [330, 235] : [415, 325];
        return picture(`thing${kind}`, {
          at: [Math.cos(turn) * far, Math.sin(turn) * high - 40],
          scale: 1.35,
          angle: (kind % 5) * 8 - 16,
          hidden: true,
        });
      }),
    ),
    picture('shineBehind', { id: 'prize', at: [0, 60], hidden: true }, [picture('prize', { shows: 'thing0', scale: 2.2 })]),
  ],
);

export const box = prefab(
  'level96Box',
  level96Box,
  { face: '#tile', thing: '#thing' },
  [picture('tile', { id: 'tile' }), picture('thing', { id: 'thing', shows: 'thing0', at: [0, 5] })],
  { size: [TILE.width, TILE.height] },
);
