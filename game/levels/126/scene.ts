import { node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { vessels } from '../../../art/kitchen/sizes';
import { comesOff } from '../../gameform/items/comes-off';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { steaming, stirring, stove } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap126 } from './map';
import { cast, foot, slice, SLICES } from './sizes';

const hidden = true;
const { at: inPot } = vessels.pot.inside;

const thing = (name: string, shows: string, at: Place): NodeSpec =>
  picture(name, { shows, at, with: [part(levelPutItem, { goesHome: true })] });
const range = (count: number): number[] => Array.from({ length: count }, (_, index) => index);

/** It lies on its side, in slices that still hold together. */
const slipper = (name: string, y: number, side: 1 | -1): NodeSpec =>
  node(
    name,
    { at: [-50, y], size: [slice[0] * SLICES, slice[1]], scale: [1, side] },
    range(SLICES).map((index) => picture(`slice${index}`, { at: [(index - (SLICES - 1) / 2) * slice[0], 0] })),
  );

/** Both feet: the left one, and its mirror image. */
const sides = [
  { n: 1, x: -180, side: 1 },
  { n: 2, x: 60, side: -1 },
] as const;
const y = 6;
const feet = (name: string, shows: string, isHidden = false): NodeSpec[] =>
  sides.map(({ x, side }) => picture(name, { shows, at: [x, y], scale: [side, 1], hidden: isHidden }));

/** Old shoes, a brick, and a pair of slippers in the end. */
export const level126 = levelScene(
  126,
  levelMap126,
  {
    roleNode: '#layer1',
    cleaver: '#cleaver',
    heels: '#heels',
    casting: '#casting',
    feet: '#feet',
    straps: '#straps',
    pair: '#pair',
  },
  'kitchen',
  [
    node('layer1', { id: 'layer1' }, [
      picture('plan', { at: [20, 150] }, [
        picture('oldPair', { at: [-98, 4], scale: 0.46, angle: -8 }),
        picture('smooth', { at: [64, 2], scale: 0.36, angle: -8 }, [picture('strap', { at: [0, 62] })]),
        picture('smooth', { at: [118, 2], scale: [-0.36, 0.36], angle: 8 }, [picture('strap', { at: [0, 62] })]),
      ]),
      picture('shelf', { at: [-440, 24] }),
      picture('shelf', { at: [480, 24] }),
      picture('shelf', { at: [480, -130] }),
      stove([20, -282]),
      node('锅', { at: [20, -106], size: vessels.pot.size }, [
        picture('pot'),
        node('soup', {}, [
          picture('拖鞋', { shows: 'oldIn', at: [inPot[0] - 70, inPot[1] + 36], hidden }),
          picture('高跟鞋', { shows: 'heelsIn', at: [inPot[0] + 60, inPot[1] + 24], scale: 0.8, hidden }),
        ]),
        picture('锅中水', { shows: 'clear', at: inPot, opacity: 165, hidden }),
        picture('盐', { shows: 'grains', at: inPot, hidden }),
        picture('砖块', { at: [inPot[0] + 10, inPot[1] + 10], scale: 0.8, hidden }),
        picture('paopao', { shows: 'foam', at: inPot, hidden }),
        steaming([0, 130], { hidden }),
      ]),
      node('shoes', {}, [thing('拖鞋', 'oldPair', [-440, 142]), thing('高跟鞋', 'heels', [480, 128])]),
      node('tools', {}, [
        tool('水壶', { at: [-400, -226], size: [218, 195], tip: [-100, 26] }),
        tool('盐', { at: [400, -54], size: [130, 130], tip: [0, 56] }),
        tool('砖块', { at: [556, -66], size: [140, 140], tip: [0, 0] }),
      ]),
    ]),
    node('layer2', { hidden }, [
      picture('table'),
      picture('board', { at: [-30, -34] }),
      slipper('左拖鞋', 96, 1),
      slipper('右拖鞋', -156, -1),
      node(
        'heels',
        { id: 'heels', hidden },
        [110, -150].map((at) =>
          node('shoe', { at: [-40, at] }, [
            picture('shoe'),
            picture('heel', { at: [98, -23], with: [comesOff({ by: 'either', goes: 'away', clip: '撕' })] }),
          ]),
        ),
      ),
      picture('cleaver', { id: 'cleaver', at: [420, 120] }),
      node('tools'),
    ]),
    node('layer3', { hidden }, [
      stove([20, -282]),
      node('盆', { at: [20, -92], size: vessels.bigBowl.size }, [
        picture('bigBowl'),
        picture('盆内胶', { shows: 'goo', at: vessels.bigBowl.inside.at, hidden }),
        picture('scraps', { at: [0, vessels.bigBowl.inside.at[1] + 10] }),
        stirring('melting', vessels.bigBowl, 'streaks'),
      ]),
      node('tools', {}, [tool('铲子', { at: [430, -200], size: [171, 171], held: [40, 40], tip: [-48, -48] })]),
    ]),
    node('layer4', { hidden }, [
      picture('table'),
      node('casting', { id: 'casting' }, [
        ...feet('sheet', 'sheet'),
        node('tins', {}, feet('罐头', 'tin', true)),
        node('rims', {}, [
          node(
            '竹杯',
            { at: [-60, 0], hidden },
            sides.map(({ x, side }) => picture('rim', { at: [x + 60, y], scale: [side, 1] })),
          ),
        ]),
        ...sides.map(({ n, x, side }) =>
          node(`模具${n}`, { at: [x, y], size: foot, scale: [side, 1] }, [
            picture('fill1', { hidden }),
            picture('fill2', { hidden }),
            picture('dent', { scale: 0.8, hidden }),
          ]),
        ),
      ]),
      node('slippers', { id: 'feet', hidden }, [
        ...feet('smooth', 'smooth'),
        node(
          'feet',
          {},
          sides.map(({ x }) => picture('鞋带', { shows: 'strap', at: [x, y + 62], hidden })),
        ),
      ]),
      ...sides.map(({ n, x }) =>
        ticket(`胶体打磨${n}ticket`, { at: [x, y], size: cast, wiped: true, edge: 'paint', opacity: 0 }, [picture('rough')]),
      ),
      node('cup', {}, [thing('竹杯', 'bamboo', [400, 30])]),
      node('cans', { hidden }, [thing('罐头', 'can', [350, 30]), thing('罐头', 'can', [480, 30])]),
      node('straps', { id: 'straps', hidden }, [thing('鞋带', 'strap', [400, 60]), thing('鞋带', 'strap', [400, -80])]),
      picture('锅胶', { shows: 'gooBowl', at: [-440, -10] }, [picture('gooIn', { at: vessels.bowl.inside.at })]),
      node('tools', {}, [
        tool('铲子', { at: [400, -60], size: [171, 171], held: [40, 40], tip: [-48, -48] }, [
          picture('load', { shows: 'dab', at: [-48, -44], hidden }),
        ]),
        tool('压鞋模具', { at: [400, -30], size: [150, 220], held: [0, 60], tip: [0, -60], tipSize: [60, 60] }),
        tool('打磨机', { at: [400, -30], size: [173, 173], held: [40, -40], tip: [-40, 40], tipSize: [70, 70] }),
      ]),
    ]),
    node('pair', { id: 'pair', hidden }, [picture('slipper'), picture('slipper')]),
    watchingCat({ at: [-590, -280], scale: 0.5 }),
  ],
);
