import { node, part, Particles, picture, type Emission } from '../../../engine';
import { comesOff } from '../../gameform/items/comes-off';
import { levelScene } from '../../gameform/level/scene';
import { swipeSign } from '../../gameform/level/swipe-sign';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap77 } from './map';
import { bed, SMALL } from './seal';

const size = [bed.width, bed.height] as const;
const withRim = [472, 340] as const;
const burnerAt = [-110, 16] as const;
/** The picture of a mould or a lid, from the middle of the ash. */
const [mouldAt, lidAt] = [[28, -6], [0, 48]] as const; // prettier-ignore

const rising: Emission = {
  shows: 'mist',
  rate: 16,
  life: [1.6, 2.6],
  speed: [60, 120],
  angle: 90,
  spread: 14,
  gravity: -20,
  size: [0.8, 1.5],
  scale: [0.3, 1, 2],
  opacity: [0, 1, 0.7, 0],
  space: 'world',
};
const smoke = (rate: number, area: readonly [number, number]) => part(Particles, { emits: { ...rising, rate, area } });

/** Fragrant wood, and a burner that waits for its powder. */
export const level77 = levelScene(
  77,
  levelMap77,
  {
    dish: '#dish',
    pattern: '#pattern',
    lifts: '#lifts',
    embers: '#embers',
    ember: '#ember',
    smoke: '#smoke',
    bigFish: '#bigFish',
    smallFish: '#smallFish',
  },
  ['grove', 'dusk'],
  [
    watchingCat({ at: [-566, -250], scale: 0.5 }),
    node('roleNode', { at: [-90, 30], size: [560, 280], scale: 1.24 }, [
      picture('block', { at: [0, 50] }),
      picture('皮1', { shows: 'crust1', at: [-74, -14], angle: -6 }),
      picture('皮2', { shows: 'crust2', at: [72, 36], angle: 8, scale: 0.92 }),
      picture('皮3', { shows: 'crust3', at: [186, -28], scale: 0.8, angle: -12 }),
    ]),
    node('猫', { at: burnerAt, size, hidden: true }, [
      picture('burner', { at: [0, -70] }),
      picture('xiang', { id: 'pattern', shows: 'pattern', hidden: true }),
      ticket('xiang2', { id: 'embers', size, hidden: true, edge: 'paint' }, [picture('embers')]),
      node('anfang', { size: [320, 220] }),
      ticket('ticket4', { size: withRim, wiped: true }, [picture('crumbs')]),
      ticket('ticket1', { size, wiped: true }, [picture('lumps')]),
      ticket('ticket2', { size, edge: 'film' }, [picture('loose')]),
      node('mouldPlace', { size }, [
        // As wide as its handle reaches.
        node('dayin', { size: [530, 320], hidden: true, with: [comesOff({ by: 'either', goes: 'up', clip: '物品吸附音效' })] }, [
          picture('mould', { at: mouldAt }),
          ticket('ticket5', { size, edge: 'paint' }, [picture('filled')]),
          ticket('ticket2', { size, wiped: true, hidden: true }, [picture('heap')]),
          swipeSign('lifts', [0, 0], 'up'),
        ]),
      ]),
      node('ember', { id: 'ember', hidden: true, with: [smoke(14, [10, 6])] }, [picture('ember', { scale: 3 })]),
      node('lidPlace', { size }, [picture('lugai', { shows: 'cover', at: lidAt, hidden: true })]),
      node('smoke', { id: 'smoke', at: [0, 40], hidden: true, with: [smoke(26, [260, 90])] }),
    ]),
    node('plaste', { id: 'dish', at: [-90, -252], scale: 1.1 }, [
      picture('dish'),
      picture('1', { shows: 'heap1', at: [0, 30], hidden: true }),
      picture('2', { shows: 'heap2', at: [0, 38], hidden: true }),
      picture('3', { shows: 'heap3', at: [0, 46], hidden: true }),
    ]),
    picture('bigFish', { id: 'bigFish', at: [190, 176], hidden: true }),
    picture('smallFish', { id: 'smallFish', at: [330, 60], hidden: true }),
    toolTray([
      tool('knife', { scale: 0.88, size: [150, 150], held: [40, -40], tip: [-44, 44] }),
      tool('shaozi', { scale: 0.88, size: [150, 150], held: [44, -44], tip: [-45, 45], tipSize: [50, 50] }),
      tool('gaizi', { scale: 0.88, size: [150, 160], held: [10, 50], tip: [-25, -42], tipSize: [80, 40] }),
      tool('chuzi', { ...grip('brushFan', 0.76), scale: 0.88, tipSize: [60, 60] }),
      tool('dayin', { shows: 'mould', scale: SMALL, size: [464, 312], light: 5.8, tip: [0, 0], tipSize: [100, 100] }),
      tool('xiao', { scale: 0.88, size: [150, 150], held: [40, -40], tip: [-49, 49] }, [picture('load', { at: [-36, 36] })]),
      tool('dao', { scale: 0.88, size: [150, 150], held: [40, -40], tip: [-35, 35], tipSize: [70, 60] }),
      tool('gunzi', { scale: 0.88, size: [150, 150], held: [40, -40], tip: [-43, 43] }, [
        picture('flame', { at: [-43, 72], hidden: true }),
      ]),
      tool('lugai', { shows: 'cover', scale: SMALL, size: [480, 456], light: 5.8, tip: [0, 0], tipSize: [100, 100] }),
    ]),
  ],
);
