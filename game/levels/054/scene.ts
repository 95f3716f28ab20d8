import { node, part, Particles, picture, type Emission, type NodeSpec, type Place } from '../../../engine';
import { Backdrop } from '../../core/widgets/backdrop';
import { panel } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { cleaned, fitted, type Fitting } from '../../gameform/machine/fittings';
import { Shadow } from '../../gameform/storage/shadow';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { level54Trumpet } from './items';
import { levelMap54 } from './map';
import { axles, cabin, onPlan, onSide, plan, seats, side, upholstery } from './sizes';

const wiped = (name: string, shows: string, size: Place, at: Place = [0, 0]): NodeSpec =>
  ticket(name, { at, size, wiped: true }, [picture(shows)]);
/** Dirt, and the water that is left of it once foam has been there. */
const soiled = (name: string, [dirt, wet]: readonly [dirt: string, wet: string], size: Place, at: Place = [0, 0]): NodeSpec =>
  ticket(name, { at, size, wiped: true }, [picture('dirt', { shows: dirt }), picture('wet', { shows: wet, hidden: true })]);
const foamed = (name: string, shows: string, size: Place, at: Place = [0, 0]): NodeSpec =>
  ticket(name, { at, size, edge: 'foam' }, [picture(shows)]);

const glitter: Emission = {
  shows: ['sparkle', 'sparkle', 'bubble3'],
  burst: 16,
  rate: 30,
  duration: 1,
  life: [0.6, 1.2],
  speed: [20, 90],
  angle: 90,
  spread: 180,
  area: [760, 360],
  size: [0.6, 1.4],
  scale: [0, 1, 0.8, 0],
  tint: [0xffffff, 0xffe27a],
};

/** They come off on the way. */
const soapBubbles: Emission = {
  shows: ['bubble1', 'bubble2', 'bubble3'],
  rate: 22,
  life: [1.2, 2.2],
  speed: [20, 90],
  angle: 60,
  spread: 60,
  gravity: -50,
  area: [640, 160],
  size: [0.4, 1],
  scale: [0.3, 1, 1],
  opacity: [1, 1, 0],
  space: 'world',
};

/** Whoever only lifts the foam gun or the mop passes over the car, and hasn't touched it. */
const flank = ([width, height]: Place): NodeSpec => node('flank', { at: [0, -50], size: [width, height - 100] });

const outside = node('outside', { at: [-46, -76], size: side, hidden: true }, [
  picture('glow', { color: 0x3a4a60, opacity: 130, at: [0, -186], size: [900, 70] }),
  picture('cabinBack', { at: onSide(494, 100) }),
  node('driver'),
  picture('car'),
  ...axles.x.map((x) => picture('wheel', { at: onSide(x, axles.y) })),
  soiled('ticket2', ['film', 'wet'], side),
  foamed('ticket8', 'suds', side),
  wiped('ticket1', 'mud', side),
  flank(side),
  node('soapBubbles', { hidden: true, with: [part(Particles, { emits: soapBubbles })] }),
]);

/** Both lie on the ground around the car, as seen from above or from below. */
const ground = (color: number): NodeSpec => picture('plain', { size: [2700, 1400], color });

const loose = [
  ['bananaPeel', 370, 130, 12],
  ['drink', 420, 350, -24],
  ['newspaper', 610, 130, 14],
  ['waterBottle', 590, 260, 70],
  ['fries', 630, 376, -12],
  ['tissue', 304, 160, 0],
  ['can', 480, 236, 64],
] as const;
const hidden = [
  ['bone', 384, 124, 0],
  ['sock', 600, 330, 10],
  ['lollipop', 610, 170, 0],
  ['can', 398, 370, 80],
] as const;
const rubbish = ([shows, x, y, angle]: (typeof loose | typeof hidden)[number]): NodeSpec =>
  picture('垃圾', { shows, at: onPlan(x, y), angle, with: [part(Shadow)] });

/** Nobody sits down on somebody's savings. */
const fittings = seats.map(({ name, shows, at: [x, y], waits }): Fitting => ({
  name,
  shows,
  at: onPlan(x, y),
  off: { by: 'either', goes: 'lifts' },
  waits: [0, waits],
  small: 0.62,
  after: ['#私房钱'],
}));

const inside = node('inside', { at: [-46, 14], size: plan, hidden: true }, [
  ground(0xc9dbe4),
  picture('space'),
  picture('open'),
  wiped('ticket3', 'crumbs', cabin.size, onPlan(...cabin.at)),
  picture('moneyPos', { shows: 'money-slot', at: onPlan(231, 146) }),
  node('propItem1Node', {}, [
    ...hidden.map(rubbish),
    picture('私房钱', { shows: 'money', at: onPlan(600, 250), angle: 8, with: [part(Shadow)] }),
  ]),
  ...fitted(fittings),
  soiled('ticket4', ['stains', 'wetInside'], upholstery.size, onPlan(...upholstery.at)),
  foamed('ticket5', 'sudsInside', upholstery.size, onPlan(...upholstery.at)),
  picture('horn', { at: onPlan(286, 354), with: [part(level54Trumpet)] }),
  node('scopeNode', { size: [760, 440] }),
  picture('bin', { id: 'bin', at: [-372, -322] }, [node('mouth', { at: [0, 41] })]),
  node('propItemNode', {}, loose.map(rubbish)),
]);

const underside = node('underside', { at: [-46, 14], size: plan, hidden: true }, [
  ground(0x9fb2c6),
  ...[-210, 210].flatMap((x) => [
    picture('plain', { at: [x, 0], size: [30, 1400], color: 0xe0982a }),
    picture('lift', { at: [x, 290], angle: -90 }),
    picture('lift', { at: [x, -290], angle: 90 }),
  ]),
  picture('underside', {}),
  soiled('ticket2', ['oil', 'wetBelow'], plan),
  foamed('ticket8', 'sudsBelow', plan),
  wiped('ticket1', 'mudBelow', plan),
  flank(plan),
]);

const signs = ['outsideSign', 'insideSign', 'undersideSign'].map((shows, index) =>
  picture(shows, { at: [0, (index - 1) * 44] }, [picture('done', { at: [34, -14], hidden: true })]),
);

/** The car rises with the arrows: on the ground, at the height of the seats, and high enough to see it from below. */
const ways = panel('controllerNode', [122, 312], { id: 'ways', at: [-592, -28], hidden: true }, [
  picture('here', { shows: 'toolSpotChosen', size: [108, 58] }),
  node('signNode', {}, signs),
  picture('superiorNode', { shows: 'arrow', at: [0, 106] }),
  picture('downNode', { shows: 'arrow', at: [0, -106], scale: [1, -1] }),
]);

/** A car wash. Behind its gate the sun shines. */
export const level54 = levelScene(
  54,
  levelMap54,
  {
    roleNode: '#outside',
    carNode: '#carNode',
    controllerNode: '#ways',
    superiorNode: '#superiorNode',
    downNode: '#downNode',
    signNode: '#signNode',
    hereNode: '#here',
    propItemNode: '#propItemNode',
    propItem1Node: '#propItem1Node',
    scopeNode: '#scopeNode',
    binNode: '#bin',
    moneyPos: '#moneyPos',
    endItemNode: '#endItemNode',
    gateNode: '#shutter',
    catNode: '#cat',
    sunglassesNode: '#sunglasses',
  },
  'shutter',
  [
    node('carNode', {}, [outside, inside, underside]),
    node('endItemNode', { at: [-46, 0], hidden: true, with: [part(Particles, { emits: glitter })] }),
    watchingCat({ id: 'cat', at: [-588, -356], scale: 0.46 }),
    picture('sunglasses', { hidden: true }),
    ways,
    toolTray(
      [
        tool('高压水枪_1', { shows: '高压水枪', size: [110, 130], held: [24, -36], tip: [-43, 62] }),
        tool('泡沫枪_2', { shows: '泡沫枪', size: [120, 126], held: [36, -40], tip: [-54, 56] }),
        tool('抹布擦_3', { shows: '抹布擦', size: [120, 112], held: [30, -30], tip: [-6, 6] }),
        tool('花洒_4', { shows: '花洒', size: [100, 126], held: [30, -44], tip: [-18, 19] }),
        tool('抹布_5', { shows: '抹布', size: [120, 112], held: [30, -30], tip: [-6, 6] }),
        tool('吸尘器_6', { shows: '吸尘器', size: [120, 120], held: [40, -40], tip: [-28, 28] }),
        tool('刷子_7', { shows: '刷子', size: [116, 100], held: [10, 24], tip: [-8, -24] }),
        tool('拖把_8', { shows: '拖把', size: [130, 130], held: [44, -44], tip: [-34, 34] }),
      ],
      { columns: 1, places: 4 },
    ),
    cleaned('cleanSeats', fittings, { shows: 'panel', at: [572, -64], size: [170, 500], insets: [52, 52, 52, 52] }),
  ],
  [picture('outdoors', { z: -2, with: [part(Backdrop)] }), picture('floor', { z: -1, with: [part(Backdrop)] })],
);
