import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { besideArmpit } from '../../../art/body/places';
import { face } from '../../gameform/care/scene';
import { blackhead } from '../../gameform/care/spots';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap113 } from './map';
import { pit } from './sizes';

const layer = (name: string, shows: string, wiped = false, edge?: 'hair' | 'foam' | 'film'): NodeSpec =>
  ticket(name, { ...pit, wiped, edge }, [picture(shows)]);

const blackheads: readonly Place[] = [
  [-66, 94],
  [-136, 70],
  [-98, 14],
  [-164, -6],
];

/** Somebody raises an arm for the first time in a long while. */
export const level113 = levelScene(113, levelMap113, { face: '#face', bus: '#bus', strap: '#strap', cat: '#cat' }, 'bathroom', [
  node('roleNode', { at: [0, -196], size: [1200, 1000], scale: 0.77 }, [
    picture('armpit'),
    face('face', {
      id: 'face',
      ...besideArmpit,
      feels: 'worried',
      only: ['head', 'flush', 'nose', 'eyes', 'eyesShut', 'brows', 'mouth', 'hairFront'],
    }),
    ...blackheads.map((at) => blackhead(at, 1.3)),
    layer('洗衣粉ticket', 'dull', true, 'film'),
    layer('ticket5', 'stubble', true, 'hair'),
    layer('ticket4', 'jungle', true, 'hair'),
    ticket('ticket3', { ...pit, wiped: true, edge: 'film' }, [
      picture('lodgings'),
      picture('blossom', { at: [34, 44], angle: 14 }),
      picture('ladybird', { at: [-40, -36], angle: -30 }),
    ]),
    layer('ticket1', 'gel'),
    layer('ticket2', 'lather', false, 'foam'),
    layer('ticket6', 'balm'),
    layer('ticket7', 'mist'),
  ]),
  node('bus', { id: 'bus', hidden: true }, [
    picture('bus', { size: [2400, 1060] }),
    picture('imgEnd', { shows: 'holdingOn', at: [-70, -60], scale: 0.8 }),
    picture('frontRow', { at: [0, -466] }),
    picture('grip', { shows: 'strap', at: [-318, 596], scale: 0.9 }),
    picture('strap', { id: 'strap', at: [300, 560] }),
  ]),
  watchingCat({ id: 'cat', at: [-570, -260], scale: 0.5 }),
  toolTray(
    [
      tool('沐浴露', { size: [152, 152], held: [0, -20], tip: [-36, 62], tipSize: [60, 60] }, [node('head', { z: -1 }, [picture('pump')])]),
      tool('海绵擦', grip('sponge', 0.8)),
      tool('纸巾', { size: [150, 130], held: [30, -26], tip: [-10, 6], tipSize: [80, 70] }),
      tool('刮毛刀', grip('shaver', 0.78)),
      tool('剃毛刀', { size: [150, 150], held: [40, -40], tip: [-40, 40], tipSize: [60, 60] }),
      tool('圆针', { size: [148, 148], held: [40, -40], tip: [-54, 54], tipSize: [24, 24] }),
      tool('棉签', grip('swab', 0.84)),
      tool('喷雾', { size: [90, 162], held: [6, -34], tip: [-110, 58] }),
    ],
    { columns: 1, places: 1 },
  ),
]);
