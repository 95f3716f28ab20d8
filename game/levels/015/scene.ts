import { node, part, Particles, picture, type Emission } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { takes } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, rubbish, slots } from '../../gameform/storage/things';
import { levelMap15 } from './map';
import { flowers, things } from './things';
import { tree } from './tree';

const falling: Emission = {
  shows: 'petal',
  rate: 1.2,
  life: [3.5, 5.5],
  speed: [20, 80],
  angle: -110,
  spread: 50,
  gravity: 26,
  drag: 0.2,
  area: [620, 150],
  size: [0.7, 1.2],
  turn: [0, 360],
  spin: [-140, 140],
  opacity: [0, 1, 1, 1, 0],
};

/** A low table under a cherry tree. */
export const level15 = levelScene(15, levelMap15, { treeNode: '#tree', pot: '#pot' }, 'park', [
  picture('trunk', { at: [560, 60] }),
  node('tree', { id: 'tree', at: [440, 262], size: [700, 220], with: [part(tree, { canopy: '#canopy', petals: '#petals' })] }, [
    picture('canopy', { id: 'canopy' }, [picture('loosest', { id: 'loosest', at: [-150, -96], scale: 0.42 })]),
  ]),
  gladCat({
    at: [-592, -132],
    scale: 0.48,
    with: [takes('#loosest', { on: 'head', at: [44, 122], scale: 0.9, angle: -16, plays: 'proud' })],
  }),
  picture('table', { at: [10, -44] }),
  emptyPlaces(things),
  node('areaNode', { at: [0, 90], size: [1334, 460] }),
  looseThings([...things, ...flowers]),
  rubbish([]),
  slots(things),
  node('petals', { id: 'petals', at: [420, 240], with: [part(Particles, { emits: falling })] }),
]);
