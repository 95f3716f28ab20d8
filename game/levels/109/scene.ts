import { node, part, Particles, picture, type Emission, type NodeSpec, type Place } from '../../../engine';
import { comesOff } from '../../gameform/items/comes-off';
import { steaming } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { storm } from '../../gameform/level/storm';
import { cleaned, fitted } from '../../gameform/machine/fittings';
import { layer, ticket, tool, toolTray } from '../../gameform/tools/scene';
import { grip } from '../../gameform/tools/grips';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap109 } from './map';
import { fittings, stand } from './parts';
import { PIPES, PIPE_ROOM, sizes } from './sizes';

const unit = 2;
/** A tool goes from the tray to the far end of the work sixteen times: they lie close together, and nothing is larger than it must be. */
const benchAt = [16, 0] as const;
const TRAY = 441;
const small = { rack: 0.82, tank: 0.82, stand: 0.73, end: 0.82, bottom: 0.8 } as const;

const bath: Emission = {
  shows: 'streak',
  rate: 40,
  life: [0.2, 0.26],
  speed: [480, 560],
  angle: -90,
  spread: 3,
  faces: true,
  area: [44, 8],
  size: [0.4, 0.6],
  opacity: [1, 0.8],
};
const heater = node('roleNode', { at: [-30, -30], size: sizes.heater }, [
  ...fitted([stand, ...fittings]),
  picture('帆布', { shows: 'canvas', at: [0, 16], with: [comesOff({ goes: 'fades', way: 90, rests: true, clip: '戴美瞳' })] }),
]);

const pipes = Array.from({ length: PIPES }, (_, index) => picture('pipe', { at: [(index + 0.5 - PIPES / 2) * PIPE_ROOM, 0] }));

const basin = (scale: number): NodeSpec => picture('basin', { size: [660 / scale, 470 / scale], z: -1 });
/** A part in a basin on the roof, and all that is ever on it. */
const bench = (name: string, shows: 'rack' | 'tank' | 'stand', suds: string, more: readonly NodeSpec[] = []): NodeSpec =>
  node(name, { at: benchAt, scale: small[shows], size: sizes[shows], hidden: true }, [
    ...(shows === 'rack' ? pipes : [picture(shows)]),
    layer('ticket1', `${shows}Dirt`, sizes[shows], { unit }),
    ...more,
    layer('ticket2', `${shows}Foam`, sizes[shows], { unit, wiped: false, edge: 'foam' }),
    layer(suds, `${shows}Suds`, sizes[shows], { unit, wiped: false, edge: 'foam' }),
    basin(small[shows]),
  ]);
const rust = [layer('ticket5', 'rust', sizes.rack, { unit }), layer('ticket4', 'remover', sizes.rack, { unit, wiped: false })];

const lumps: readonly Place[] = [
  [-52, -34],
  [4, -52],
  [56, -30],
  [-18, 2],
  [34, 16],
];
/** One looks into the tank from its end. */
const inside = node('inside', { at: benchAt, scale: small.end, size: sizes.end, hidden: true }, [
  picture('end'),
  basin(small.end),
  picture('水箱孔', { shows: 'hatch', size: sizes.hatch }),
  layer('ticket2', 'hatchDust', sizes.hatch, { unit: 1.4 }),
  node(
    'lumps',
    { size: [130, 130] },
    lumps.map((at, index) => ticket('水垢', { at, size: sizes.lump, angle: index * 70, wiped: true }, [picture('lump')])),
  ),
]);
const onBottom = (name: string, shows: string, wiped = false): NodeSpec =>
  layer(name, shows, sizes.bottom, { unit, wiped, edge: wiped ? 'mud' : 'foam' });
const bottom = node('底', { at: [benchAt[0] + 44, 0], scale: small.bottom, size: sizes.bottom, hidden: true }, [
  picture('wall', { scale: 1.35, color: 0xd2e4f2 }),
  picture('bottom'),
  onBottom('ticket3', 'scale', true),
  onBottom('ticket4', 'sludge', true),
  onBottom('ticket5', 'bottomGel'),
  onBottom('ticket6', 'bottomFoam'),
]);

/** Somebody waits for hot water. */
const tub = node('tub', { id: 'tub', at: [-545, -262] }, [
  picture('pole', { at: [92, 96] }),
  picture('shower', { at: [60, 226] }),
  node('bath', { id: 'bath', at: [26, 214], hidden: true, with: [part(Particles, { emits: bath })] }),
  picture('tubBack', { at: [0, 16] }),
  steaming([0, 30], { name: 'steam', id: 'steam', hidden: true }, { rate: 9, area: [180, 20], size: [0.7, 1.3], opacity: [0, 0.6, 0] }),
  watchingCat({ at: [-4, -26], scale: 0.5 }),
  picture('foam', { id: 'foam', shows: 'suds', at: [0, 20], hidden: true }),
  picture('tubFront', { at: [0, -40] }),
]);

/** A roof in a storm: something large is wrapped up there, and the water is cold. */
export const level109 = levelScene(
  109,
  levelMap109,
  {
    sun: '#sun',
    gloom: '#gloom',
    storm: '#storm',
    tub: '#tub',
    bath: '#bath',
    foam: '#foam',
    steam: '#steam',
    duck: '#duck',
  },
  'roof',
  [
    picture('sun', { id: 'sun', at: [440, 214], hidden: true }),
    picture('gloom', { id: 'gloom', shows: 'white', size: [2600, 1500], color: 0x26304a, opacity: 165 }),
    heater,
    bench('pipes', 'rack', 'ticket3', rust),
    bench('tank', 'tank', 'ticket4'),
    bench('stand', 'stand', 'ticket3'),
    inside,
    bottom,
    storm('shandian', { id: 'storm', bolt: [400, 190] }),
    tub,
    picture('duck', { id: 'duck', at: [-440, -318], scale: 0.6 }),
    cleaned('cleanParts', fittings),
    toolTray(
      [
        tool('清洁剂', grip('sprayBottle', 0.7)),
        tool('刷子', grip('scrubbingBrush', 0.8)),
        tool('水枪', grip('washerGun', 0.66)),
        tool('海绵擦', grip('sponge', 0.8)),
        tool('捞棍', { ...grip('hook', 0.82), tipSize: [50, 50] }),
        tool('吸尘器', grip('vacuumNozzle', 0.68)),
        tool('除锈剂', { size: [87, 157], held: [6, -34], tip: [-108, 56] }),
        tool('钢丝球', { size: [130, 116], held: [24, -24], tip: [-10, 10], tipSize: [80, 80] }),
        tool('清洁液', { size: [86, 150], held: [0, -30], tip: [0, 74], tipSize: [60, 60] }),
        tool('毛巾', grip('cloth', 0.8)),
      ],
      { columns: 1, places: 1, middle: TRAY },
    ),
  ],
);
