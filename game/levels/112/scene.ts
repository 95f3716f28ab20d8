import { node, picture, type NodeOptions, type NodeSpec } from '../../../engine';
import { panel } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap112 } from './map';
import { ornaments, painted, size, views, type Ornament } from './places';

const { figure, board } = views.far;
/** Where the lump is rolled: the gown is cut out of its middle. */
const slabAt = [0, -78] as const;

const offcuts = [[-125, 14], [125, 14], [-125, -170], [125, -170]] as const; // prettier-ignore
const blades = [[-150, 60], [150, 60], [-90, 40], [90, 40]] as const; // prettier-ignore

const ornament = ({ name, shows, size, flipped, color }: Ornament, options: NodeOptions): NodeSpec => {
  const scale = [flipped ? -1 : 1, 1] as const;
  const hand = shows === 'sleeve' ? [picture('hand', { scale })] : [];
  return node(name, { size, ...options }, [...hand, picture('look', { shows, scale, color })]);
};
/** Each waits until the one before it is in place. */
const waiting = (one: Ornament): NodeSpec => node(one.name, { hidden: true }, [ornament(one, { scale: figure.scale })]);

/** A lump of clay on a board. */
export const level112 = levelScene(
  112,
  levelMap112,
  { board: '#board', pots: '#pots', wardrobe: '#wardrobe', eyes: '#eyes', smile: '#smile', shine: '#shine' },
  'worktop',
  [
    picture('shine', { id: 'shine', at: [-20, -20], scale: 1.2, hidden: true }),
    picture('sketch', { at: [350, 204], scale: 1.2 }),
    picture('board', { id: 'board', at: [board.x, board.y] }),
    watchingCat({ at: [-566, -270], scale: 0.5 }),
    node('roleNode', { at: [figure.x, figure.y], size, scale: figure.scale }, [
      node('擀面杖范围', { at: slabAt, size: [440, 330] }),
      picture('泥团', { shows: 'lump', at: slabAt }),
      picture('泥板', { shows: 'slab', at: slabAt, hidden: true }),
      node('raw', { hidden: true }, [
        node('feet', {}, [picture('foot', { at: [-50, -202], scale: [-1, 1] }), picture('foot', { at: [50, -202] })]),
        picture('gown', { at: [0, -83] }),
        node('neck', {}, [picture('hide泥人', { shows: 'head', at: [0, 103], hidden: true })]),
      ]),
      node(
        'cutNode',
        { hidden: true },
        offcuts.map((place, index) => picture(`offcut${index + 1}`, { at: place })),
      ),
      node(
        'shovelNode',
        { hidden: true },
        blades.map((place) => picture('blade', { at: place })),
      ),
      ticket('ticket1', { size, edge: 'paint' }, [picture('smooth')]),
      ...painted.map(({ name, shows, color, at, size }) => ticket(name, { at, size, edge: 'paint' }, [picture(shows, { color })])),
      node('eyes', { id: 'eyes', hidden: true }, [picture('eye', { at: [-42, 86], scale: [-1, 1] }), picture('eye', { at: [42, 86] })]),
      picture('smile', { id: 'smile', at: [0, 42], hidden: true }),
      node(
        'hideNode',
        {},
        ornaments.map((one) => ornament(one, { at: one.at, hidden: true })),
      ),
    ]),
    node('loose', { hidden: true }, [picture('hide泥人', { shows: 'head', at: [340, -60] })]),
    node(
      '颜料',
      { id: 'pots', hidden: true },
      painted.map(({ pot, color }, index) =>
        node(pot, { at: [316, 26 - index * 132], size: [130, 112] }, [picture('pot'), picture('colour', { at: [0, 15], color })]),
      ),
    ),
    node('wardrobe', { id: 'wardrobe', at: [366, -60], hidden: true }, [
      panel('tray', [250, 270], { color: 0xcde6ea }),
      node('showNode', {}, ornaments.map(waiting)),
    ]),
    toolTray(
      [
        tool('擀面杖_1', { size: [210, 210], scale: 0.86, tip: [0, 0], tipSize: [100, 100] }),
        tool('杵子_2', { size: [150, 150], held: [40, -40], tip: [-45, 45], tipSize: [50, 50] }),
        tool('毛笔_3', { size: [160, 160], held: [44, -44], tip: [-58, 58] }, [
          node(
            'load',
            { at: [-49, 49], hidden: true },
            painted.map(({ pot, color }) => picture(pot, { shows: 'tip', color })),
          ),
        ]),
      ],
      { columns: 1, places: 1 },
    ),
  ],
);
