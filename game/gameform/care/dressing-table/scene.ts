import { forever, node, part, picture, prefab, sineInOut, to, type MakeableClass, type NodeSpec, type Prefab } from '../../../../engine';
import { pair } from '../../steps/pair';
import { tool } from '../../tools/scene';
import { watchingCat } from '../../tools/watching-cat';
import { Backdrop } from '../../../core/widgets/backdrop';
import { Lively } from '../../../core/widgets/lively';
import { face } from './face';
import { dressingTableMap } from './map';

const middle = [-130, -10] as const;
/** Five tools lie like the pips of a die; later there is one at a time. */
const [left, right, centre] = [430, 574, 502];
const [top, middleRow, bottom] = [126, -64, -254];
const alone = [centre, 20] as const;
/** The brush lies on the face's side: whoever takes it up again with its colour on doesn't cross the others on the way. */
const withPalette = [382, 20] as const;
const beside = [540, 20] as const;

const rubs = forever(
  to(0.5, { x: -230, y: 70 }, sineInOut),
  to(0.5, { x: -40, y: 20 }, sineInOut),
  to(0.5, { x: -220, y: -40 }, sineInOut),
  to(0.5, { x: -40, y: -90 }, sineInOut),
  to(0.6, { x: -130, y: 100 }, sineInOut),
);

const palette = picture(
  '眼影',
  { shows: 'palette', at: beside },
  ['1', '2', '3'].map((colour, index) => picture(colour, { shows: `pan${colour}`, at: [0, (1 - index) * 84] })),
);
const compact = picture('腮红', { shows: 'compact', at: beside }, [picture('1', { shows: 'blushPan', at: [0, -37] })]);

/** A dressing table: somebody looks into the mirror, and everything lies ready. */
export const dressingTable = (name: string, map: MakeableClass<dressingTableMap>, room: string, behind: readonly NodeSpec[] = []): Prefab =>
  prefab(
    name,
    map,
    { view: '#view', showItemNode: '#showItemNode', roleNode: '#roleNode', tools: '#tools', boxNode: '#boxNode', hand: '#hand' },
    [
      picture(room, { with: [part(Backdrop)] }),
      node('view', { id: 'view' }, [
        ...behind,
        watchingCat({ at: [-560, -240], scale: 0.5 }),
        face(middle),
        picture('table', { at: [0, -378], anchor: [0.5, 1], size: [1500, 310], insets: [60, 90, 60, 0] }),
        node('showItemNode', { id: 'showItemNode' }, [
          picture('tray', { shows: 'panel', at: [centre, -64], size: [312, 606], insets: [52, 52, 52, 52] }),
          node('many', {}, [
            ...[
              [left, top],
              [right, top],
              [centre, middleRow],
              [left, bottom],
              [right, bottom],
            ].map(([x, y]) => picture('spot', { shows: 'toolSpot', at: [x!, y!], scale: 1.18 })),
            picture('maskTray', { at: [right, top], scale: 0.7 }),
            picture('lensCase', { at: [right, bottom], scale: 0.68 }),
          ]),
          node('boxes', { hidden: true }, [
            picture('睫毛', { shows: 'lashBox', at: alone }),
            picture('耳环', { shows: 'jewelBox', at: alone }),
          ]),
          picture('one', { shows: 'toolSpot', at: alone, scale: 1.45, hidden: true }),
        ]),
        node('tools', { id: 'tools' }, [
          tool('神仙水', { shows: 'dropper', at: [left, top], size: [120, 172], held: [0, 60], tip: [0, -86] }),
          tool('喷雾', { shows: 'mist', at: [left, bottom], size: [120, 160], held: [10, -50], tip: [-50, 60] }),
          pair('眼膜', 'eyeMask', { at: [right, top], size: [148, 124], small: 0.4, apart: 56 }),
          tool('唇膏笔', { shows: 'balmPen', at: [centre, middleRow], size: [130, 130], held: [40, -40], tip: [-50, 50] }),
          pair('美瞳', 'lensPiece', { at: [right, bottom], size: [152, 128], small: 0.5, apart: 57 }),
          tool('粉底液', { shows: 'foundationOpen', at: alone, size: [140, 190], held: [0, -40], tip: [0, 70] }, [
            picture('盖子', { shows: 'foundationCap' }),
          ]),
          tool('粉底刷', { shows: 'foundationBrush', at: alone, size: [196, 196], held: [60, -60], tip: [-74, 74] }),
          tool('画眉', { shows: 'browPencil', at: alone, size: [156, 156], held: [44, -44], tip: [-70, 70], tipSize: [20, 20] }),
          tool('眼影', { shows: 'shadowBrush', at: withPalette, size: [170, 170], held: [50, -50], tip: [-68, 68], tipSize: [30, 30] }, [
            picture('logo', { shows: 'texture/眼影头1', at: [-52, 52], hidden: true }),
          ]),
          pair('睫毛', 'lashes', { at: alone, size: [264, 148], small: 0.66, apart: 104 }),
          tool('腮红', { shows: 'blushBrush', at: withPalette, size: [183, 183], held: [56, -56], tip: [-54, 54], tipSize: [50, 50] }, [
            picture('logo', { shows: 'texture/腮红头1', at: [-46, 46], hidden: true }),
          ]),
          tool('口红', { shows: 'lipstick', at: alone, size: [160, 160], held: [20, -56], tip: [-22, 60], tipSize: [30, 30] }),
          pair('耳环', 'earring', { at: alone, size: [226, 192], small: 1 }),
        ]),
        node('boxNode', { id: 'boxNode' }, [palette, compact, picture('神仙水', { shows: 'essenceOpen', at: [left, top] })]),
        picture('hand', { id: 'hand', at: [-130, 100], hidden: true, with: [part(Lively, { does: rubs })] }),
      ]),
    ],
    { size: [1334, 750] },
  );
