import { label, Layout, node, part, Particles, picture, type NodeSpec } from '../../../engine';
import { words } from '../../core/windows/parts';
import { comesOff } from '../../gameform/items/comes-off';
import { levelScene } from '../../gameform/level/scene';
import { swipeSign } from '../../gameform/level/swipe-sign';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Bow } from './bow';
import { levelMap137 } from './map';
import { Quilt } from './quilt';

const size = [600, 380] as const;
const tile = (name: string, id: string, says: string, hidden = true): NodeSpec =>
  picture(name, { id, shows: 'tile', hidden }, [words(says, { at: [0, 2] })]);

/** The bow over its cotton. All of it is struck, wherever a thumb lands. */
const bow: NodeSpec = node('hammerNode', { size: [1240, 480], anchor: [0.5, 0.79] }, [
  picture('bench', { at: [-10, -318] }),
  picture('cotton', { id: 'cotton', at: [-60, -112] }),
  node('lint', {
    id: 'lint',
    at: [-60, -60],
    with: [
      part(Particles, {
        emits: {
          shows: 'lint',
          life: [0.6, 1.2],
          speed: [160, 420],
          angle: 90,
          spread: 70,
          gravity: 300,
          drag: 0.5,
          area: [420, 30],
          size: [0.5, 1.2],
          opacity: [1, 0.9, 0],
        },
      }),
    ],
  }),
  picture('bow', { at: [-60, -16] }),
  picture('string', { id: 'string', at: [-60, -68], anchor: [0.5, 0.82], angle: 1.2, scale: [1, 0.5] }),
  picture('mallet', { id: 'mallet', at: [372, -214], anchor: [0.5, 0.04] }, [
    node('malletHead', { id: 'malletHead', at: [0, 204], size: [150, 130] }),
  ]),
]);

const title: NodeSpec = node('title', { at: [0, 196] }, [
  picture('board'),
  node('titleNode', { at: [0, -8], size: [900, 110], with: [part(Layout, { gap: 22, centred: true })] }, [
    words('fluff'),
    node('slot', { size: [290, 108] }, [tile('50', 'fifty', 'fifty', false), tile('亿', 'many', 'many'), tile('1', 'one', 'one')]),
    words('times', { id: 'times' }),
    words('time', { id: 'time', hidden: true }),
  ]),
]);

const states = ['cover', 'upper', 'lower', 'strip', 'leftIn', 'rightIn', 'packed', 'bundle'];

/** Cotton under a bow, and a title that says how often. */
export const level137 = levelScene(137, levelMap137, { roleNode: '#roleNode' }, 'barn', [
  watchingCat({ at: [-566, -236], scale: 0.5, z: 1 }),
  node(
    'map1',
    {
      id: 'roleNode',
      with: [
        part(Bow, {
          mallet: '#mallet',
          head: '#malletHead',
          string: '#string',
          cotton: '#cotton',
          lint: '#lint',
          gain: '#gain',
          score: '#score',
          fifty: '#fifty',
          many: '#many',
          one: '#one',
          times: '#times',
          time: '#time',
        }),
      ],
    },
    [
      bow,
      title,
      // Puffs vanish behind it: one wants to see the count.
      picture('gauge', { at: [0, 96], z: 1 }, [
        picture('gain', { id: 'gain', fill: 'right' }),
        label('labProgress', { id: 'score', text: '0/50', fontSize: 30, color: 0x7a4a2a, at: [0, 1] }),
      ]),
    ],
  ),
  node('map2', { at: [-110, -40], size, hidden: true }, [
    picture('floor'),
    ticket('棉被ticket', { size, wiped: true }, [picture('loose')]),
    ticket('纱网ticket', { size, wiped: true }, [picture('net', { hidden: true })]),
    ticket('压好的棉被ticket', { size, edge: 'paint' }, [picture('pressed')]),
    node('被面', { size }),
    picture('套花棉被', { shows: 'cover', hidden: true, with: [comesOff({ by: 'either', goes: 'up' })] }, [
      swipeSign('lifts', [0, 30], 'up'),
    ]),
    node('折叠', { size, hidden: true, with: [part(Quilt, { upward: '#upward', leftward: '#leftward', rightward: '#rightward' })] }, [
      ...states.map((shows, index) => picture(`折叠棉被${index}`, { shows, hidden: true })),
      picture('paper', { at: [0, 30], scale: 0.56, hidden: true }),
      picture('cord', { hidden: true }),
      swipeSign('upward', [0, -60], 'up'),
      swipeSign('leftward', [120, 0], 'left'),
      swipeSign('rightward', [-120, 0], 'right'),
    ]),
    node('贴喜纸', { size: [300, 260] }),
    node('绑绳棉被', { size: [300, 260] }),
  ]),
  toolTray(
    [
      tool('纱网', { size: [150, 110], scale: 0.84, tip: [0, 0], tipSize: [80, 60] }),
      tool('压纱器', { size: [150, 150], held: [0, 50], tip: [0, -34], tipSize: [110, 50] }, [
        node('faces', {
          at: [0, 40],
          with: [
            part(Particles, {
              emits: {
                shows: ['laugh1', 'laugh2', 'laugh3'],
                life: [1.2, 1.6],
                speed: [110, 190],
                angle: 90,
                spread: 60,
                drag: 0.6,
                size: [0.8, 1],
                scale: [0, 1, 1, 0.9],
                opacity: [1, 1, 0],
                turn: [-14, 14],
                space: 'world',
              },
            }),
          ],
        }),
      ]),
      tool('被套', { size: [150, 120], scale: 0.84, tip: [0, 0], tipSize: [80, 60] }),
      tool('喜纸', { size: [124, 124], tip: [0, 0], tipSize: [60, 60] }),
      tool('绳子', { size: [130, 120], tip: [0, 0], tipSize: [60, 60] }),
    ],
    { width: 134 },
  ),
]);
