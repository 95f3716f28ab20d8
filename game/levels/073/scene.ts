import { BoxCollider, figure, node, part, picture, the, type NodeOptions, type NodeSpec, type Place } from '../../../engine';
import { houseCat } from '../../../art/puppets';
import { MoveControl } from '../../core/mover/move-control';
import { speechPaper, words } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { HandsOffStage } from './hands-off-stage';
import { HouseStage } from './house-stage';
import { levelMap73 } from './map';
import { PitStage } from './pit-stage';
import { Runner } from './runner';

/** The upper side of the ground. */
const TOP = -96;
const FAR = 1100;
const SOLID = 1;
/** What carries the cat is so thick that it never falls through. */
const STRIP = 70;
const PIT = { from: -250, to: 190, depth: 190 } as const;
const TRUNK = 470;

const touching = (group: string, more: Partial<Pick<BoxCollider, 'tag' | 'offset' | 'size'>> = {}) => part(BoxCollider, { group, ...more });

function ground(shows: string, from: number, to: number, top = TOP, name = 'ground'): NodeSpec[] {
  const x = (from + to) / 2;
  return [
    picture('earth', { shows, at: [x, top - 250], size: [to - from, 500], tiled: true }),
    node(name, { at: [x, top - STRIP / 2], size: [to - from, STRIP], with: [touching('road')] }),
  ];
}
/** Nobody leaves the screen, and nobody climbs out of a pit. */
const wall = (x: number, top: number, height: number): NodeSpec =>
  node('wall', { at: [x, top - height / 2], size: [20, height], with: [touching('road', { tag: SOLID })] });
/** All of the cat stays in sight on any screen. */
const edges = [wall(-640, 700, 1200), wall(672, 700, 1200)];

const enemy = (name: string, shows: string, options: NodeOptions, size: Place): NodeSpec =>
  picture(name, { shows, ...options, with: [touching('enemy', { size: { width: size[0], height: size[1] } })] });

const depth = TOP - PIT.depth;
const pitStage = node(
  'pit',
  {
    id: 'pit',
    with: [
      part(PitStage, {
        runner: the(Runner, '#cat'),
        curtain: '#curtain',
        begins: [-540, TOP + 2],
        lift: '#lift',
        spikes: '#spikes',
        eagle: '#eagle',
        clouds: '#clouds',
      }),
    ],
  },
  [
    ...edges,
    picture('crown', { at: [TRUNK + 60, 250], scale: 1.2 }),
    picture('trunk', { shows: 'trunk', at: [TRUNK + 50, 100], size: [110, 400], with: [touching('road', { tag: SOLID })] }),
    picture('crown', { at: [TRUNK + 50, 330], scale: 0.7 }),
    picture('nest', { at: [TRUNK + 44, 214], scale: 0.8 }),
    node('goal', { at: [TRUNK - 10, 214], size: [60, 60], with: [touching('end')] }),
    picture('hole', { at: [(PIT.from + PIT.to) / 2, TOP - 250], size: [PIT.to - PIT.from, 500] }),
    node(
      'lift',
      { id: 'lift', at: [(PIT.from + PIT.to) / 2, depth - PIT.depth / 2], size: [PIT.to - PIT.from, PIT.depth], with: [touching('road')] },
      [
        picture('earth', { shows: 'ground', at: [0, -155], size: [PIT.to - PIT.from, 500], tiled: true }),
        node('trigger', { at: [0, PIT.depth / 2], size: [PIT.to - PIT.from - 40, 20], with: [touching('buffer')] }),
        node(
          'spikes',
          { id: 'spikes', at: [0, PIT.depth / 2] },
          [-150, -75, 0, 75, 150].map((x) => picture('cactus', { at: [x, 36] })),
        ),
      ],
    ),
    wall(PIT.from + 4, TOP - 14, 400),
    wall(PIT.to - 4, TOP - 14, 400),
    ...ground('ground', -FAR, PIT.from),
    ...ground('ground', PIT.to, FAR, TOP, 'root'),
    picture('signpost', { at: [-350, TOP + 92] }, [words('jump-here', { at: [-8, 50] })]),
    node('clouds', { id: 'clouds' }),
    enemy('eagle', 'eagle', { id: 'eagle', at: [840, 86], hidden: true }, [80, 44]),
  ],
);

const title = (name: string, says: string, isShown = false): NodeSpec => node(name, { hidden: !isShown }, [words(says, { at: [0, 4] })]);
const houseStage = node(
  'houses',
  {
    id: 'houses',
    hidden: true,
    with: [
      part(HouseStage, {
        runner: the(Runner, '#cat'),
        curtain: '#curtain',
        begins: [-500, TOP + 2],
        box: '#box',
        full: '#full',
        next: '#next',
        taken: '#taken',
        home: '#home',
        open: '#openHome',
        hand: '#hand',
        says: '#says',
        titles: '#titles',
      }),
    ],
  },
  [
    ...edges,
    picture('banner', { at: [0, 286] }),
    node('titles', { id: 'titles', at: [0, 290] }, [title('2', 'find-home', true), title('1', 'not-the-door'), title('3', 'taken-house')]),
    enemy('1', 'door', { at: [560, TOP + 106] }, [60, 180]),
    picture('next', { id: 'next', shows: 'houseShut', at: [0, 132], scale: 0.44, hidden: true }),
    picture('box', { id: 'box', shows: 'boxOpen', at: [0, 112], with: [touching('road', { tag: SOLID })] }, [
      picture('full', { id: 'full', shows: 'boxFull' }),
      node('trigger', { at: [0, -58], size: [70, 16], with: [touching('buffer')] }),
    ]),
    ...ground('floor', -FAR, FAR),
    enemy('3', 'houseTaken', { id: 'taken', at: [-236, TOP + 80], hidden: true }, [70, 100]),
    picture(
      'home',
      { id: 'home', shows: 'houseShut', at: [286, TOP + 80], hidden: true, with: [touching('end', { size: { width: 60, height: 100 } })] },
      [
        picture('openHome', { id: 'openHome', shows: 'houseOpen', hidden: true }),
        picture('hand', { id: 'hand', at: [40, -50], angle: 20, opacity: 0 }),
      ],
    ),
    node('says', { id: 'says', at: [290, TOP + 166], hidden: true }, [
      speechPaper([230, 150], { anchor: [0, 0] }),
      words('who-is-it', { at: [115, 88] }),
      words('come-in', { at: [115, 88] }),
    ]),
  ],
);

const popUp = (name: string, says: string, shows: string): NodeSpec =>
  picture(name, { shows: 'popUp', hidden: true }, [
    picture(shows, { at: [0, 44] }),
    words(says, { at: [0, -78] }),
    picture('hand', { at: [240, -48], angle: 20 }),
  ]);
const handsOffStage = node(
  'handsOff',
  {
    id: 'handsOff',
    hidden: true,
    with: [
      part(HandsOffStage, {
        runner: the(Runner, '#cat'),
        curtain: '#curtain',
        begins: [-520, TOP + 2],
        catScale: 1.4,
        title: '#title',
        popUps: '#popUps',
        bowl: '#bowl',
        fish: '#fish',
        glass: '#glass',
      }),
    ],
  },
  [
    ...edges,
    ...ground('floor', -FAR, FAR),
    picture('title', { id: 'title', shows: 'banner', at: [0, 286] }, [words('hands-off', { at: [0, 4] })]),
    picture('bowl', { id: 'bowl', at: [-70, TOP + 34], with: [touching('buffer', { size: { width: 30, height: 50 } })] }),
    picture('fish', { id: 'fish', at: [430, TOP + 40], with: [touching('buffer', { size: { width: 30, height: 50 } })] }),
  ],
);

const cat = node(
  'cat',
  {
    id: 'cat',
    with: [
      touching('role', { offset: { x: 0, y: 46 }, size: { width: 60, height: 92 } }),
      part(Runner, { stage: the(PitStage, '#pit') }),
      part(MoveControl),
    ],
  },
  [figure('look', houseCat, { plays: 'daiji', scale: 0.6 })],
);

/** Three stages in which the obvious move is the wrong one. */
export const level73 = levelScene(
  73,
  levelMap73,
  {
    runner: the(Runner, '#cat'),
    pad: '#pad',
    jumpButton: '#jump',
    stages: ['#pit', '#houses', '#handsOff'],
    bubble: '#bubble',
  },
  ['garden', 'street', 'livingRoom'],
  [
    pitStage,
    houseStage,
    handsOffStage,
    node('start', {}, [cat]),
    node('bubble', { id: 'bubble', hidden: true }, [
      speechPaper([330, 150], { anchor: [0, 0] }),
      ...[0, 1, 2].map((stage) => words(`hello-${stage}`, { at: [165, 88] })),
    ]),
    picture('curtain', { id: 'curtain', shows: 'white', color: 0xfff3e0, size: [2600, 1600], hidden: true }),
    node('pad', { id: 'pad', at: [-486, -276], size: [330, 190] }, [picture('left', { at: [-82, 0] }), picture('right', { at: [82, 0] })]),
    picture('jump', { id: 'jump', at: [560, -276] }),
    node('popUps', { id: 'popUps', at: [222, 104], scale: 0.9 }, [
      popUp('start', 'tap-to-start', 'go'),
      popUp('prize', 'tap-for-prize', 'gift'),
      popUp('lost', 'you-lost', 'cross'),
    ]),
    node('glass', { id: 'glass', size: [2600, 1600], hidden: true }),
  ],
);
