import { Button, handler, node, part, Particles, picture, type Emission } from '../../../engine';
import { plug } from '../../gameform/items/plug';
import { levelScene } from '../../gameform/level/scene';
import { leaps } from '../../gameform/storage/cat-wins';
import { cornerBin } from '../../gameform/storage/corner-bin';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, rubbish, slots } from '../../gameform/storage/things';
import { bay, bays, cabinet } from './cabinet';
import { GlassDoor } from './door';
import { plugItemNode22 } from './goods';
import { Hum } from './hum';
import { levelMap22 } from './map';
import { goods, wetThings } from './things';

const [x, y] = cabinet;
const names = ['left', 'middle', 'right'] as const;
/** The outer doors open outwards. */
const hinges = [0, 0, 1] as const;
const underDoors = -112;
const socket = [-578, 84] as const;

const song: Emission = {
  shows: 'note',
  rate: 7,
  life: [1.2, 2],
  speed: [60, 130],
  angle: 90,
  spread: 40,
  gravity: -30,
  area: [760, 60],
  size: [0.5, 0.95],
  scale: [0, 1, 1, 0.6],
  opacity: [0, 1, 1, 0],
  spin: [-40, 40],
  tint: [0xf2675c, 0x8a6ad0, 0x3aa9ae, 0xf7a733],
};

/** A music room after the rain: its things belong into a cabinet that keeps them dry. */
export const level22 = levelScene(
  22,
  levelMap22,
  {
    plugNode: '#plugNode',
    plugBtnNode: '#plug',
    plugDue: '#plugDue',
    notYet: '#notYet',
    doors: names.map((name) => `#${name}` as const),
    buttons: names.map((name) => `#${name}Button` as const),
  },
  'room',
  [
    picture('floor', { at: [0, -318], size: [2400, 460] }),
    picture('rug', { at: [-44, -266] }),
    picture(
      'plug',
      { id: 'plug', shows: 'plugAsleep', at: [-574, 40], with: [part(Button, { clicked: handler('#root', levelMap22, 'onBtnPlug') })] },
      [picture('plugDue', { id: 'plugDue', shows: 'plugButton', hidden: true })],
    ),
    plug(plugItemNode22, { socket, from: [-440, -92], leaves: [-60, -20], lies: [-570, -64], leans: 14 }),
    picture('notYet', { id: 'notYet', at: [socket[0] + 54, socket[1] + 46], hidden: true }),
    picture('cabinet', { id: 'cabinet', at: cabinet }),
    picture('gauge', { at: [x - 142, underDoors] }, [picture('needle', { id: 'needle', at: [0, -24], anchor: [0.5, 0.1], angle: 52 })]),
    emptyPlaces(goods),
    node('inside', { id: 'inside' }),
    ...names.map((name, index) =>
      picture(name, {
        id: name,
        shows: 'door',
        at: [x + bays[index]! + (hinges[index]! - 0.5) * bay.width, y + bay.y],
        anchor: [hinges[index]!, 0.5],
        with: [part(GlassDoor)],
      }),
    ),
    ...names.map((name, index) =>
      picture(`${name}Button`, {
        id: `${name}Button`,
        shows: 'doorButton',
        at: [x + bays[index]!, underDoors],
        with: [part(Button, { clicked: handler(`#${name}`, GlassDoor, 'turn') })],
      }),
    ),
    node('lightAnim', { at: cabinet, hidden: true, with: [part(Hum, { needle: '#needle', cabinet: '#cabinet' })] }, [
      picture('lit'),
      node('song', { at: [0, 120], with: [part(Particles, { emits: song })] }),
    ]),
    gladCat({
      at: [594, -174],
      scale: 0.37,
      with: [leaps('#cabinet', { at: [250, 210], after: 1.1, scale: 0.32, plays: 'waving' })],
    }),
    node('areaNode', { at: [x, y + bay.y], size: [860, 320] }),
    looseThings(goods),
    rubbish(wetThings),
    slots(goods),
  ],
  [cornerBin],
);
