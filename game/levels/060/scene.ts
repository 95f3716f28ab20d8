import { frame, node, part, picture, prefab } from '../../../engine';
import { tool } from '../../gameform/tools/scene';
import { Backdrop } from '../../script/widgets/backdrop';
import { dress } from './dress';
import { levelMap60 } from './map';

const [left, right] = [438, 562];
const rows = [120, -64, -248] as const;

const spots = rows.flatMap((y) => [left, right].map((x) => picture('toolSpot', { at: [x, y] })));

/** A dress on a washing board, the tools beside it in the order of their turns. */
export const level60 = prefab(
  'level60',
  levelMap60,
  { view: '#view', showItemNode: '#showItemNode', roleNode: '#roleNode', water: '#water', qunzi: '#qunzi', imgEnd: '#imgEnd', areaNode: '#area', cleanerWater: [frame('texture/污水2'), frame('texture/污水3')] },
  [
    picture('laundry', { with: [part(Backdrop)] }),
    node('view', { id: 'view' }, [
      picture('board', { at: [-130, -62] }),
      picture('water', { id: 'water', shows: 'texture/污水1', at: [-130, -62], hidden: true }),
      dress([-130, -62]),
      node('showItemNode', { id: 'showItemNode' }, [
        picture('tray', { shows: 'panel', at: [500, -64], size: [274, 580], insets: [52, 52, 52, 52] }),
        ...spots,
        tool('洗衣粉', { at: [left, rows[0]], size: [120, 160], held: [0, -48], tip: [-16, 94] }),
        tool('刷子', { at: [right, rows[0]], size: [120, 160], held: [-50, -50], tip: [38, 50] }),
        tool('花洒', { at: [left, rows[1]], size: [130, 170], held: [20, -40], tip: [-10, 33] }),
        tool('洗衣液', { at: [right, rows[1]], size: [120, 160], held: [0, -48], tip: [-18, 104] }, [node('logoNew')]),
        tool('香皂', { at: [left, rows[2]], size: [120, 120], held: [36, -30], tip: [-8, 8] }),
        tool('漂白剂', { at: [right, rows[2]], size: [110, 160], held: [0, -20], tip: [-6, 73] }),
        tool('吹风机', { at: [left, rows[1]], size: [150, 170], tip: [-77, 51] }),
        tool('烫斗', { at: [right, rows[1]], size: [170, 150], held: [30, 10], tip: [-30, -32] }),
      ]),
      node('qunzi', { id: 'qunzi', hidden: true }, [
        node('area', { id: 'area', at: [250, 0], size: [500, 600] }),
        picture('衣服New', { shows: 'dress', at: [250, -20], hidden: true }),
        picture('衣服', { shows: 'dress', at: [-250, -40] }),
      ]),
      node('imgEnd', { id: 'imgEnd', hidden: true }),
    ]),
  ],
  { size: [1334, 750] },
);
