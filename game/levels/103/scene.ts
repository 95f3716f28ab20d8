import { node, picture } from '../../../engine';
import { comesOff } from '../../gameform/items/comes-off';
import { BEFORE_CAT } from '../../gameform/level/joke';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { findings, keys, lamps, size, typed } from './keys';
import { levelMap103 } from './map';

const at = [-74, -80] as const;

/** A keyboard at which somebody has eaten for years. Something grows on it. */
export const level103 = levelScene(103, levelMap103, { keys: '#keys', lamps: '#lamps', typed: '#typed' }, 'desk', [
  picture('mat', { at }),
  node(
    'lamps',
    { id: 'lamps', at },
    lamps.map(({ shows, x }) => picture(shows, { at: [x, 0], hidden: true })),
  ),
  watchingCat({ at: [-570, -250], scale: 0.5 }),
  node('roleNode', { at, size }, [
    picture('body'),
    layer('ticket7', 'coffee', size),
    layer('ticket3', 'gumRest', size),
    layer('ticket6', 'gum', size),
    node(
      'ticket5',
      {},
      findings.map(({ name, at, angle }) => picture(name, { at, angle })),
    ),
    node(
      'anjian',
      { id: 'keys' },
      keys.map(({ name, at }) => picture(name, { shows: `key-${name}`, at })),
    ),
    layer('ticket4', 'jam', size),
    layer('香皂ticket', 'mud', size),
    layer('ticket1', 'web', size),
    layer('ticket2', 'suds', size, { wiped: false, edge: 'foam' }),
    // Brushed, the foam is fine, and has taken up the dirt.
    layer('洗衣粉ticket', 'brushed', size, { wiped: false, edge: 'foam', color: 0xfce4d6 }),
    node('handremove', {}, [
      picture('蘑菇', { shows: 'mushroom', at: [300, 150], with: [comesOff({ way: 5, goes: 'up', clip: '戴美瞳' })] }),
    ]),
  ]),
  node(
    'typed',
    { id: 'typed', at, z: BEFORE_CAT },
    typed.map(({ name, from }) => picture(name, { shows: `key-${name}`, at: from, hidden: true })),
  ),
  toolTray(
    [
      tool('鸡毛刷子', { size: [161, 161], held: [48, -48], tip: [-26, 26], tipSize: [70, 70] }),
      tool('清洁剂', grip('sprayBottle', 0.72)),
      tool('毛刷子', grip('scrubbingBrush', 0.8)),
      tool('抹布', grip('cloth', 0.8)),
      tool('镊子', { ...grip('tweezers', 0.9), tipSize: [24, 24] }),
      tool('气球', { size: [151, 151], held: [30, -30], tip: [-76, 76], tipSize: [50, 50] }),
      tool('小刀1', { size: [155, 155], held: [36, -36], tip: [-50, 50], tipSize: [60, 60] }),
      tool('抹布1', grip('cloth', 0.8)),
    ],
    { columns: 1, places: 1 },
  ),
]);
