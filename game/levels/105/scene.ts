import { lies } from '../../../art/face/places';
import { frame, Mask, node, part, picture, type NodeSpec } from '../../../engine';
import { face } from '../../gameform/care/scene';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap105 } from './map';
import { leftovers, MOUTH, POOL, stones, tartar, ulcers } from './places';

/** The middle of the drawn parts lies a little below that of the mouth. */
const drawn = (shows: string): NodeSpec => picture(shows, { at: [0, 0] });

/** Say aah. */
const mouth = node('zuiNode', { id: 'zui', at: [-70, -46], size: MOUTH, scale: 0.86 }, [
  drawn('throat'),
  drawn('atRest'),
  ...ulcers.map((at) => picture('溃疡', { shows: 'ulcer', at, scale: 1.2 })),
  ticket('溃疡ticket', { at: [0, -96], size: [420, 250], edge: 'film' }, [picture('medicine')]),
  drawn('lowerTeeth'),
  drawn('upperTeeth'),
  ticket('牙齿黄ticket', { size: MOUTH, wiped: true, edge: 'film' }, [picture('yellow')]),
  ...stones.map((at) => picture('唾液腺结石', { shows: 'den', at }, [picture('stone')])),
  node(
    'tartar',
    { id: 'tartar' },
    tartar.map(([x, y, angle]) => picture('牙结石', { shows: 'tartar', at: [x, y], angle: angle > 90 ? angle - 180 : angle })),
  ),
  node('水', { at: [POOL.at[0], POOL.at[1] + 110], size: [560, 200] }),
  node(
    'jaw',
    { at: [POOL.at[0], POOL.at[1] + POOL.size[1] / 2], size: POOL.size, with: [part(Mask, { kind: 'picture', picture: frame('bowl') })] },
    [picture('水1', { id: 'pool', shows: 'pool', hidden: true })],
  ),
  node(
    'leftovers',
    { id: 'leftovers' },
    leftovers.map(([shows, x, y, angle]) => picture('垃圾', { shows, at: [x, y], angle })),
  ),
  drawn('lips'),
  node('舌头', { id: 'tongue', at: [0, -110], size: [480, 540], hidden: true }, [
    picture('tongue'),
    ticket('舌头ticket', { size: [480, 540], wiped: true, edge: 'foam' }, [picture('fur')]),
  ]),
]);

export const level105 = levelScene(
  105,
  levelMap105,
  {
    roleNode: '#zui',
    leftovers: '#leftovers',
    pool: '#pool',
    tartar: '#tartar',
    tongue: '#tongue',
    near: '#near',
    boy: '#boy',
    flash: '#flash',
    rays: '#rays',
  },
  'beautyParlour',
  [
    picture('rays', { id: 'rays', shows: 'halo', at: [40, -90], hidden: true }),
    node('near', { id: 'near' }, [picture('face', { shows: 'near', at: [-70, 110] }), mouth]),
    face('boy', {
      id: 'boy',
      at: [40, 60],
      scale: 1.05,
      hidden: true,
      feels: 'delighted',
      only: ['hairBack', 'body', 'head', 'flush', 'nose', 'eyes', 'eyesShut', 'brows', 'hairFront'],
      over: { nose: [node('grin', { id: 'mouth', at: lies('mouth').at }, [picture('grin')])] },
    }),
    picture('flash', { id: 'flash', at: [90, -86], hidden: true }),
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    toolTray(
      [
        tool('水管', { size: [111, 152], held: [24, -6], tip: [-139, 160], tipSize: [60, 60] }),
        tool('吸管', { size: [160, 160], held: [44, -44], tip: [-58, 58] }),
        tool('冲牙器', { size: [160, 160], held: [44, -44], tip: [-72, 72], tipSize: [50, 50] }),
        tool('镊子', grip('tweezers', 0.8)),
        tool('喷雾', grip('sprayBottle', 0.69)),
        tool('美白仪', { size: [160, 160], held: [40, -40], tip: [-46, 46], tipSize: [70, 70] }, [
          picture('anim', { shows: 'shine', at: [-46, 46], z: -1, hidden: true }),
        ]),
        tool('刮舌仪', { size: [160, 160], held: [40, -40], tip: [-50, 50], tipSize: [60, 60] }),
      ],
      { columns: 1, places: 1 },
    ),
  ],
);
