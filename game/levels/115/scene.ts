import { figure, frame, Mask, node, part, picture } from '../../../engine';
import { cat } from '../../../art/puppets';
import { ribbon } from '../../core/windows/parts';
import { TrayPiece } from '../../gameform/items/tray-piece';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap115 } from './map';
import { settings, size } from './places';

const at = [-50, 10] as const;
const coat = (name: string, shows: string, wiped = false) => ticket(name, { size, wiped, edge: wiped ? 'mud' : 'film' }, [picture(shows)]);

/** Eight jewels in their box, in two rows. */
const loose = settings.map(({ name }, index) =>
  picture(name, { at: [-86 + (index % 4) * 57, index < 4 ? 30 : -44], scale: 0.74, with: [part(TrayPiece, {})] }),
);

/** An old bronze mirror, which nobody has looked into for a very long time. */
export const level115 = levelScene(
  115,
  levelMap115,
  { box: '#box', slots: '#slots', reflection: '#reflection', hairdo: '#hairdo', sign: '#sign' },
  'livingRoom',
  [
    picture('backdrop', { at, hidden: true }),
    picture('stand', { at: [at[0], at[1] - 262] }),
    watchingCat({ at: [-560, -270], scale: 0.5 }),
    node('roleNode', { at, size }, [
      picture('mirror'),
      node('glass', { size: [360, 360], with: [part(Mask, { kind: 'picture', picture: frame('glass') })] }, [
        figure('reflection', cat, { id: 'reflection', at: [0, -190], scale: 1.12, plays: 'idle', opacity: 110 }),
      ]),
      coat('ticket4', 'haze', true),
      coat('ticket3', 'stains', true),
      coat('ticket2', 'verdigris', true),
      coat('ticket1', 'mud', true),
      coat('清洁剂ticket', 'suds'),
      coat('砂纸ticket', 'grit'),
      coat('清洁剂1ticket', 'lather'),
      coat('砂纸1ticket', 'greenGrit'),
      picture('抛光膏', { shows: 'smear', hidden: true }),
      coat('刷子ticket', 'polish'),
      coat('刷子2ticket', 'slurry'),
      coat('光亮油ticket', 'oil'),
      coat('刷子1ticket', 'oiled'),
      coat('水枪ticket', 'water'),
      node(
        'settings',
        { id: 'slots', hidden: true },
        // Its jewel shimmers in each setting: nobody has to guess which one goes where.
        settings.flatMap(({ name, at }) => [picture('setting', { at }), picture('shimmer', { shows: name, at, opacity: 105, scale: 0.8 })]),
      ),
      node(
        '铜镜',
        {},
        settings.map((place) => picture(place.name, { at: place.at, hidden: true })),
      ),
    ]),
    picture('首饰盒', { id: 'box', shows: 'jewelBox', at: [398, -150], hidden: true }, loose),
    picture('hairdo', { id: 'hairdo', hidden: true }),
    toolTray(
      [
        tool('清洁剂', grip('sprayBottle', 0.72)),
        tool('砂纸', { size: [140, 120], held: [24, 14], tip: [-10, -14], tipSize: [90, 60] }),
        tool('毛巾擦', grip('cloth', 0.8)),
        tool('抛光膏', grip('tube', 0.8)),
        tool('刷子', grip('smallBrush', 0.8)),
        tool('光亮油', grip('sprayBottle', 0.72)),
        tool('水枪', grip('washerGun', 0.7)),
      ],
      { columns: 1, places: 1, middle: 376 },
    ),
    node('imgEnd', { id: 'sign', at: [at[0], -322], z: 70, hidden: true }, [ribbon('fairest', [720, 118])]),
  ],
);
