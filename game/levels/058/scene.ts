import { node, picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { vainCat } from './cat';
import { bottomSide, brokenCompact, closedCompact, dirtyPans, lidSide, pressing, repairedCompact } from './compact';
import { jar } from './jar';
import { levelMap58 } from './map';

const middle = [0, -30] as const;

/** A blush compact has fallen to the floor. */
export const level58 = levelScene(
  58,
  levelMap58,
  {
    roleNode: '#open',
    compact: '#compact',
    turnSign: '#turnSign',
    press: '#press',
    filled: '#pans',
    reflection: '#reflection',
  },
  'dressingRoom',
  [
    brokenCompact(),
    closedCompact(middle),
    lidSide(middle),
    bottomSide(middle),
    dirtyPans(middle),
    pressing([0, -180]),
    repairedCompact(),
    node('pans', { id: 'pans' }),
    node('dropItemNode', {}, [jar('透明容器_1', 'left', -365), jar('透明容器_2', 'right', 365)]),
    watchingCat({ at: [-560, -250], scale: 0.5 }, vainCat),
    toolTray(
      [
        tool('镊子', { size: [125, 125], held: [36, -36], tip: [-55, 55] }),
        tool('刷子', grip('brushBig', 0.66)),
        tool('棉签', { size: [120, 120], held: [36, -36], tip: [-50, 50] }),
        tool('清理液', { size: [137, 137], held: [6, -30], tip: [-18, 46] }),
        tool('牙刷', { size: [119, 119], held: [32, -34], tip: [-22, 40] }),
        tool('喷壶', { size: [74, 134], held: [6, -30], tip: [-134, 56] }),
        tool('酒精棉', { size: [106, 106], held: [24, -28], tip: [0, 0] }, [picture('sachet', { at: [0, -18], scale: 0.86 })]),
        tool('打磨机', { size: [66, 150], held: [0, 40], tip: [0, -62] }),
        tool('印章', { size: [200, 272], scale: 0.54, light: 2.9, held: [0, 86], tip: [0, -21] }),
        tool('胶水', { size: [92, 128], held: [22, 30], tip: [-40, -58] }, [picture('cap', { at: [-36, -50] })]),
      ],
      { columns: 1, places: 4 },
    ),
  ],
);
