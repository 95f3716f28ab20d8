import { by, figure, forever, node, part, picture, Stretch, the, type NodeSpec } from '../../../engine';
import { catPeeks } from '../../../art/puppets';
import { Lively } from '../../core/widgets/lively';
import { Visitor } from '../../gameform/care/visitor';
import { levelScene } from '../../gameform/level/scene';
import { tool, toolTray } from '../../gameform/tools/scene';
import { beforeCat, behindCat } from './bath';
import { bathedCat, foam } from './cat';
import { levelMap41 } from './map';

type Shape = Parameters<typeof tool>[1];

/** It has been in the bathroom for long: there is water under it. */
const wetTool = (name: string, shape: Shape, children: readonly NodeSpec[] = []): NodeSpec =>
  tool(name, shape, [picture('水渍', { shows: 'puddle', at: [0, 4 - shape.size[1] / 2], z: -1 }), ...children]);

/** Between the button and the clock, also on a narrow screen. */
const PEEKS = -245;

const hums = forever(by(0.04, { x: 2, angle: 1 }), by(0.04, { x: -2, angle: -1 }));

/** A cat in a tub of glass. */
export const level41 = levelScene(
  41,
  levelMap41,
  { waterOpen: '#tap', handle: '#handle', miaoAnim: the(Visitor, '#miao') },
  'bathroom',
  [
    ...behindCat,
    bathedCat,
    foam,
    ...beforeCat,
    toolTray(
      [
        wetTool('鸭子_1', { size: [128, 116], tip: [0, 0], scale: 0.84 }),
        wetTool('泡沫液_3', { shows: 'texture/沐浴露', size: [104, 158], held: [0, -30], tip: [0, 80] }),
        wetTool('刷子_2', { size: [150, 150], held: [40, -40], tip: [-38, 38], tipSize: [60, 60], scale: 0.86 }),
        wetTool('花洒_5', { size: [126, 169], held: [42, -46], tip: [-24, 25] }),
        wetTool('护毛素_4', { shows: 'texture/护毛素', size: [104, 158], held: [0, -30], tip: [0, 80] }),
        wetTool('毛巾_6', { size: [146, 87], held: [30, -14], tip: [-30, 0], tipSize: [80, 70], scale: 0.84 }, [
          picture('spread', { at: [-24, 0], angle: -8, hidden: true }),
        ]),
        wetTool('吹风机_7', { size: [138, 138], held: [20, -30], tip: [-62, 40], scale: 0.9 }, [
          picture('logo1', { shows: '吹风机_7', hidden: true, with: [part(Lively, { does: hums })] }),
        ]),
        tool('衣服1_8', { size: [160, 150], tip: [0, 0], tipSize: [100, 100], scale: 0.76 }),
        tool('衣服2_8', { size: [260, 150], tip: [0, 20], tipSize: [100, 100], scale: 0.5 }),
      ],
      { columns: 3, width: 124 },
    ),
  ],
  [
    node('upperEdge', { anchor: [0.5, 1], with: [part(Stretch)] }, [
      figure('miaoAnim', catPeeks, { id: 'miao', at: [PEEKS, -195], with: [part(Visitor)] }),
    ]),
  ],
);
