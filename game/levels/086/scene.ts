import { by, forever, node, part, picture, toAndFro, type NodeSpec, type Place } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { levelScene } from '../../gameform/level/scene';
import { drifts } from '../../gameform/tools/motions';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap86 } from './map';
import { hooks, RADIUS, size } from './places';

const at = [-90, -8] as const;
/** From the middle of a charm to where it hangs. */
const HANGS = 75;
const coat = (name: string, shows: string): NodeSpec => ticket(name, { size, edge: 'paint' }, [picture(shows)]);

/** Two nets of light that turn against each other never look the same twice. */
const ripples = (seconds: number, way: number) =>
  picture('ripples', { opacity: 120, with: [part(Lively, { does: forever(by(seconds, { angle: way })) })] });
const onWall = (from: Place, way: number) =>
  picture('light', {
    at: from,
    color: 0x74d6ea,
    opacity: 150,
    with: [part(Lively, { does: drifts(3, { x: way, y: 14 }) })],
  });
const sways = (index: number) => {
  const seconds = 0.9 + (index % 3) * 0.14;
  return part(Lively, { does: toAndFro(seconds, { angle: 5 }, { angle: -5 }) });
};

/** A fan without a face, on which somebody has sketched a pond. */
export const level86 = levelScene(
  86,
  levelMap86,
  {
    stand: '#stand',
    lamp: '#lamp',
    lampOn: '#lampOn',
    rays: '#rays',
    hard: '#hard',
    pots: '#pots',
    sheet: '#sheet',
    white: '#white',
    pond: '#pond',
    koi: '#koi',
    charms: '#charms',
    light: '#light',
  },
  'bedroom',
  [
    node('endItemNode', { id: 'light', hidden: true }, [onWall([0, 50], 40), onWall([80, 70], -46)]),
    picture('stand', { id: 'stand', at: [at[0], -334] }),
    watchingCat({ at: [-560, -270], scale: 0.5 }),
    node('roleNode', { at, size, scale: 1.12 }, [
      picture('ground'),
      coat('ticket1', 'glue1'),
      picture('hard', { id: 'hard', shows: 'ground', color: 0xbff0ff, hidden: true }),
      coat('ticket2', 'glue2'),
      coat('ticket3', 'waves'),
      coat('ticket4', 'glue3'),
      node('水纹最终', { id: 'pond', hidden: true }, [picture('water'), ripples(40, 360), ripples(28, -360)]),
      picture('白图', { id: 'white', shows: 'lines', hidden: true }),
      ticket('ticket5', { id: 'koi', size, edge: 'paint' }, [picture('koi')]),
      coat('ticket6', 'plants'),
      picture('shine'),
      picture('frame', { at: [0, -60] }),
      node('贴纸', { size }, [picture('sheet', { id: 'sheet', shows: '贴纸_4', scale: 2.2, hidden: true })]),
      node(
        'hooks',
        {},
        // They shine as long as a charm is held.
        hooks.map(([x, y]) =>
          node('珠花', { at: [x, y - HANGS], size: [76, 150], hidden: true }, [picture('aim', { at: [0, HANGS], size: [60, 60] })]),
        ),
      ),
      node('hung', { id: 'hung' }),
      node('紫光灯大', { size: [RADIUS * 2, 560] }, [
        node('lamp', { id: 'lamp', at: [0, 204], hidden: true }, [
          picture('rays', { id: 'rays', at: [0, -248], hidden: true }),
          picture('lamp', { scale: 0.86 }),
          picture('lampOn', { id: 'lampOn', scale: 0.86, hidden: true }),
        ]),
      ]),
    ]),
    node('pots', { id: 'pots', hidden: true }, [
      picture('绿颜料', { shows: 'greenPot', at: [-400, -290] }),
      picture('橙颜料', { shows: 'orangePot', at: [230, -290] }),
    ]),
    node('decorateNode', { id: 'charms', at: [400, 40], hidden: true }, [
      picture('rack', { at: [0, 84] }),
      node(
        'charms',
        {},
        ['flower', 'tassel', 'fish', 'star', 'shell'].map((shows, index) =>
          node('珠花', { at: [-150 + index * 75, 0], size: [76, 150], with: [part(levelPutItem, { into: '#hung' })] }, [
            picture('charm', { shows, at: [0, HANGS], scale: 1.2, anchor: [0.5, 0.98], with: [sways(index)] }),
          ]),
        ),
      ),
    ]),
    toolTray(
      [
        tool('UV胶_1', { size: [120, 180], held: [20, 30], tip: [-26, -66] }),
        tool('紫光灯_2', { size: [150, 120], tip: [0, -30], tipSize: [100, 60] }),
        tool('勺_3', { size: [150, 150], held: [44, -44], tip: [-43, 43], tipSize: [50, 50] }),
        tool('贴纸_4', { size: [150, 150], tip: [0, 0], tipSize: [90, 90] }),
        tool('笔_5', { size: [160, 160], held: [44, -44], tip: [-58, 58] }, [
          node('load', { at: [-49, 49], hidden: true }, [
            picture('绿颜料', { shows: 'greenNib' }),
            picture('橙颜料', { shows: 'orangeNib' }),
          ]),
        ]),
      ],
      { columns: 1, places: 1 },
    ),
  ],
);
