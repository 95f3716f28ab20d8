import { node, part, picture } from '../../../engine';
import { centreIn } from '../../gameform/items/fits';
import { plug } from '../../gameform/items/plug';
import { levelScene } from '../../gameform/level/scene';
import { leaps } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, rubbish, slots } from '../../gameform/storage/things';
import { caseLidNode } from './lid';
import { Lights } from './lights';
import { levelMap10 } from './map';
import { CasePlug } from './plug';
import { seats } from './seats';
import { hollow, parts, small } from './things';

const [x, y] = hollow;
const monitor = [-430, 62] as const;
const socket = [580, 70] as const;

/** What turns once the power is on: from the middle of the case, and how large. */
const fans = [
  [-136, 112, 0.92],
  [38, 168, 0.35],
  [146, 168, 0.35],
  [33, -43, 0.42],
  [101, -43, 0.42],
] as const;

const mainboard = parts.map((thing) =>
  thing.shows === 'mainboard'
    ? { ...thing, children: Object.entries(seats).map(([name, at]) => picture(name, { at, hidden: true })) }
    : thing,
);

/** A desk with an open case: its parts lie around, and the socket waits on the wall. */
export const level10 = levelScene(
  10,
  levelMap10,
  {
    caseLidNode: '#lid',
    mainBoard: '#mainboard',
    mounted: '#机箱节点1',
    plugNode: '#plugNode',
    notYet: '#notYet',
    mask: '#mask',
    anim: '#anim',
  },
  'room',
  [
    picture('table', { at: [0, -308], size: [2400, 460] }),
    picture('mat', { at: [0, -262] }),
    picture('mask', { id: 'mask', shows: 'white', size: [2600, 1500], color: 0x24143c, hidden: true }),
    picture('monitor', { at: monitor }),
    picture('tower', { id: 'tower', at: [x, y - 2] }),
    emptyPlaces(parts),
    node('机箱节点1', { id: '机箱节点1', at: hollow }),
    picture('lid', { id: 'lid', at: hollow, with: [part(caseLidNode)] }),
    node('anim', { id: 'anim', at: hollow, hidden: true, with: [part(Lights)] }, [
      picture('halo', { shows: 'glow', scale: 9, opacity: 45 }),
      ...fans.map(([left, up, scale]) => picture('fan', { shows: 'spinning', at: [left, up], scale })),
      picture('strip'),
      picture('screenOn', { at: [monitor[0] - x, monitor[1] + 32 - y] }),
    ]),
    gladCat({ at: [-152, -126], scale: 0.42, with: [leaps('#tower', { at: [94, 230], after: 1, scale: 0.36, plays: 'asleep' })] }),
    node('areaNode', { at: hollow, size: [520, 480] }),
    plug(CasePlug, {
      socket,
      from: [450, -150],
      leaves: [70, 10],
      lies: [560, -110],
      leans: 30,
      hidden: true,
      fits: centreIn(),
    }),
    picture('notYet', { id: 'notYet', at: [socket[0] + 34, socket[1] + 42], hidden: true }),
    looseThings([...mainboard, ...small]),
    rubbish([]),
    slots(parts),
  ],
);
