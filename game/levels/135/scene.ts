import { forever, node, part, picture, sineInOut, to } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { words } from '../../core/windows/parts';
import { spreadTowel } from '../../gameform/care/spread-towel';
import { comesOff } from '../../gameform/items/comes-off';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { CupItem } from './cup-item';
import { levelMap135 } from './map';
import { at, dryPatches, knots, scratches, size } from './places';

const coat = (name: string, shows: string) => ticket(name, { at, size, edge: 'film' }, [picture(shows)]);
const licks = forever(to(0.16, { scaleY: 1.12, angle: 3 }, sineInOut), to(0.2, { scaleY: 0.9, angle: -3 }, sineInOut));

/** Somebody has carried too much. */
const back = node('roleNode', { id: 'roleNode', at: [-126, -44], scale: 1.08 }, [
  picture('back'),
  picture('hong', { shows: 'redness', at, hidden: true }),
  ...dryPatches.map(([x, y, angle]) => picture('白斑', { shows: 'dryPatch', at: [x, y], angle })),
  ...scratches.map(([x, y, angle]) => picture('疤', { shows: 'scratch', at: [x, y], angle })),
  node(
    'knots',
    { id: 'knots' },
    knots.map((place) => picture('knot', { at: place, scale: 1.2 })),
  ),
  node(
    '红肿',
    { id: 'marks' },
    knots.map((place) => picture('mark', { at: place, hidden: true })),
  ),
  ticket('ticket1', { at, size, wiped: true }, [picture('mud')]),
  coat('药膏ticket', 'ointment'),
  coat('棉签ticket', 'lotion'),
  coat('喷壶ticket', 'mist'),
  coat('镊子ticket', 'oil'),
  coat('ticket3', 'shine'),
  picture('精油滴', { shows: 'oilDrop', at: [0, 20], hidden: true }),
  node('毛巾', { at: [0, -20], size: [420, 270] }),
  node(
    '罐位',
    {},
    knots.map((place) =>
      picture('拔罐', { shows: 'cupOn', at: place, hidden: true, with: [comesOff({ by: 'either', goes: 'fades', clip: '啵' })] }, [
        picture('warmth'),
      ]),
    ),
  ),
]);

const box = picture('盒子', { id: 'box', shows: 'box', at: [424, -176], hidden: true }, [
  picture('酒精灯', { shows: 'burner', at: [-140, -20] }, [
    picture('flame', { id: 'flame', anchor: [0.5, 0.04], at: [0, 50], scale: 0.34, with: [part(Lively, { does: licks })] }),
  ]),
  node(
    '火罐',
    {},
    knots.map((_, index) =>
      picture(
        '拔罐',
        { shows: 'cup', at: [-25 + (index % 3) * 88, 76 - Math.floor(index / 3) * 116], with: [part(CupItem, { flame: '#flame' })] },
        [picture('heat', { z: -1, hidden: true })],
      ),
    ),
  ),
]);

const clock = picture('masknode', { id: 'clock', shows: 'clock', at: [424, 158], hidden: true }, [
  picture('hnoddle', { shows: 'hours', anchor: [0.5, 0.1], at: [0, 5], angle: -60 }),
  picture('mnoddle', { shows: 'minutes', anchor: [0.5, 0.1], at: [0, 5] }),
  picture('snoddle', { shows: 'seconds', anchor: [0.5, 0.1], at: [0, 5] }),
]);

export const level135 = levelScene(
  135,
  levelMap135,
  { box: '#box', clock: '#clock', knots: '#knots', marks: '#marks', sigh: '#sigh', hat: '#hat' },
  'bathroom',
  [
    back,
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    box,
    clock,
    picture('hat', { id: 'hat', shows: 'cup', at: [424, -100], hidden: true }),
    node('sigh', { id: 'sigh', at: [250, 200], hidden: true }, [picture('sigh'), words('relief', { at: [0, 4] })]),
    toolTray(
      [
        tool('毛巾', { size: [145, 95], tip: [0, 0], tipSize: [200, 150] }, [spreadTowel]),
        tool('手套', { size: [144, 144], held: [20, -30], tip: [-10, 20], tipSize: [70, 70] }),
        tool('软膏', grip('tube', 0.76)),
        tool('棉签', grip('swab', 0.8)),
        tool('喷壶', { size: [82, 148], held: [8, -34], tip: [-108, 56] }),
        tool('精油', grip('dropper', 0.8)),
        tool('镊子', { size: [150, 150], held: [40, -40], tip: [-50, 50] }),
        tool('手套1', { size: [162, 162], held: [20, -30], tip: [-10, 20], tipSize: [80, 80] }),
      ],
      { columns: 2, places: 5 },
    ),
  ],
);
