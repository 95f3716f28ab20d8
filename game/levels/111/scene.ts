import { Mask, node, part, picture, toAndFro, type NodeSpec, type Place } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { drifts } from '../../gameform/tools/motions';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Fish } from './fish';
import { InnerMagnet } from './magnet';
import { levelMap111 } from './map';
import { deep, glass, place, water } from './sizes';

const hidden = true;
const dirt = (name: string, shows: string): NodeSpec => ticket(name, { size: glass, wiped: true, edge: 'mud' }, [picture(shows)]);

/** It rises and sinks behind the edges of the tank. */
const filling = (id: string, isHidden: boolean): NodeSpec =>
  node(`${id}Water`, { at: [0, deep], size: water, with: [part(Mask, { kind: 'rectangle' })] }, [picture(id, { id, hidden: isHidden })]);

const fish = (shows: string, at: Place, pace: number): NodeSpec => picture(shows, { at, with: [part(Fish, { pace })] });
const sways = (way: number) => part(Lively, { does: drifts(2.4, { x: way, angle: 8 }) });
const stands = (shows: string, x: number, y: number): NodeSpec => picture(shows, { at: [x, y], anchor: [0.5, 0] });

/** A fish tank that nobody has cleaned for so long that nobody knows who lives in there. */
export const level111 = levelScene(
  111,
  levelMap111,
  {
    shoal: '#shoal',
    rim: '#rim',
    bowl: '#bowl',
    bowlWater: '#bowlWater',
    scraps: '#scraps',
    magnet: '#magnet',
    hose: '#hose',
    motor: '#motor',
    murky: '#murky',
    clear: '#clear',
    decor: '#decor',
    mask: '#mask',
  },
  'livingRoom',
  [
    picture('sideboard', { at: [20, -306] }),
    watchingCat({ at: [-590, -280], scale: 0.5 }),
    node('roleNode', { at: place, size: glass }, [
      picture('back'),
      node('装饰', { id: 'decor', hidden }, [
        stands('castle', 214, -176),
        stands('weed1', -290, -172),
        stands('weed3', 330, -168),
        stands('coral', -160, -184),
        stands('weed2', 66, -174),
        stands('shell', -40, -190),
      ]),
      filling('clear', true),
      filling('murky', false),
      node('鱼', { id: 'shoal', at: [0, deep], size: water }, [
        fish('angelfish', [-190, 64], 46),
        fish('blue', [150, 4], 60),
        fish('puffer', [0, -70], 38),
      ]),
      dirt('水藻内ticket', 'slime'),
      dirt('角落污垢ticket', 'corners'),
      node(
        '水藻渣渣',
        { id: 'scraps' },
        [
          [-240, 60],
          [-90, -70],
          [70, 30],
          [210, -50],
          [280, 90],
        ].map(([x, y], index) =>
          picture('scrap', { shows: `scrap${1 + (index % 2)}`, at: [x!, y!], hidden, with: [sways(index % 2 ? 34 : -40)] }),
        ),
      ),
      picture('hose', { id: 'hose', at: [300, 40], hidden }),
      node('水中', { at: [0, deep], size: water }),
      node('innerPlane', { at: [0, deep], size: water }, [
        picture('磁铁', { id: 'magnet', shows: '磁力刷内', hidden, with: [part(InnerMagnet, { outer: '#outer' })] }),
      ]),
      picture('front'),
      dirt('水藻外ticket', 'algae'),
      dirt('外部灰尘ticket', 'dust'),
      ticket('泡沫ticket', { size: glass, edge: 'foam' }, [picture('foam')]),
      node('缸口', { id: 'rim', at: [0, glass[1] / 2 + 50], size: [glass[0] - 40, 110] }, [
        picture('sign', {
          shows: 'swipe',
          at: [300, 0],
          angle: 90,
          hidden: true,
          with: [part(Lively, { does: toAndFro(0.45, { y: -24 }, { y: 12 }) })],
        }),
      ]),
      picture('motor', { id: 'motor', shows: '抽水', hidden }),
    ]),
    picture('鱼盆', { id: 'bowl', shows: 'bowl', at: [410, -136] }, [
      node('bowlWater', { id: 'bowlWater', at: [0, -18] }),
      picture('bowlFront'),
    ]),
    picture('mask', { id: 'mask', at: [-700, 500], hidden }),
    toolTray(
      [
        tool('清洁剂', { size: [92, 166], held: [6, -34], tip: [-110, 58] }),
        tool('海绵刷', { size: [143, 143], held: [10, -10], tip: [0, 0], tipSize: [90, 90] }),
        tool('磁力刷内', { size: [130, 120], tip: [0, 0], tipSize: [80, 60] }),
        tool('磁力刷外', { id: 'outer', size: [130, 120], tip: [0, 0], tipSize: [90, 80] }),
        tool('渔网', { size: [171, 171], held: [48, -48], tip: [-30, 30], tipSize: [40, 40] }),
        tool('抽水', { size: [150, 160], tip: [0, 0], tipSize: [80, 80] }),
        tool('铲子', { size: [147, 147], held: [42, -42], tip: [-40, 40], tipSize: [70, 70] }),
        tool('缝隙刷', { ...grip('smallBrush', 0.84), tipSize: [60, 60] }),
      ],
      { columns: 1, places: 1 },
    ),
  ],
);
