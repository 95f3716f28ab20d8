import { node, picture, type NodeSpec } from '../../../engine';
import { vessels } from '../../../art/kitchen/sizes';
import { comesOff } from '../../gameform/items/comes-off';
import { steaming, stirring, stove } from '../../gameform/kitchen/scene';
import { BEFORE_CAT } from '../../gameform/level/joke';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap126 } from './map';
import { cast, foot, SCOOPS, slice, SLICES } from './sizes';

const hidden = true;
const { at: inPot } = vessels.pot.inside;
const boardAt = [-90, -34] as const;

const range = (count: number): number[] => Array.from({ length: count }, (_, index) => index);

/** It lies on its side, in slices that still hold together. */
const slipper = (name: string, side: 1 | -1, isHidden = false): NodeSpec =>
  node(
    name,
    { at: boardAt, size: [slice[0] * SLICES, slice[1]], scale: [1, side], hidden: isHidden },
    range(SLICES).map((index) => picture(`slice${index}`, { at: [(index - (SLICES - 1) / 2) * slice[0], 0] })),
  );

/** Both feet: the left one, and its mirror image. */
const sides = [
  { n: 1, x: -230, side: 1 },
  { n: 2, x: 10, side: -1 },
] as const;
const between = -110;
const y = 6;
const feet = (name: string, shows: string, isHidden = false, on: readonly NodeSpec[] = []): NodeSpec[] =>
  sides.map(({ x, side }) => picture(name, { shows, at: [x, y], scale: [side, 1], hidden: isHidden }, on));
const dent = picture('dent', { scale: 0.8 });

/** Old shoes, a brick, and a pair of slippers in the end. */
export const level126 = levelScene(
  126,
  levelMap126,
  { roleNode: '#layer1', cleaver: '#cleaver', casting: '#casting', stamp: '#stamp', feet: '#feet', pair: '#pair' },
  'kitchen',
  [
    node('layer1', { id: 'layer1' }, [
      picture('plan', { at: [20, 150] }, [
        picture('oldPair', { at: [-98, 4], scale: 0.46, angle: -8 }),
        picture('smooth', { at: [64, 2], scale: 0.36, angle: -8 }, [picture('strap', { at: [0, 62] })]),
        picture('smooth', { at: [118, 2], scale: [-0.36, 0.36], angle: 8 }, [picture('strap', { at: [0, 62] })]),
      ]),
      picture('shelf', { at: [-460, 50] }),
      picture('shelf', { at: [-460, -150] }),
      stove([20, -282]),
      node('锅', { at: [20, -106], size: vessels.pot.size }, [
        picture('pot'),
        node('soup', {}, [
          picture('拖鞋', { shows: 'oldIn', at: [inPot[0] - 70, inPot[1] + 17], hidden }),
          picture('高跟鞋', { shows: 'heelsIn', at: [inPot[0] + 60, inPot[1] + 1], scale: 0.8, hidden }),
        ]),
        picture('锅中水', { shows: 'clear', at: inPot, hidden }),
        picture('盐', { shows: 'grains', at: inPot, hidden }),
        picture('砖块', { at: [inPot[0] + 10, inPot[1] + 10], scale: 0.8, hidden }),
        picture('paopao', { shows: 'foam', at: inPot, hidden }),
        steaming([0, 130], { hidden }),
      ]),
      node('old', {}, [
        picture('拖鞋', { shows: 'oldPair', at: [-460, 168] }),
        picture('高跟鞋', { shows: 'heels', at: [-440, -54], scale: 0.8 }),
      ]),
    ]),
    node('layer2', { hidden }, [
      picture('table'),
      picture('board', { at: boardAt }),
      slipper('左拖鞋', 1),
      slipper('右拖鞋', -1, true),
      node(
        'shoes',
        { hidden },
        [110, -150].map((at) =>
          node('shoe', { at: [-100, at] }, [
            picture('shoe'),
            picture('heel', { at: [98, -23], with: [comesOff({ by: 'either', goes: 'away', clip: '撕' })] }),
          ]),
        ),
      ),
      picture('cleaver', { id: 'cleaver', hidden }),
    ]),
    node('layer3', { hidden }, [
      stove([20, -282]),
      node('盆', { at: [20, -92], size: vessels.bigBowl.size }, [
        picture('bigBowl'),
        picture('盆内胶', { shows: 'goo', at: vessels.bigBowl.inside.at, hidden }),
        picture('scraps', { at: [0, vessels.bigBowl.inside.at[1] + 10] }),
        stirring('melting', vessels.bigBowl, 'streaks'),
        steaming([0, 130], { hidden }),
      ]),
    ]),
    node('layer4', { hidden }, [
      picture('table'),
      node('casting', { id: 'casting' }, [
        ...feet('sheet', 'sheet'),
        node('tins', {}, feet('罐头', 'tin', true)),
        node('rims', {}, [
          node(
            '竹杯',
            { at: [between, 0], hidden },
            sides.map(({ x, side }) => picture('rim', { at: [x - between, y], scale: [side, 1] })),
          ),
        ]),
        ...sides.map(({ n, x, side }) =>
          node(`模具${n}`, { at: [x, y], size: foot, scale: [side, 1] }, [
            ...range(SCOOPS).map((scoop) => picture(`fill${scoop + 1}`, { hidden })),
            picture('dent', { scale: 0.8, hidden }),
          ]),
        ),
      ]),
      node('slippers', { id: 'feet', hidden }, [
        ...feet('smooth', 'smooth', false, [dent]),
        node(
          'feet',
          {},
          sides.map(({ x }) => picture('鞋带', { shows: 'strap', at: [x, y + 62], hidden })),
        ),
      ]),
      ...sides.map(({ n, x }) =>
        ticket(`胶体打磨${n}ticket`, { at: [x, y], size: cast, wiped: true, edge: 'paint', opacity: 0 }, [picture('rough')]),
      ),
      picture('锅胶', { shows: 'gooBowl', at: [-470, -10] }, [picture('gooIn', { at: vessels.bowl.inside.at })]),
      node('cup', {}, [picture('竹杯', { shows: 'bamboo', at: [225, 190] })]),
      node('cans', {}, [picture('罐头', { shows: 'can', at: [168, 20] }), picture('罐头', { shows: 'can', at: [282, 20] })]),
      node('straps', {}, [picture('鞋带', { shows: 'strap', at: [225, -130] }), picture('鞋带', { shows: 'strap', at: [225, -240] })]),
      picture('stamp', { id: 'stamp', shows: '压鞋模具', scale: 1.5, hidden }),
    ]),
    toolTray([
      tool('水壶', { size: [134, 120], tip: [-61, 16] }),
      tool('盐', { size: [120, 120], tip: [0, 52] }),
      tool('砖块', { size: [124, 124], tip: [0, 0] }),
      tool('菜刀', { shows: 'cleaver', size: [262, 237], scale: 0.52, light: 2.6, held: [80, 60], tip: [-30, -40] }),
      tool('铲子', { size: [130, 130], held: [30, 30], tip: [-36, -36] }, [picture('load', { shows: 'dab', at: [-36, -34], hidden })]),
      tool('压鞋模具', { size: [150, 220], scale: 0.6, light: 2.3, held: [0, 60], tip: [0, -60], tipSize: [60, 60] }),
      tool('打磨机', grip('grinder', 0.6)),
    ]),
    node('pair', { id: 'pair', at: [330, -318], z: BEFORE_CAT, hidden }, [
      picture('slipper', { at: [-60, 0], scale: 1.68 }),
      picture('slipper', { at: [60, 0], scale: 1.68 }),
    ]),
    watchingCat({ at: [-590, -290], scale: 0.5 }),
  ],
);
