import { node, picture } from '../../../engine';
import { words } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { takes } from '../../gameform/storage/cat-wins';
import { grip } from '../../gameform/tools/grips';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { foot } from './foot';
import { levelMap53 } from './map';

const tipSize = [24, 24] as const;

/** A foot on its cushion, nine tools, and a cat with a feather. */
export const level53 = levelScene(53, levelMap53, { shuangNode: '#shuang', feather: '#feather' }, 'bathroom', [
  picture('cushion', { at: [-100, -330] }),
  foot([-100, -52]),
  picture('feather', { id: 'feather', at: [-580, -318], angle: -40, scale: 0.8 }),
  watchingCat({
    at: [-456, -256],
    scale: 0.56,
    with: [takes('#feather', { on: 'bust', at: [196, 128], scale: 2.3, angle: -42, plays: 'waving', after: 0.4 })],
  }),
  toolTray(
    [
      tool('水枪', { size: [111, 152], held: [24, -6], tip: [-139, 160], tipSize }),
      tool('甲缝勾', { size: [136, 136], held: [32, -32], tip: [-56, 56], tipSize }),
      tool('指甲钳', { ...grip('nailClipper', 0.7), tipSize }, [picture('logo2', { hidden: true })]),
      tool('打磨机', { ...grip('grinder', 0.62), tipSize }, [picture('logo', { at: [-32, 32] })]),
      tool('钳子', { size: [135, 135], held: [34, -34], tip: [-58, 58], tipSize }),
      tool('纱布', { shows: 'plaster', size: [126, 92], tip: [0, 0], tipSize: [60, 50] }),
      tool('刮刀', { size: [134, 134], held: [36, -36], tip: [-36, 36], tipSize }),
      tool('棉签', { ...grip('swab', 0.8), tipSize }),
      tool('喷雾', { size: [86, 155], held: [8, -34], tip: [-148, 62], tipSize: [50, 50] }),
    ],
    { columns: 3, width: 138 },
  ),
  node('shuang', { id: 'shuang', at: [390, 20], hidden: true }, [picture('cloud', {}, [words('bliss', { at: [0, 4] })])]),
]);
