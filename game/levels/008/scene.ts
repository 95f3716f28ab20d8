import { figure, node, part, picture, prefab, Stretch, the } from '../../../engine';
import { catPeeks } from '../../../art/puppets';
import { tool } from '../../gameform/tools/scene';
import { Backdrop } from '../../core/widgets/backdrop';
import { Gestures } from './gestures';
import { levelMap8 } from './map';
import { paw } from './paw';
import { runningShaver } from './shaver';
import { Visitor } from './visitor';

/** To the left of the tray the cat shows its mood. */
const [left, right] = [-414, -290] as const;
const rows = [120, -64, -248] as const;
const middle = (left + right) / 2;

const spots = [
  [left, rows[0]],
  [right, rows[0]],
  [left, rows[1]],
  [right, rows[1]],
  [middle, rows[2]],
] as const;

/** The cat's paw in the middle, the tools beside it in the order of their turns. */
export const level8 = prefab(
  'level8',
  levelMap8,
  { view: '#view', showItemNode: '#showItemNode', roleNode: '#catJoo', gestures: the(Gestures, '#catJoo'), visitor: the(Visitor, '#miao') },
  [
    picture('room', { with: [part(Backdrop)] }),
    node('view', { id: 'view' }, [
      paw(136, -84),
      node('showItemNode', { id: 'showItemNode' }, [
        picture('tray', { shows: 'panel', at: [middle, -64], size: [274, 580], insets: [52, 52, 52, 52] }),
        ...spots.map((at) => picture('toolSpot', { at })),
        tool('指甲', { shows: 'texture/剪刀关', at: spots[0], size: [140, 140], held: [-32, -32], tip: [50, 50], tipSize: [46, 46] }),
        tool('剃毛刀', { shows: 'shaver', at: spots[1], size: [140, 140], held: [30, 30], tip: [-52, -52] }, [
          figure('anim', runningShaver, { plays: 'zjd', hidden: true }),
        ]),
        tool('香波', { shows: 'shampoo', at: spots[2], size: [110, 160], held: [0, -40], tip: [-50, 45] }),
        tool('喷雾', { shows: 'spray', at: spots[3], size: [110, 170], held: [0, -45], tip: [-80, 62] }),
        tool('护脚膏', { shows: 'tube', at: spots[4], size: [110, 150], held: [0, -40], tip: [0, 80] }, [
          picture('盖子', { shows: 'cap', at: [0, 53] }),
        ]),
      ]),
    ]),
    node('upperEdge', { anchor: [0.5, 1], with: [part(Stretch)] }, [
      figure('miaoAnim', catPeeks, { id: 'miao', at: [120, -195], with: [part(Visitor)] }),
    ]),
  ],
  { size: [1334, 750] },
);
