import { figure, node, part, picture, Stretch, the } from '../../../engine';
import { catPeeks } from '../../../art/puppets';
import { runningShaver } from '../../gameform/care/shaver';
import { Visitor } from '../../gameform/care/visitor';
import { levelScene } from '../../gameform/level/scene';
import { tool, toolTray } from '../../gameform/tools/scene';
import { Gestures } from './gestures';
import { levelMap8 } from './map';
import { paw } from './paw';

/** The cat's paw in the middle, the tools beside it in the order of their turns. */
export const level8 = levelScene(
  8,
  levelMap8,
  { roleNode: '#catJoo', limb: the(Gestures, '#catJoo'), visitor: the(Visitor, '#miao') },
  'room',
  [
    paw(136, -84),
    toolTray(
      [
        tool('指甲', { shows: 'texture/剪刀关', size: [140, 140], held: [-32, -32], tip: [50, 50], tipSize: [110, 110] }),
        tool('剃毛刀', { shows: 'shaver', size: [140, 140], held: [30, 30], tip: [-52, -52] }, [
          figure('anim', runningShaver, { plays: 'zjd', hidden: true }),
        ]),
        tool('香波', { shows: 'shampoo', size: [110, 160], held: [0, -40], tip: [-50, 45] }),
        tool('喷雾', { shows: 'spray', size: [110, 170], held: [0, -45], tip: [-80, 62] }),
        tool('护脚膏', { shows: 'tube', size: [110, 150], held: [0, -40], tip: [0, 80] }, [picture('盖子', { shows: 'cap', at: [0, 53] })]),
      ],
      // To its left the cat shows its mood.
      { width: 126, middle: -352 },
    ),
  ],
  [
    node('upperEdge', { anchor: [0.5, 1], with: [part(Stretch)] }, [
      figure('miaoAnim', catPeeks, { id: 'miao', at: [120, -195], with: [part(Visitor)] }),
    ]),
  ],
);
