import { node, part, Particles, picture, type Emission, type NodeSpec, type Place } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { cleaned, fitted } from '../../gameform/machine/fittings';
import { grip } from '../../gameform/tools/grips';
import { layer, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap79 } from './map';
import { fittings } from './parts';
import { left, right, sizes, topAt, tubs } from './sizes';

const machineAt = [-80, -22] as const;
const tapAt = [-552, 34] as const;
const unit = 2;
/** Everything sits loosely in it. */
const PULL = 20;

const onTop = (name: string, shows: string, wiped = false): NodeSpec =>
  layer(name, shows, sizes.top, { unit, at: topAt, wiped, edge: wiped ? 'mud' : 'foam' });

/** What stands in a tub when the machine runs. */
const full = (side: '左' | '右', at: Place, radius: number, inside: readonly NodeSpec[] = []): NodeSpec =>
  picture(`${side}水`, { shows: 'water', at, size: [radius * 2, radius * 2], hidden: true }, [
    ...inside,
    picture(`${side}水转`, { shows: 'swirl', size: [radius * 1.8, radius * 1.8], hidden: true }),
  ]);

const froth: Emission = {
  shows: ['bubble1', 'bubble2', 'bubble3', 'bubble3'],
  rate: 22,
  life: [1.4, 2.4],
  speed: [50, 150],
  angle: 90,
  spread: 50,
  gravity: -30,
  area: [420, 120],
  size: [0.5, 1.3],
  scale: [0.3, 1, 1],
  opacity: [1, 0.9, 0],
};

const machine = node('roleNode', { at: machineAt, size: sizes.machine }, [
  picture('body'),
  picture('hose', { at: [tapAt[0] + 46 - machineAt[0], tapAt[1] - 20 - machineAt[1]], z: -1 }),
  layer('海绵擦ticket', 'bodyDirt', sizes.machine, { unit }),
  picture('开机按钮', { shows: 'power', at: [-236, 206] }),
  picture('排水按钮', { shows: 'drain', at: [236, 206] }),
  onTop('底部顽固污渍ticket', 'tubsScale', true),
  picture('底部污渍', { id: 'scum', shows: 'tubsScum', at: topAt }),
  onTop('洗衣液ticket', 'tubsGel'),
  onTop('底部泡沫ticket', 'tubsFoam'),
  ...fitted(fittings.slice(0, 4), PULL),
  full('左', left, tubs.left - 6, [picture('laundry', { id: 'laundry', hidden: true })]),
  full('右', right, tubs.right - 6),
  ...fitted(fittings.slice(4), PULL),
  onTop('初始盖ticket', 'lidsDirt', true),
  onTop('盖泡沫ticket', 'lidsFoam'),
  onTop('刷子盖ticket', 'lidsSuds'),
  node('bubbles', { id: 'bubbles', hidden: true, with: [part(Particles, { emits: froth })] }),
]);

/** A part in a basin before the machine, as large as it needs to be. */
const washed = (name: string, shows: 'pulsator' | 'basket'): NodeSpec => {
  const size = [400, 400] as const;
  const coat = (layerName: string, of: string): NodeSpec => layer(layerName, of, size, { unit, wiped: false, edge: 'foam' });
  return node(name, { at: [-80, -20], size, hidden: true }, [
    picture(shows, { size }),
    layer('污渍ticket', 'roundDirt', size, { unit }),
    coat('清洁剂ticket1', 'roundFoam'),
    coat('刷子ticket2', 'roundSuds'),
    picture('basin', { size: [560, 500], z: -1 }),
  ]);
};

/** A laundry with a machine that makes nothing clean any more. */
export const level79 = levelScene(
  79,
  levelMap79,
  { tap: '#tap', scum: '#scum', laundry: '#laundry', bubbles: '#bubbles', basket: '#basket' },
  'tiles',
  [
    machine,
    node('水龙头', { id: 'tap', at: tapAt, size: [130, 150] }, [picture('tap', { at: [46, -20] }), picture('handle', { at: [3, 22] })]),
    node('basket', { id: 'basket', at: [-562, -206] }, [
      picture('blouse', { at: [34, 44] }),
      picture('shirt', { at: [-26, 46] }),
      picture('socks', { at: [6, 34] }),
      picture('laundryBasket', { at: [0, -20] }),
    ]),
    washed('clean1', 'pulsator'),
    washed('clean2', 'basket'),
    cleaned('cleanParts', fittings),
    watchingCat({ at: [-486, -332], scale: 0.42 }),
    toolTray([
      tool('清洁剂', { size: [74, 134], held: [8, -36], tip: [-100, 50] }),
      tool('刷子', grip('scrubbingBrush', 0.76)),
      tool('水枪', grip('washerGun', 0.56)),
      tool('螺丝刀', { size: [128, 128], held: [38, -38], tip: [-46, 46], tipSize: [50, 50] }),
      tool('洗衣液', { size: [98, 136], held: [0, -20], tip: [0, 66], tipSize: [60, 60] }),
      tool('圆刷子', { size: [138, 138], held: [34, -34], tip: [-40, 40], tipSize: [70, 70] }),
      tool('海绵擦', grip('sponge', 0.72)),
    ]),
  ],
);
