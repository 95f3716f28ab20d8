import { node, part, Particles, picture, type Emission, type NodeSpec } from '../../../engine';
import { handNails } from '../../../art/body/places';
import { clipping } from '../../gameform/care/clip-nail';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap108 } from './map';
import { colours, fingers, hand, nearNails, sores } from './places';

const at = [-110, -92] as const;

/** Nails are drawn from near: on the whole hand they are as much smaller. */
const SMALL = 0.43;
const nailsOn = (name: string, shows: string, hidden = false) =>
  node(
    name,
    { id: name, hidden },
    handNails.map(({ at, size, angle }) => picture('nail', { shows, at, angle: -angle, scale: size * SMALL })),
  );
const nails = (shows: string): NodeSpec[] =>
  nearNails.map(({ at, size, angle }) => picture('nail', { shows, at, angle: -angle, scale: size }));

const coat = (name: string, shows: string, edge: 'film' | 'foam' = 'film') => ticket(name, { size: hand, edge }, [picture(shows)]);

/** Over each nail, as long as the set is. */
const pressedOn = (shows: (index: number) => string, look: (index: number) => object) =>
  handNails.map(({ at: [x, y], size, angle }, index) =>
    picture(`甲片${index + 1}`, { shows: shows(index), at: [x, y + 8], angle: -angle, scale: size * 0.72, ...look(index) }),
  );

const hearts: Emission = {
  shows: 'heart',
  rate: 6,
  life: [1.1, 1.6],
  speed: [90, 150],
  angle: 90,
  spread: 20,
  area: [320, 300],
  size: [0.5, 1],
  scale: [0.4, 1],
  opacity: [0, 1, 0],
};

const tools = [
  tool('喷雾', grip('sprayBottle', 0.69)),
  tool('毛巾', grip('cloth', 0.8)),
  tool('软膏', grip('tube', 0.8)),
  tool('棉签', { ...grip('swab', 0.8), tipSize: [50, 50] }),
  tool('打磨机', grip('grinder', 0.62), [picture('disc', { at: [-32, 32] })]),
  tool('指甲钳', grip('nailClipper', 0.7), [picture('pressed', { hidden: true })]),
  tool('弯头钩针', { size: [136, 136], held: [32, -32], tip: [-56, 56] }),
  tool('锉刀', { size: [140, 140], held: [40, -40], tip: [-34, 34], tipSize: [60, 60] }),
  tool('甲片', { shows: 'packet', size: [120, 150], tip: [0, 0], tipSize: [90, 120] }),
];

/** A hand that has worked hard, its fingers from near, and a new set of nails. */
export const level108 = levelScene(
  108,
  levelMap108,
  {
    glove: '#glove',
    warmth: '#warmth',
    dry: '#dry',
    rawNails: '#rawNails',
    neatNails: '#neatNails',
    marks: '#marks',
    set: '#set',
    box: '#box',
    rays: '#rays',
  },
  'beautyParlour',
  [
    picture('rays', { id: 'rays', at: [at[0], 60], hidden: true }),
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    node('roleNode', { at, size: hand }, [
      picture('sleeve', { at: [17, -985], size: [236, 1400], insets: [0, 60, 0, 30] }),
      picture('hand'),
      nailsOn('rawNails', 'rawNail'),
      nailsOn('neatNails', 'polishedNail', true),
      picture('ticket1', { id: 'dry', shows: 'dry' }),
      node(
        'ticket3',
        {},
        sores.map((place) => picture('sore', { at: place })),
      ),
      ticket('ticket2', { size: hand, wiped: true }, [picture('dirt')]),
      coat('ticket4', 'spray'),
      ticket(
        'ticket5',
        { size: hand, wiped: true, edge: 'film' },
        sores.map((place) => node('药膏', { at: place, size: [70, 66] }, [picture('药霜', { shows: 'cream', hidden: true })])),
      ),
      coat('ticket6', 'balm'),
      node('指尖', { at: [0, 150], size: [380, 250] }),
      node('手1', { at: [0, 20], size: [340, 440] }),
      picture('手模', { id: 'glove', shows: 'glove', hidden: true }),
      node('warmth', { id: 'warmth', at: [0, 40], hidden: true, with: [part(Particles, { emits: hearts })] }),
      node(
        'marks',
        { id: 'marks', hidden: true },
        pressedOn(
          () => 'mark',
          (index) => ({ color: colours[index] }),
        ),
      ),
      node(
        'hide甲片',
        { id: 'set' },
        pressedOn(
          (index) => `甲片${index + 1}`,
          () => ({ hidden: true }),
        ),
      ),
    ]),
    node('指甲', { at: [-90, -70], size: fingers, hidden: true }, [
      picture('fingers'),
      node('ticket10', {}, nails('neatNail')),
      ticket('ticket9', { size: fingers, wiped: true }, nails('grime')),
      node(
        'ticket8',
        {},
        nearNails.map((nail) => clipping('free', nail)),
      ),
      ticket('ticket7', { size: fingers, wiped: true }, nails('rawNail')),
      ticket('ticket11', { size: fingers, edge: 'film' }, nails('polishedNail')),
      picture('towel', { at: [0, -545], size: [900, 700], insets: [0, 120, 0, 10] }),
    ]),
    picture('美甲盒', { id: 'box', shows: 'nailBox', at: [400, -190], hidden: true }, [
      node(
        'show甲片',
        {},
        handNails.map(({ size }, index) => picture(`甲片${index + 1}`, { at: [(index - 2) * 70, 2], scale: size * 0.72 })),
      ),
    ]),
    toolTray(tools, { columns: 1, places: 1 }),
  ],
);
