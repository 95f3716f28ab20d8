import { node, part, Particles, picture, type Emission, type NodeSpec, type Place } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { cleaned, fitted } from '../../gameform/machine/fittings';
import { grip } from '../../gameform/tools/grips';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap100 } from './map';
import { fittings } from './parts';
import { sizes } from './sizes';

const hoodAt = [-30, 136] as const;
const benchAt = [10, -90] as const;

/** Steam goes everywhere but up, until something draws it. */
const steam: Emission = { shows: 'mist', rate: 9, life: [1.6, 2.6], spread: 16, area: [110, 14], size: [0.7, 1.1], opacity: [0, 0.75, 0] };
const aside: Emission = { ...steam, tint: 0x9a9088, speed: [70, 130], gravity: -10, scale: [0.5, 2.4] };
const up: Emission = {
  ...steam,
  tint: 0xb9d2dc,
  rate: 46,
  life: [0.9, 1.1],
  area: [64, 10],
  speed: [170, 200],
  spread: 1,
  opacity: [0, 0.6, 0.6, 0],
  size: [1.1, 1.5],
  scale: [0.8, 0.5],
};

/** What hangs under the ceiling because nothing draws it. */
const smoke = node(
  'smoke',
  { id: 'smoke', z: -2 },
  (
    [
      [-470, 90, 560],
      [-330, -90, 480],
      [-560, -60, 420],
      [420, 110, 580],
      [350, -80, 460],
      [560, -20, 480],
    ] as const
  ).map(([x, y, width]) => picture('mist', { at: [x, y], size: [width, width * 0.62], color: 0x6f645c, opacity: 190 })),
);

const steaming = (name: string, [x, y]: Place, way: number): NodeSpec[] => [
  node(`${name}Aside`, { at: [x, y], with: [part(Particles, { emits: { ...aside, angle: 90 + way } })] }),
  node(`${name}Up`, { at: [x, y], hidden: true, with: [part(Particles, { emits: up })] }),
];

const hood = node('roleNode', { at: hoodAt, size: sizes.hood }, [
  picture('hood'),
  smoke,
  picture('duct', { at: [0, 320], z: -1 }),
  layer('抹布ticket3', 'hoodFilm', sizes.hood, { unit: 2 }),
  ...fitted(fittings),
  picture('lights', { id: 'lights', hidden: true }),
  node('stove', { at: [0, -420] }, [
    picture('stove', { at: [0, -30] }),
    picture('pot', { at: [-120, 40] }, [picture('soup', { at: [0, 27] })]),
    picture('pan', { at: [140, 16] }, [picture('egg', { at: [0, 9] })]),
    ...steaming('left', [-120, 80], 62),
    ...steaming('right', [136, 40], -62),
  ]),
]);

type Bench = keyof typeof sizes;

/** A part, what dulls it, what sticks to it, and what is spread over that. */
const bench = (name: string, shows: Bench, layers: readonly NodeSpec[]): NodeSpec => {
  const size = sizes[shows];
  const [width, height] = size;
  // One looks through the shell: it has its shadow at its foot.
  const [at, tall]: [Place, number] = shows === 'shell' ? [[0, -height * 0.5], height * 0.24] : [[0, -16], height * 1.2];
  const shade = picture('glow', { size: [width * 1.16, tall], at, color: 0x7a3b1e, opacity: 90, z: -1 });
  return node(name, { at: benchAt, size, scale: 0.92, hidden: true }, [picture(shows, { size }), shade, ...layers]);
};

/** Along the wall behind the bench: where each part stands there, and its share of its size. */
const lineUp = node(
  'lineUp',
  { id: 'lineUp', hidden: true },
  (
    [
      ['controls', -352, 0.26],
      ['impeller', -208, 0.32],
      ['shell', -56, 0.25],
      ['plate', 108, 0.25],
      ['cup', 242, 0.3],
      ['filter', 372, 0.25],
    ] as const
  ).map(([shows, x, scale], index) =>
    picture(`clean${index + 1} waits`, { shows, at: [x, 92], size: sizes[shows], scale, anchor: [0.5, 0] }, [
      picture('dirt', { shows: `${shows}Grease`, size: sizes[shows], anchor: [0.5, 0] }),
    ]),
  ),
);

const unit = 2;
/** Under the grease there is a trace of it, which water doesn't take. */
const film = (of: Bench): NodeSpec => layer('抹布ticket3', `${of}Grease`, sizes[of], { unit, opacity: 100 });
const grease = (of: Bench, name = '海绵擦ticket2'): NodeSpec => layer(name, `${of}Grease`, sizes[of], { unit });
const foam = (of: Bench): NodeSpec => layer('清洁剂ticket1', `${of}Foam`, sizes[of], { unit, wiped: false, edge: 'foam' });
const washed = (of: Bench): NodeSpec[] => [film(of), grease(of), foam(of)];

/** A kitchen in which one can hardly see the cook: the hood above the stove is full of old fat. */
export const level100 = levelScene(
  100,
  levelMap100,
  { lights: '#lights', smoke: '#smoke', lineUp: '#lineUp' },
  ['kitchen', 'worktop'],
  [
    lineUp,
    hood,
    cleaned('cleanParts', fittings),
    bench('clean1', 'controls', washed('controls')),
    bench('clean2', 'impeller', [layer('长刷ticket4', 'impellerFluff', sizes.impeller, { unit }), ...washed('impeller')]),
    bench('clean3', 'shell', washed('shell')),
    bench('clean4', 'plate', washed('plate')),
    bench('clean5', 'cup', [layer('抹布ticket1', 'cupGrease', sizes.cup, { unit })]),
    bench('clean6', 'filter', [
      film('filter'),
      grease('filter', '小水枪ticket3'),
      foam('filter'),
      layer('铁刷ticket2', 'filterSlurry', sizes.filter, { unit, wiped: false, edge: 'foam' }),
    ]),
    watchingCat({ at: [-570, -260], scale: 0.5 }),
    toolTray(
      [
        tool('清洁剂', grip('sprayBottle', 0.72)),
        tool('海绵擦', { ...grip('sponge', 0.76), tipSize: [70, 70] }),
        tool('抹布', grip('cloth', 0.8)),
        tool('长刷', { size: [150, 150], held: [44, -44], tip: [-44, 44], tipSize: [50, 50], holds: [picture('fluff', { hidden: true })] }),
        tool('铁刷', { size: [150, 106], held: [0, 16], tip: [0, -34], tipSize: [90, 40] }),
        tool('小水枪', grip('washerGun', 0.7)),
      ],
      { columns: 1, places: 1, middle: 420 },
    ),
  ],
);
