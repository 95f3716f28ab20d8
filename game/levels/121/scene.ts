import { node, picture, type Place } from '../../../engine';
import { lies } from '../../../art/face/places';
import { face } from '../../gameform/care/scene';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap121 } from './map';
import { lashes, placeOf, stye } from './places';

const wiped = (name: string, shows: string, where: Parameters<typeof placeOf>[0]) =>
  ticket(name, { ...placeOf(where), wiped: true, edge: 'film' }, [picture(shows, { size: placeOf(where).size })]);
const painted = (name: string, shows: string, where: Parameters<typeof placeOf>[0]) =>
  ticket(name, { ...placeOf(where), edge: 'film' }, [picture(shows, { size: placeOf(where).size })]);
/** On screen, also from near: out of there a lash is out. */
const BED = [320, 320] as const;
const beside = (x: number): Place => [stye[0] + x, stye[1]];

/** Of all days, it had to come on this one. */
const girl = face('roleNode', {
  id: 'roleNode',
  at: [-60, 30],
  feels: 'sad',
  over: {
    mouth: [
      picture('soreLid', { ...lies('heavyLid'), id: 'soreLid' }),
      wiped('泪痕ticket', 'stains', 'tearStains'),
      picture('眼贴', { ...lies('eyeMask'), hidden: true }),
      wiped('眼状ticket', 'colours', 'colours'),
      picture('麦粒肿', { shows: 'stye', at: stye, scale: 0.5 }, [
        picture('针孔', { shows: 'needleHole', at: [0, 40], scale: 1.1, hidden: true }),
      ]),
      node(
        '眼睛3',
        { at: stye, size: BED },
        lashes.map(([x, y, angle]) => picture('睫毛', { shows: 'lash', at: [x - stye[0], y - stye[1]], angle, scale: 0.8 })),
      ),
      painted('睫毛ticket', 'gel', 'lid'),
      node('油脂', { id: 'pus', hidden: true }, [wiped('油脂ticket', 'pus', 'pus')]),
      painted('药霜ticket', 'cream', 'pus'),
      picture('毛巾1', { shows: 'towel', at: beside(-60), hidden: true }),
      picture('毛巾2', { shows: 'towel', at: beside(60), scale: [-1, 1], hidden: true }),
      picture('眼镜', { id: 'glasses', shows: 'glasses', at: [0, -12] }),
    ],
  },
});

const tools = [
  tool('眼贴', { size: [122, 64], tip: [0, 0], tipSize: [110, 60] }),
  tool('睫毛膏', { size: [145, 145], held: [40, -40], tip: [-50, 50] }),
  tool('镊子', { size: [142, 142], held: [40, -40], tip: [-58, 58] }),
  tool('卸妆巾', { size: [142, 131], held: [24, -14], tip: [-10, 0], tipSize: [70, 60] }),
  tool('挤痘针', { size: [136, 136], held: [38, -38], tip: [-56, 56] }),
  tool('毛巾', { size: [144, 86], tip: [0, 0], tipSize: [90, 60] }),
  tool('酒精棉片', { size: [114, 114], held: [30, -30], tip: [0, 0], tipSize: [70, 70] }),
  tool('棉签', { size: [134, 134], held: [36, -36], tip: [-52, 52] }),
];

export const level121 = levelScene(
  121,
  levelMap121,
  { glasses: '#glasses', lashes: '#upperLidLeft', soreLid: '#soreLid', pus: '#pus', peace: '#peace', photo: '#photo' },
  'dressingRoom',
  [
    girl,
    picture('peace', { id: 'peace', at: [178, -248], angle: -8, hidden: true }),
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    picture('photo', { id: 'photo', at: [410, -30], angle: 6, hidden: true }),
    toolTray(tools),
  ],
);
