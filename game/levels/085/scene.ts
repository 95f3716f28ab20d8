import { node, part, picture } from '../../../engine';
import { navel as middle } from '../../../art/body/places';
import { StopPropagation } from '../../core/widgets/stop-propagation';
import { comesOff } from '../../gameform/items/comes-off';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap85 } from './map';
import { AROUND, drops, NEAR, ZOOM } from './places';

const SHEET = [2400, 1400] as const;
const coat = (name: string, shows: string) => ticket(name, { size: AROUND, edge: 'film' }, [picture(shows)]);
const wiped = (name: string, shows: string, edge: 'mud' | 'film') => ticket(name, { size: AROUND, wiped: true, edge }, [picture(shows)]);

/** On high screens one sees more of her. */
const her = [picture('belly'), picture('shirtAbove', { at: [0, 468] }), picture('jeansBelow', { at: [0, -512] })];

const belly = node('roleNode', { id: 'roleNode', at: [-110, -10], scale: 0.95 }, [
  ...her,
  node('navel', { at: middle, scale: 1 / ZOOM }, [
    picture('navel'),
    picture('lint', { at: [-28, -12], scale: 0.9 }),
    picture('lint', { at: [30, -16], scale: [-0.9, 0.9] }),
    picture('sill'),
    picture('grime', { opacity: 150 }),
  ]),
  picture('肚脐钉', {
    shows: 'oldRing',
    at: [middle[0], middle[1] + 26],
    scale: 1.15,
    with: [comesOff({ by: 'pull', way: 20, goes: 'away', clip: '扎针' })],
  }),
  node('肚脐', { at: middle, size: [NEAR[0] / ZOOM, NEAR[1] / ZOOM] }),
]);

/** From near it is a landscape, and somebody lives there. */
const near = node('肚脐眼', { at: [-110, -20], size: NEAR, hidden: true }, [
  node('her', { at: [0, -middle[1] * ZOOM], scale: ZOOM }, her),
  wiped('黑肚子ticket', 'dull', 'film'),
  wiped('皱纹ticket', 'wrinkles', 'film'),
  picture('navel'),
  picture('大污渍', { shows: 'bigLint', at: [0, 16], scale: 0.9 }),
  picture('污渍', { shows: 'lint', at: [-36, -20], scale: 0.94 }),
  picture('污渍', { shows: 'lint', at: [38, -24], scale: [-0.94, 0.94] }),
  picture('sill'),
  picture('肚脐眼变白', { shows: 'fair', hidden: true }),
  wiped('污渍ticket', 'grime', 'mud'),
  coat('碘伏ticket', 'iodine'),
  coat('喷雾ticket', 'mist'),
  ...drops.map((at) => picture('精油滴', { shows: 'bead', at, hidden: true })),
  coat('精油ticket', 'oil'),
  coat('素颜霜ticket', 'cream'),
  picture('首饰', { shows: 'jewel', at: [0, 6], hidden: true }),
]);

const photos = node('photoNode', { id: 'photoNode', hidden: true }, [
  picture('dark', { shows: 'white', size: SHEET, color: 0x5a3a4a, opacity: 150, with: [part(StopPropagation)] }),
  picture('人物1', { shows: 'posing', at: [0, -44], angle: -4, scale: 1.14 }),
  picture('人物2', { shows: 'before', at: [0, -44], angle: 3, scale: 1.14, hidden: true }, [
    picture('duqi', { shows: 'cloud', at: [20, -120], hidden: true }),
  ]),
]);

export const level85 = levelScene(85, levelMap85, { photoNode: '#photoNode', maskNode: '#maskNode', album: '#album' }, 'bedroom', [
  belly,
  near,
  node('album', { id: 'album', hidden: true }, [
    picture('before', { at: [-150, 30], angle: 6, scale: 1 }),
    picture('after', { at: [250, 6], angle: -5, scale: 1.3 }),
  ]),
  watchingCat({ at: [-560, -272], scale: 0.5 }),
  toolTray(
    [
      tool('碘伏棉签', grip('swab', 0.8)),
      tool('棉签', grip('swab', 0.8)),
      tool('勺子', { size: [139, 139], held: [40, -40], tip: [-46, 46] }),
      tool('镊子', grip('tweezers', 0.8)),
      tool('喷雾', grip('sprayBottle', 0.69)),
      tool('精油', grip('dropper', 0.86)),
      tool('素颜霜', grip('cottonPad', 0.84)),
      tool('首饰', { shows: 'jewel', size: [140, 190], tip: [0, 0], tipSize: [90, 120] }),
    ],
    { columns: 1, places: 1 },
  ),
  photos,
  picture('maskNode', { id: 'maskNode', shows: 'white', size: SHEET, opacity: 0, z: 95, hidden: true }),
]);
