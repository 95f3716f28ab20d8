import { node, part, picture, the, type NodeSpec, type Place } from '../../../engine';
import { Customers, customers } from '../../gameform/kitchen/customers';
import { levelScene } from '../../gameform/level/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { dishes, HELPINGS, type Dish } from './dishes';
import { Ladle } from './ladle';
import { levelMap92 } from './map';
import { OrderCard } from './order-card';
import { compartments, ladleAt, paddleAt, plate, trayAt } from './places';

const card = [246, 138] as const;
const trays = { meat: 'trayMeat', greens: 'trayGreens', rice: 'trayRice' } as const;

/** A tray full of it, in rows. */
const heap = Array.from({ length: 15 }, (_, index) => {
  const row = Math.floor(index / 4);
  return { at: [((index % 4) - 1.5) * 25 + (row % 2) * 8 - 4, 38 - row * 22] as Place, angle: ((index * 47) % 70) - 35 };
});
const tray = (name: Dish, index: number): NodeSpec =>
  picture(
    name,
    { shows: trays[dishes[name]], at: trayAt(index) },
    heap.map((lies) => picture('some', { shows: name, ...lies, scale: 0.74 })),
  );

const ladle = (name: string, at: Place, swing: number, spills: number): NodeSpec =>
  picture(name, { id: name, at, scale: 0.84, with: [part(Ladle, { pile: `#${name}Pile`, button: `#${name}Button`, swing, spills })] }, [
    node('pile', { id: `${name}Pile`, at: [-32, -8] }),
    picture('douBtn', { id: `${name}Button`, shows: 'wiggle', at: [70, -52], hidden: true }),
  ]);

const [people, said] = customers(
  [
    { of: 'worker', voice: 'lowVoice' },
    { of: 'girl', voice: 'highVoice' },
    { of: 'granddad', voice: 'lowVoice' },
  ],
  { at: [-394, 186], scale: 0.46, mouth: [80, -78] },
);

/** Behind the counter of a canteen, at noon. */
export const level92 = levelScene(
  92,
  levelMap92,
  {
    customers: the(Customers, '#customers'),
    card: the(OrderCard, '#card'),
    plate: '#plate',
    trays: '#trays',
    ladle: the(Ladle, '#ladle'),
    paddle: the(Ladle, '#paddle'),
    treat: '#treat',
    cat: '#cat',
  },
  'kitchen',
  [
    people,
    picture('counter', { at: [0, -266], size: [2200, 600] }),
    picture('order', { id: 'card', at: card, scale: 1.35, hidden: true, with: [part(OrderCard, { holder: '#signs', time: '#time' })] }, [
      node(
        'signs',
        { id: 'signs' },
        Array.from({ length: HELPINGS }, (_, index) =>
          node('sign', { at: [(index - 1.5) * 80, 8] }, [picture('signMeat'), picture('signGreens')]),
        ),
      ),
      picture('time', { id: 'time', shows: 'white', color: 0xf59a86, size: [290, 6], at: [0, -37] }),
    ]),
    picture(
      'plate',
      { id: 'plate', at: plate, hidden: true },
      compartments.map((place, index) => node(String(index + 1), place)),
    ),
    node('trays', { id: 'trays' }, (Object.keys(dishes) as Dish[]).map(tray)),
    watchingCat({ id: 'cat', at: [590, -96], scale: 0.46 }),
    picture('treat', { id: 'treat', at: [480, -110], scale: 0.8 }),
    ladle('paddle', paddleAt, 10, 4),
    ladle('ladle', ladleAt, 30, 5),
    said,
  ],
);
