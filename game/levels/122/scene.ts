import { node, picture, type Place } from '../../../engine';
import { words } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap122 } from './map';
import { inner, lumps, outer, size } from './rocks';

const at = [-125, -24] as const;
const layer = (name: string, shows: string, edge?: 'foam' | 'film') => ticket(name, { size, wiped: !edge, edge }, [picture(shows)]);
const low: Place = [0, -40];

/** Somebody has lost a handbag, some time ago. */
export const level122 = levelScene(
  122,
  levelMap122,
  {
    pieces: '#pieces',
    lightning: '#lightning',
    flash: '#flash',
    cracks: '#cracks',
    pit: '#pit',
    plinth: '#plinth',
    spotlight: '#spotlight',
  },
  'desert',
  [
    picture('spotlight', { id: 'spotlight', at: [at[0], 230], hidden: true }),
    picture('pit', { id: 'pit', at: [at[0], at[1] - 232] }),
    picture('plinth', { id: 'plinth', at: [at[0], -250], hidden: true }, [
      picture('card', { at: [0, -24] }, [words('before-cats', { at: [0, 4], scale: 0.9 })]),
    ]),
    watchingCat({ at: [-566, -272], scale: 0.5 }),
    node('roleNode', { at, size }, [
      picture('bag'),
      layer('ticket5', 'grime'),
      layer('ticket2', 'sand'),
      layer('ticket3', 'drops', 'film'),
      layer('ticket4', 'foam', 'foam'),
      node(
        'list2',
        { id: 'pieces', size, hidden: true },
        inner.map((piece, index) => picture('piece', { shows: `piece${index + 1}`, at: piece.at })),
      ),
      node('石头内', { at: [0, -150], size: [500, 160] }, [picture('block', { at: [0, 150] })]),
      layer('ticket1', 'earth'),
      node(
        'list1',
        { size },
        lumps.map(({ at, angle, isTight }) => picture('lump', { at, angle }, isTight ? [node('tight', { size: [130, 100] })] : [])),
      ),
      node('list0', { size: [560, 300], at: low }, [
        ...outer.map((piece, index) => picture('shell', { shows: `shell${index + 1}`, at: [piece.at[0], piece.at[1] - low[1]] })),
        picture('cracks', { id: 'cracks', at: [128, 112], scale: 0.62, angle: 24, hidden: true }),
      ]),
    ]),
    picture('lightning', { id: 'lightning', shows: 'bolt', at: [at[0] + 110, 270], hidden: true }),
    toolTray([
      tool('大锤子_1', { size: [157, 157], held: [44, -44], tip: [-34, 34], tipSize: [70, 70] }),
      tool('小刷子_2', grip('brushSmall', 0.9)),
      tool('铲子_3', { size: [144, 144], held: [40, -40], tip: [-50, 50], tipSize: [46, 46] }),
      tool('小锤子_4', { size: [132, 132], held: [38, -38], tip: [-40, 30], tipSize: [40, 40] }),
      tool('大刷子_5', { ...grip('brushFan', 0.74), tipSize: [90, 90] }),
      tool('清洁剂_6', { size: [82, 148], held: [6, -30], tip: [-110, 54] }),
      tool('海绵_7', { size: [126, 126], held: [20, -20], tip: [-10, 10], tipSize: [80, 70] }),
      tool('海绵_8', grip('towel', 0.7), [picture('pad', { at: [0, 26] })]),
    ]),
  ],
  [picture('flash', { id: 'flash', size: [2000, 1400], hidden: true })],
);
