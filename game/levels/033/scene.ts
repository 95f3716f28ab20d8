import { frame, node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { UIToggle } from '../../core/widgets/ui-toggle';
import { Cover } from '../../gameform/items/cover';
import { plug } from '../../gameform/items/plug';
import { levelScene } from '../../gameform/level/scene';
import { basket } from '../../gameform/storage/basket';
import { leaps } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, rubbish, slots, type Thing } from '../../gameform/storage/things';
import { Cold } from './cold';
import { level33Box, level33Drawer } from './containers';
import { levelMap33 } from './map';
import { level33PlugItem } from './plug-item';
import { boxes, drawers, drawerY, fish, fruit, greens, loose, meat, pastry, things, trays } from './things';

const fridge = [312, -57] as const;
/** Let go with its middle so far beside a box, a thing still touches it. */
const NEAR = 50;

/** Empty places that move with what they are in. */
const placesIn = ([x, y]: Place, content: readonly Thing[]): NodeSpec => node('places', { at: [-x, -y] }, [emptyPlaces(content)]);

const tray = (name: keyof typeof trays, [width, height]: Place, content: readonly Thing[]): NodeSpec[] => [
  picture(`${name}Tray`, { id: `${name}Tray`, at: trays[name] }, [placesIn(trays[name], content)]),
  node(`${name}Area`, {
    id: `${name}Area`,
    at: trays[name],
    size: [width + NEAR, height + NEAR],
    with: [part(level33Box, { tray: `#${name}Tray`, targetNode: `#${name}Box` })],
  }),
];

function drawer(name: keyof typeof drawers, width: number, content: readonly Thing[]): NodeSpec[] {
  const x = drawers[name];
  const [front, lip] = [`${name}Front`, `${name}Lip`];
  return [
    picture(`${name}Inside`, { id: `${name}Inside`, at: [x, drawerY + 50], hidden: true }, [placesIn([x, drawerY], content)]),
    picture(front, {
      id: front,
      at: [x, -318],
      anchor: [0.5, 0],
      with: [part(Cover), part(UIToggle, { Frams: [front, front, lip].map(frame) })],
    }),
    node(`${name}Area`, {
      id: `${name}Area`,
      at: [x, drawerY - 20],
      size: [width, 200],
      with: [part(level33Drawer, { front: `#${front}`, drawerBoxNode: `#${name}Inside` })],
    }),
  ];
}

const flakes = [60, 170, 250, 350, 420, 530, 590].map((x, index) =>
  picture('flake', { at: [x - fridge[0], 160], scale: 0.6 + (index % 3) * 0.2, opacity: 0 }),
);

/** A kitchen: the shopping waits in a basket, and the fridge is empty and dark. */
export const level33 = levelScene(
  33,
  levelMap33,
  {
    basketNode: '#basketNode',
    plug: '#插头',
    closedBoxes: boxes.map(({ shows }) => `#${shows}` as const),
    drawers: ['#liftArea', '#rightArea'],
    trays: ['#meatTray', '#pastryTray', '#fruitTray'],
  },
  'worktop',
  [
    plug(level33PlugItem, { socket: [-330, 150], from: [0, 20], lies: [-46, 130] }),
    picture('fridge', { id: 'fridge', at: fridge }),
    node('lightAnim', { at: fridge, hidden: true, with: [part(Cold)] }, [picture('light'), ...flakes]),
    emptyPlaces([...loose, ...boxes]),
    gladCat({ at: [-216, -76], scale: 0.44, with: [leaps('#fridge', { at: [302 - fridge[0], -28 - fridge[1]], plays: 'proud' })] }),
    ...tray('meat', [170, 100], meat),
    ...tray('pastry', [170, 100], pastry),
    ...tray('fruit', [262, 150], fruit),
    ...drawer('lift', 196, fish),
    ...drawer('right', 408, greens),
    basket(
      [meat, fruit].map((group) => group.map(({ name }) => name!)),
      { at: [-526, -262], peeps: 'shopping', pause: 0, room: { at: [20, 62], size: [290, 440] } },
    ),
    node('areaNode', { at: [fridge[0], 36], size: [620, 392] }),
    looseThings(things),
    rubbish([]),
    slots(things),
  ],
);
