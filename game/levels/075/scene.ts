import { frame, Mask, node, part, picture, the, type NodeSpec, type Place } from '../../../engine';
import { lies } from '../../../art/face/places';
import { Face } from '../../gameform/care/face';
import { face } from '../../gameform/care/scene';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import type { EdgeKind } from '../../gameform/wipe/edges';
import { FlyingHair } from './flying-hair';
import { levelMap75 } from './map';

const hair = lies('hairFront');
const state = (name: string, shows: string, edge: EdgeKind = 'clean', wiped = false): NodeSpec =>
  ticket(name, { size: hair.size, at: hair.at, wiped, edge }, [picture(shows)]);

const found: readonly (readonly [shows: string, x: number, y: number, angle: number])[] = [
  ['gumPink', -130, 60, 10], ['crayon', 60, 110, -34], ['gumGreen', 140, -70, 40], ['leaf', -50, -150, 20], ['gumBlue', 30, -20, 0],
]; // prettier-ignore
const stars: readonly Place[] = [
  [-120, 90],
  [20, 140],
  [130, 20],
  [-60, -30],
  [70, -110],
];

/** A lock from its root: its lower half hangs from the upper one. */
const strand = (x: number, y: number, scale: number): NodeSpec =>
  node('strand', { at: [x, y], scale: [x < 0 ? -scale : scale, scale] }, [
    node('tip', { at: [0, -118] }, [picture('end', { shows: 'tip', at: [0, -105] })]),
    picture('lock', { at: [0, -70] }),
  ]);
const strands = [-4, 4, -3, 3, -2, 2, -1, 1, 0].map((n) => strand(n * 47, 8 - n * n * 0.6, 1.06 - Math.abs(n) * 0.02));

const adorned = (hidden: boolean, at: Place, scale = 1): NodeSpec[] =>
  ['bow', 'flower', 'butterfly'].map((shows) => picture(shows, { at, scale, hidden }));

const mirror = node('mirror', { id: 'mirror', at: [-430, 44], scale: 0.84 }, [
  picture('glass'),
  node('reflection', { size: [320, 380], with: [part(Mask, { kind: 'picture', picture: frame('glass') })] }, [
    face('lady', {
      id: 'lady',
      at: [0, -26],
      scale: 0.52,
      feels: 'worried',
      over: { hairFront: [picture('unwashed', { ...hair }), picture('messy', { ...hair }), ...adorned(true, [150, 170], 0.8)] },
    }),
  ]),
  picture('frame'),
]);

/** In a parlour, on a Friday: she sees herself in the mirror, and the player her hair. */
export const level75 = levelScene(
  75,
  levelMap75,
  { mirror: '#mirror', lady: the(Face, '#lady'), locks: the(FlyingHair, '#locks'), clipBox: '#clipBox', jewelBox: '#jewelBox' },
  'beautyParlour',
  [
    mirror,
    watchingCat({ at: [-570, -260], scale: 0.5 }),
    node('roleNode', { at: [-30, 20], scale: 0.8, size: [500, 640] }, [
      picture('backOfHer', lies('body')),
      node('list0', { id: 'locks', hidden: true, with: [part(FlyingHair)] }, strands),
      picture('crown', { ...hair, hidden: true }),
      picture('combed', hair),
      state('ticket5_1', 'soaked', 'film'),
      picture('沐浴露液体', { shows: 'gel', at: [0, 70], hidden: true }),
      state('ticket5', 'suds', 'foam'),
      ticket('lather', { size: hair.size, at: hair.at, wiped: true }, []),
      state('ticket3', 'rinsed'),
      state('ticket2', 'damp'),
      state('ticket6', 'tangled', 'film', true),
      node(
        'list2',
        { size: [400, 380] },
        found.map(([shows, x, y, angle]) => picture('口香糖', { shows, at: [x, y], angle })),
      ),
      node(
        'list1',
        { size: [400, 380], hidden: true },
        stars.map((at, index) => picture('星星', { shows: `star${index}`, at, angle: index * 25 })),
      ),
      node('ticket1', { size: [420, 420] }),
      node('list3', {}, [picture('发夹', { shows: 'oldClip', at: [120, 160], angle: -20 })]),
      node('list4', {}, adorned(true, [0, 60])),
    ]),
    node('clipBox', { id: 'clipBox', at: [290, -270], scale: 0.8 }, [
      picture('clipBox'),
      picture('empty', { shows: 'oldClip-slot' }),
      node('首饰盒_1', {}, [picture('发夹', { shows: 'oldClip', hidden: true })]),
    ]),
    node('jewelBox', { id: 'jewelBox', at: [440, -30], scale: 0.9, hidden: true }, [
      picture('jewelBox'),
      node('首饰盒_9', {}, [picture('bow', { at: [0, 170] }), picture('flower', { at: [0, -6] }), picture('butterfly', { at: [0, -178] })]),
    ]),
    toolTray(
      [
        tool('镊子_2', { ...grip('tweezers', 0.68), shows: 'tweezers', tipSize: [30, 30] }),
        tool('梳子_3', { ...grip('comb', 0.7), shows: 'comb', tipSize: [80, 60] }),
        tool('洗发水_4', { ...grip('lotion', 0.62), shows: 'shampoo' }),
        tool('刷子_5', { ...grip('scrubbingBrush', 0.7), shows: 'scrubber', tipSize: [80, 40] }),
        tool('花洒_6', { ...grip('shower', 0.62), shows: 'shower' }),
        tool('毛巾_7', { ...grip('towel', 0.62), shows: 'towel', tipSize: [80, 50] }),
        tool('吹风机_8', { ...grip('hairDryer', 0.72), shows: 'dryer' }),
      ],
      { columns: 2, width: 126, places: 6 },
    ),
  ],
);
