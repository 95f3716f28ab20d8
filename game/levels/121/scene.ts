import { node, picture, type Place } from '../../../engine';
import { lies, placeOf, type Box } from '../../../art/face/places';
import { face } from '../../gameform/care/scene';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap121 } from './map';
import { boxes, lashes, stye } from './places';

const painted = (name: string, shows: string, box: Box, wiped = false) =>
  ticket(name, { ...placeOf(box), wiped, edge: 'film' }, [picture(shows, { size: placeOf(box).size })]);
const wiped = (name: string, shows: string, box: Box) => painted(name, shows, box, true);
const beside = (x: number): Place => [stye[0] + x, stye[1]];

/** Of all days, it had to come on this one. */
const girl = face('roleNode', {
  id: 'roleNode',
  at: [-60, 30],
  feels: 'sad',
  over: {
    eyes: [picture('soreLid', { ...lies('heavyLid'), id: 'soreLid' })],
    mouth: [
      wiped('泪痕ticket', 'stains', boxes.tearStains),
      picture('眼贴', { ...lies('eyeMask'), hidden: true }),
      wiped('眼状ticket', 'colours', boxes.colours),
      picture('麦粒肿', { shows: 'stye', at: stye, scale: 0.5 }, [
        picture('针孔', { shows: 'needleHole', at: [0, 40], scale: 1.1, hidden: true }),
      ]),
      node(
        '眼睛3',
        { at: stye },
        lashes.map(([x, y, angle]) => picture('睫毛', { shows: 'lash', at: [x - stye[0], y - stye[1]], angle, scale: 0.8 })),
      ),
      painted('睫毛ticket', 'gel', boxes.lid),
      node('油脂', { id: 'pus', hidden: true }, [wiped('油脂ticket', 'pus', boxes.pus)]),
      painted('药霜ticket', 'cream', boxes.cream),
      picture('毛巾1', { shows: 'towel', at: beside(-60), hidden: true }),
      picture('毛巾2', { shows: 'towel', at: beside(60), scale: [-1, 1], hidden: true }),
      picture('眼镜', { id: 'glasses', shows: 'glasses', at: [0, -12] }),
    ],
  },
});

const tools = [
  tool('眼贴', { size: [122, 64], tip: [0, 0], tipSize: [110, 60] }),
  tool('睫毛膏', { size: [145, 145], held: [40, -40], tip: [-50, 50] }),
  tool('镊子', grip('tweezers', 0.8)),
  tool('卸妆巾', { ...grip('cloth', 0.8), tipSize: [70, 60] }),
  tool('挤痘针', grip('needle', 0.85)),
  tool('毛巾', { ...grip('towel', 0.75), tipSize: [90, 60] }),
  tool('酒精棉片', { ...grip('cottonPad', 0.84), holds: [picture('dab', { color: 0xf0d080, scale: 1.6, hidden: true })] }),
  tool('棉签', { ...grip('swab', 0.8), holds: [picture('dab', { at: [-40, 40] })] }),
];

export const level121 = levelScene(
  121,
  levelMap121,
  { glasses: '#glasses', lashes: '#upperLidLeft', soreLid: '#soreLid', pus: '#pus', peace: '#peace', photo: '#photo' },
  'dressingRoom',
  [
    girl,
    picture('peace', { id: 'peace', at: [170, -302], angle: -8, hidden: true }),
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    picture('photo', { id: 'photo', at: [410, -30], angle: 6, hidden: true }),
    toolTray(tools),
  ],
);
