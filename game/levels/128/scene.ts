import { node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { comesOff } from '../../gameform/items/comes-off';
import { nearest, within } from '../../gameform/items/fits';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Bead } from './bead';
import { levelMap128 } from './map';
import { dollops, middle, piped, size, spots, threaded } from './places';
import { trinkets, type Trinket } from './trinkets';

const at = [-90, -48] as const;
const cream = { 黄胶: 0xffc83c, 红胶: 0xff9db4, 棕胶: 0xb98262, 红胶1: 0xff9db4, 黄胶1: 0xffc83c };

const swirls = Object.entries(piped).flatMap(([name, places]) =>
  places.map((place) => picture(name, { shows: 'swirl', color: cream[name as keyof typeof cream], at: place, hidden: true })),
);

const strip = (place: Place, shows: string): NodeSpec =>
  picture('胶布', { shows, at: place, hidden: true, with: [comesOff({ by: 'swipe', way: 50, goes: 'away', clip: '撕' })] }, [
    picture('smear', { shows: `${shows}Smear`, hidden: true }),
    picture('curl', { at: shows === 'tapeAcross' ? [140, 4] : [4, -268], angle: shows === 'tapeAcross' ? 0 : 90, hidden: true }),
  ]);

const phoneCase = node('roleNode', { at, size }, [
  picture('loop', { at: [0, 300] }),
  picture('case'),
  ticket('酒精棉ticket', { size, wiped: true }, [picture('dirt')]),
  ticket(
    '白胶ticket',
    { size, wiped: true },
    dollops.map((place) => picture('奶油胶', { shows: 'dollop', at: place, hidden: true })),
  ),
  ticket('白胶1ticket', { size, edge: 'paint' }, [picture('cream')]),
  strip([0, 277], 'tapeAcross'),
  strip([0, -277], 'tapeAcross'),
  strip([-147, 0], 'tapeDown'),
  strip([147, 0], 'tapeDown'),
  picture('camera', { at: [-72, 196] }),
  node('红胶1ticket', { size }, swirls),
  node('spots', { id: 'spots', hidden: true }, [
    picture('bear', { shows: 'dent', at: middle, scale: 1.7 }),
    ...spots.map((place) => picture('饰品', { shows: 'dent', at: place })),
  ]),
  node('worn', { id: 'worn' }),
  // Down over the case: whoever hooks the cord in has the beads hang there.
  node('eyelet', {}, [node('珠串', { at: [0, 424], size: [100, 500] })]),
]);

const kinds = { sweet: trinkets.slice(0, 10), bead: trinkets.slice(10) };
const glued = ({ shows }: Trinket) => ({
  name: shows === 'bear' ? 'bear' : '饰品',
  as: part(levelPutItem, { into: '#worn', fits: shows === 'bear' ? within(150) : nearest(150) }),
});
const strung = ({ shows }: Trinket) => ({
  name: shows === 'bead' ? '珠子2' : '珠子1',
  as: part(Bead, { into: '#cord', anywhereOn: '#cord', needle: '#needle' }),
});
const inBox = (holder: string, things: readonly Trinket[], rules: typeof glued | typeof strung): NodeSpec =>
  node(
    holder,
    { id: holder, hidden: true },
    things.map((one) => picture(rules(one).name, { shows: one.shows, color: one.color, at: one.kept, with: [rules(one).as] })),
  );

/** A phone case, and everything that shall make it somebody's own. */
export const level128 = levelScene(
  128,
  levelMap128,
  {
    box: '#box',
    kept: '#kept',
    sweets: '#sweets',
    beads: '#beads',
    spots: '#spots',
    bracelet: '#bracelet',
    cord: '#cord',
    needle: '#needle',
    closing: '#closing',
    hanging: '#hanging',
    pendulum: '#pendulum',
    worn: '#worn',
  },
  ['deskFromAbove', 'bedroom'],
  [
    watchingCat({ at: [-560, -270], scale: 0.5 }),
    phoneCase,
    node('bracelet', { id: 'bracelet', at: [118, -40], hidden: true }, [
      node('珠串', { id: 'cord', size: [300, 300] }, [
        picture('thread'),
        picture('closing', { id: 'closing', hidden: true }),
        node(
          'threaded',
          {},
          threaded.map(({ name, at: place }) => picture(name, { shows: name === '珠子1' ? 'largeRing' : 'smallRing', at: place })),
        ),
        picture('穿入点', { id: 'needle', shows: 'needle', at: [82, 92] }),
      ]),
    ]),
    picture('首饰盒', { id: 'box', shows: 'box', at: [432, -44] }, [
      node(
        'kept',
        { id: 'kept' },
        trinkets.map(({ name, shows, color, kept }) => picture(name, { shows, color, at: kept, hidden: true })),
      ),
      inBox('sweets', kinds.sweet, glued),
      inBox('beads', kinds.bead, strung),
    ]),
    node(
      'loose',
      {},
      trinkets.map(({ name, shows, color, lies }) =>
        picture(name, { shows, color, at: lies, with: [part(levelPutItem, { anywhereOn: '#box' })] }),
      ),
    ),
    node('hanging', { id: 'hanging', at: [-90, 245], hidden: true }, [
      node('pendulum', { id: 'pendulum' }),
      picture('hand', { at: [1, 70] }),
    ]),
    toolTray([
      tool('海绵', { shows: 'wipes', size: [150, 120], tip: [0, 0] }, [picture('pad', { at: [0, 44] })]),
      tool('胶带', { size: [118, 112], tip: [-50, -48] }),
      ...['白胶', '刮刀', '黄胶', '红胶', '棕胶', '双色胶'].map((name) =>
        name === '刮刀'
          ? tool(name, { size: [120, 130], held: [30, 30], tip: [-36, -44], tipSize: [70, 50] })
          : tool(name, { size: [92, 134], held: [0, 36], tip: [0, -62], tipSize: [70, 70] }),
      ),
    ]),
  ],
);
