import { by, forever, handler, Mask, node, part, Particles, picture, type Emission, type NodeSpec } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { carpetToolNodes } from '../../gameform/carpet/carpet-tools';
import { dirtyCarpet } from '../../gameform/carpet/scene';
import { levelScene } from '../../gameform/level/scene';
import { rubbish as rubbishNode } from '../../gameform/storage/things';
import { drifts } from '../../gameform/tools/motions';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { bathingCat } from './cat';
import { level35Item9 } from './hydrant';
import { levelMap35 } from './map';
import { bath, horizon, mouth } from './sizes';
import { rubbish } from './things';
import { RINSER } from './tools';
import { level35PumpingItem } from './water';

const { at, size } = mouth;
const dirt = { ticket1: 'dirt1', ticket2: 'dirt2', ticket3: 'dirt3', ticket4: 'dirt4' };

/** Water behind the near edge of the pool: deep down, that hides the end of it. */
function water(name: string, shows: string, hidden: boolean, children: readonly NodeSpec[] = []): NodeSpec {
  const surface = `${name}Surface`;
  const hangs = { at: [0, horizon], anchor: [0.5, 0.5 + horizon / size[1]] } as const;
  const parts = [part(Mask, { kind: 'rectangle' }), part(level35PumpingItem, { surface: `#${surface}` })];
  return node(name, { size, hidden, with: parts }, [picture(surface, { shows, ...hangs }, children)]);
}

const glitter = (way: number, opacity: number): NodeSpec =>
  picture('glitter', { at: [0, -horizon], opacity, scale: [Math.sign(way), 1], with: [part(Lively, { does: drifts(2.2, { x: way }) })] });

const splash: Emission = {
  shows: 'bead',
  burst: 46,
  duration: 0.05,
  life: [0.5, 0.9],
  speed: [240, 620],
  angle: 90,
  spread: 62,
  gravity: 1300,
  faces: true,
  area: [170, 20],
  size: [0.7, 1.7],
  opacity: [1, 1, 0],
};

const turns = forever(by(1.6, { angle: -360 }));
const bobs = drifts(1.1, { y: 9, angle: 8 });

/** A pool in the garden, as the last summer has left it. */
export const level35 = levelScene(
  35,
  levelMap35,
  {
    roleNode: '#poolNode',
    water: '#sewageNode',
    shimizuNode: '#shimizuNode',
    hydrantNode: '#消防栓_9',
    pipeNode: '#pipeEnd',
    endItemNode: '#endItemNode',
  },
  'poolside',
  [
    dirtyCarpet({ name: 'poolNode', at, size }, [picture('basin')], dirt, [
      picture('light'),
      water('sewageNode', 'murk', false),
      water('shimizuNode', 'clear', true, [glitter(16, 190), glitter(-22, 120)]),
      picture('pumpingPosNode', { shows: 'pump', at: [226, -126], scale: 0.85, hidden: true }, [
        picture('pipe', { at: [176, 26] }, [node('pipeEnd', { at: [97, -48], scale: 0.6 })]),
      ]),
    ]),
    rubbishNode(rubbish),
    node('endItemNode', { at, hidden: true }, [
      node('splash', { at: [bath[0], bath[1] + 30], with: [part(Particles, { emits: splash })] }),
      picture('ball', { at: [-230, 86], with: [part(Lively, { does: bobs })] }),
    ]),
    watchingCat({ id: 'cat', at: [-586, -226], scale: 0.5 }, bathingCat),
    picture(
      '消防栓_9',
      {
        shows: 'hydrant',
        at: [520, -70],
        hidden: true,
        with: [part(level35Item9, { tap: '#tap', arrows: '#arrows', opened: handler('#root', levelMap35, 'refill') })],
      },
      [
        node('trigger1', { at: [-92, 4] }),
        picture('trigger', { id: 'tap', shows: 'wheel', at: [12, -12] }),
        picture('arrows', { shows: 'turns', at: [12, -12], with: [part(Lively, { does: turns })] }),
      ],
    ),
    toolTray(
      [
        picture('垃圾桶_1', { id: 'bin', shows: 'bin' }, [node('mouth', { at: [0, 66] })]),
        ...carpetToolNodes('清洁剂_7', '清洁刷_6', '水枪_4', '花洒_11'),
        ...carpetToolNodes('水枪_4').map((washer) => ({ ...washer, name: RINSER })),
        tool('抽水泵_8', { shows: 'pump', size: [190, 176], tip: [0, 0], tipSize: [6, 12] }),
      ],
      { columns: 1, width: 250, places: 1 },
    ),
  ],
);
