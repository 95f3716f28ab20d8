import { frame, node, part, picture, prefab } from '../../../engine';
import { tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Backdrop } from '../../core/widgets/backdrop';
import { closing, endPicture } from './closing';
import { dress } from './dress';
import { levelMap60 } from './map';

const board = [-130, -62] as const;
const [left, right] = [430, 574];
const rows = [126, -64, -254] as const;

/** The middle ones stay for the tools of the dry dress. */
const spots = rows.flatMap((y, row) =>
  [left, right].map((x) => picture(row === 1 ? 'spot' : 'wetSpot', { shows: 'toolSpot', at: [x, y], scale: 1.18 })),
);

/** A dress on a washing board, and the tools in the order of their turns. */
export const level60 = prefab(
  'level60',
  levelMap60,
  {
    view: '#view',
    showItemNode: '#showItemNode',
    roleNode: '#roleNode',
    water: '#water',
    qunzi: '#qunzi',
    imgEnd: '#imgEnd',
    areaNode: '#area',
    cleanerWater: [frame('texture/污水2'), frame('texture/污水3')],
  },
  [
    picture('laundry', { with: [part(Backdrop)] }),
    node('view', { id: 'view' }, [
      watchingCat({ at: [-560, -240], scale: 0.5 }),
      dress(board),
      node('showItemNode', { id: 'showItemNode' }, [
        picture('tray', { shows: 'panel', at: [502, -64], size: [312, 606], insets: [52, 52, 52, 52] }),
        ...spots,
        tool('洗衣粉', { at: [left, rows[0]], size: [120, 160], held: [0, -48], tip: [-16, 94] }),
        tool('刷子', { at: [right, rows[0]], size: [120, 160], held: [-50, -50], tip: [38, 50] }),
        tool('花洒', { at: [left, rows[1]], size: [130, 170], held: [20, -40], tip: [-10, 33] }),
        tool('洗衣液', { shows: '洗衣液无盖', at: [right, rows[1]], size: [120, 160], held: [0, -48], tip: [-18, 104] }, [
          picture('logoNew', { shows: 'cap', at: [0, 58] }),
        ]),
        tool('香皂', { at: [left, rows[2]], size: [120, 120], held: [36, -30], tip: [-8, 8] }),
        tool('漂白剂', { at: [right, rows[2]], size: [110, 160], held: [0, -20], tip: [-6, 73] }),
        tool('吹风机', { at: [left, rows[1]], size: [140, 160], tip: [-66, 44] }),
        tool('烫斗', { at: [right, rows[1]], size: [140, 140], held: [30, 10], tip: [-28, -27] }),
      ]),
      closing,
      endPicture,
    ]),
  ],
  { size: [1334, 750] },
);
