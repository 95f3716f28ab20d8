import { node, picture, type NodeSpec } from '../../../engine';
import { lies, placeOf, type Box } from '../../../art/face/places';
import { face } from '../../gameform/care/scene';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap93 } from './map';
import { boxes, flakes, kissed } from './places';

const { at, size } = lies('mouth');
/**
 * Small layers, shown large: painted in over what is there, or wiped off. The soft border of a film would reach over all of
 * them from so near, and nobody would see what is left to do.
 */
const coat = (name: string, shows: string) => ticket(name, { size, edge: 'paint' }, [picture(shows)]);
const film = (name: string, shows: string) => ticket(name, { size, wiped: true, edge: 'paint' }, [picture(shows)]);
const onSkin = (name: string, shows: string, box: Box, wiped = false): NodeSpec =>
  ticket(name, { ...placeOf(box), wiped, edge: wiped ? 'hair' : 'paint' }, [picture(shows)]);

/** The mouth, layer upon layer. It smiles when something is done. */
const mouth = node('mouth', { id: 'mouth', at, size }, [
  picture('嘴1', { shows: 'softLips' }),
  film('唇纹ticket', 'lines'),
  film('伤口ticket', 'parched'),
  ...flakes.map(([x, y, angle], index) => picture('撕皮肤', { shows: `flake${(index % 3) + 1}`, at: [x, -y], angle, scale: 0.8 })),
  coat('唇膜2ticket', 'rest'),
  coat('唇膜1ticket', 'mask'),
  coat('唇油显示ticket', 'oil'),
  coat('口红ticket', 'redLips'),
  picture('膜', { shows: 'film', hidden: true }),
]);

const jar = (name: string, shows: string) => node(name, { id: shows, at: [350, -230], size: [170, 140], hidden: true }, [picture(shows)]);

/** Lips from so near that one sees every line. */
export const level93 = levelScene(
  93,
  levelMap93,
  { maskJar: '#maskJar', oilJar: '#oilJar', kissMark: '#kissMark', ointment: '#ointment', laughing: '#laughing', mouth: '#mouth' },
  'beautyParlour',
  [
    face('roleNode', {
      id: 'roleNode',
      at: [-60, 670],
      scale: 4.2,
      feels: 'calm',
      only: ['hairBack', 'body', 'head', 'flush', 'nose', 'eyes', 'eyesShut', 'brows', 'hairFront'],
      over: {
        nose: [
          onSkin('红肿ticket', 'redness', boxes.above, true),
          mouth,
          picture('laughing', { id: 'laughing', at, hidden: true }),
          onSkin('疱疹ticket', 'blisters', boxes.corner, true),
          onSkin('药膏ticket', 'ointment', boxes.corner),
          node('痘痘', { at: [56, -118], size: [22, 22] }, [picture('pimple', { shows: '痘痘', scale: 0.24 })]),
          onSkin('胡子ticket', 'moustache', boxes.above, true),
          onSkin('芦荟胶显示ticket', 'gel', boxes.above),
          onSkin('芦荟胶抹匀ticket', 'gelFilm', boxes.above),
        ],
      },
    }),
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    jar('唇膜罐', 'maskJar'),
    jar('唇油罐', 'oilJar'),
    picture('kissMark', { id: 'kissMark', at: kissed, scale: 0.5, hidden: true }),
    toolTray(
      [
        tool('刮刀', { size: [150, 150], held: [40, -40], tip: [-42, 36], tipSize: [40, 40] }),
        tool('挤逗器', { size: [138, 138], held: [36, -36], tip: [-54, 54] }),
        tool('芦荟胶', grip('tube', 0.8)),
        tool('棉签', grip('swab', 0.8), [
          picture('load', { shows: 'oilDab', at: [-52, 52], hidden: true }),
          picture('ointment', { id: 'ointment', shows: 'ointmentDab', at: [-52, 52], hidden: true }),
        ]),
        tool('镊子', grip('tweezers', 0.78)),
        tool('唇膜', { size: [146, 146], held: [40, -40], tip: [-52, 52] }, [
          picture('load', { shows: 'maskDab', at: [-50, 50], hidden: true }),
        ]),
        tool('棉片', grip('cottonPad', 0.84)),
        tool('膜', { shows: 'film', size: [168, 108], tip: [0, 0], tipSize: [100, 70] }),
        tool('口红', grip('lipstick', 0.9)),
      ],
      { columns: 1, places: 1 },
    ),
  ],
);
