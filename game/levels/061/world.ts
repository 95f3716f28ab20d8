import { figure, forever, node, part, picture, sineInOut, to, type NodeSpec } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { ticket } from '../../gameform/tools/scene';
import { songbird } from './birds';
import { hues, lumps, snail } from './places';

/** All but the meadow of the snail. */
const soiled = [880, 452] as const;
const SCALE = 2;

const layer = (name: string, shows: string, edge: 'film' | 'paint'): NodeSpec => {
  const size = [soiled[0] / SCALE, soiled[1] / SCALE] as const;
  return ticket(name, { at: [0, 86], size, scale: SCALE, wiped: true, edge }, [picture(shows, { size })]);
};

const breathes = forever(to(1.1, { scale: 1.12, opacity: 255 }, sineInOut), to(1.1, { scale: 0.94, opacity: 150 }, sineInOut));

/** Inside of the ear, where birds sleep in a tree and a snail on its meadow. */
export const innerEar = node('inner', { at: [-46, -14], size: [940, 684], hidden: true }, [
  picture('land'),
  ...hues.map((hue, index) =>
    figure('asleep', songbird(hue), { at: [-348 + index * 54, 14 - (index % 2) * 4], scale: 0.62, plays: 'sleeps' }),
  ),
  layer('ticket5', 'hazy', 'film'),
  layer('ticket4', 'waxed', 'paint'),
  picture('cochleaNode', { id: 'cochleaNode', shows: 'snail', at: snail.at }, [
    picture('snore', { at: [-112, 66], with: [part(Lively, { does: breathes })] }),
  ]),
  node(
    'rubbishNode',
    { id: 'rubbishNode', at: [-30, -60], size: [780, 130] },
    lumps.map(([x, y], index) => picture(`lump${index + 1}`, { at: [x + 30, y + 60] })),
  ),
  picture('rim'),
]);
