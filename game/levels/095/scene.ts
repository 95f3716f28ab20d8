import { node, picture } from '../../../engine';
import { ribbon } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap95 } from './map';

const size = [520, 360] as const;
const at = [-90, -60] as const;
const handle = (shows: string, hidden = false) => picture(shows, { id: shows, at: [0, 222], hidden });

/** An old bag on a bench, and what makes it new: one tool at a time. */
export const level95 = levelScene(
  95,
  levelMap95,
  { pot: '#pot', cracks: '#cracks', gleaming: '#gleaming', sign: '#sign' },
  'dressingRoom',
  [
    picture('bench', { at: [at[0], -306] }),
    watchingCat({ at: [-560, -240], scale: 0.5 }),
    node('bag', { at }, [picture('bagShadow', { at: [0, -178] }), handle('wornHandle'), handle('newHandle', true)]),
    node('roleNode', { at, size }, [
      picture('wornBag'),
      picture('cracks', { id: 'cracks' }),
      ticket('ticket5', { size, wiped: true, edge: 'film' }, [picture('rough')]),
      ticket('ticket3', { size, edge: 'paint' }, [picture('paste')]),
      ticket('ticket6', { size, edge: 'film' }, [picture('sandDust')]),
      ticket('ticket2', { size, wiped: true }, [picture('mould')]),
      ticket('ticket1', { size, wiped: true }, [picture('dirt')]),
      ticket('ticket4', { size, edge: 'paint' }, [picture('smoothBag')]),
      ticket('ticket7', { size, edge: 'paint' }, [picture('newBag')]),
      ticket('ticket8', { size, wiped: true }, []),
      ticket('洗衣粉ticket', { size, edge: 'foam' }, [picture('suds')]),
    ]),
    picture('dullClasp', { at: [at[0], at[1] - 32] }),
    picture('goldClasp', { id: 'gleaming', at: [at[0], at[1] - 32], hidden: true }),
    node('修复膏罐', { id: 'pot', at: [270, -206], size: [170, 140], hidden: true }, [picture('pot')]),
    toolTray(
      [
        tool('清洁剂', grip('sprayBottle', 0.72)),
        tool('刷子', grip('scrubbingBrush', 0.8)),
        tool('酒精棉', grip('cottonPad', 0.84)),
        tool('棉签', { ...grip('swab', 0.8), holds: [picture('zangmianqian', { shows: 'soil', at: [-46, 46], hidden: true })] }),
        tool('修复膏', { size: [130, 130], held: [38, -38], tip: [-42, 42] }, [
          picture('load', { shows: 'dab', at: [-44, 44], hidden: true }),
        ]),
        tool('磨砂', { size: [140, 120], held: [24, 14], tip: [-9, -13], tipSize: [90, 60] }),
        tool('抛光刷', grip('polisher', 0.68)),
        tool('大刷子', {
          ...grip('brushBig', 0.8),
          tipSize: [50, 50],
          holds: [picture('logoPig', { shows: 'dye', at: [-44, 44], hidden: true })],
        }),
      ],
      { columns: 1, places: 1 },
    ),
    node('imgEnd', { id: 'sign', at: [at[0], -300], z: 70, hidden: true }, [ribbon('as-new', [480, 126])]),
  ],
);
