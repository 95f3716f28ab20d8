import { figure, node, part, picture, toAndFro } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { layer } from '../../gameform/tools/scene';
import { songbird } from './birds';
import { hues, lumps, snail } from './places';

/** All but the meadow of the snail. */
const soiled = [880, 452] as const;

const breathes = toAndFro(1.1, { scale: 1.12, opacity: 255 }, { scale: 0.94, opacity: 150 });

/** Inside of the ear, where birds sleep in a tree and a snail on its meadow. */
export const innerEar = node('inner', { at: [-46, -14], size: [940, 684], hidden: true }, [
  picture('land'),
  ...hues.map((hue, index) =>
    figure('asleep', songbird(hue), { at: [-348 + index * 54, 14 - (index % 2) * 4], scale: 0.62, plays: 'sleeps' }),
  ),
  layer('ticket5', 'hazy', soiled, { unit: 2, at: [0, 86], edge: 'film' }),
  layer('ticket4', 'waxed', soiled, { unit: 2, at: [0, 86], edge: 'paint' }),
  picture('cochleaNode', { id: 'cochleaNode', shows: 'snail', at: snail.at }, [
    picture('snore', { at: [-112, 66], with: [part(Lively, { does: breathes })] }),
  ]),
  node(
    'rubbishNode',
    { at: [-30, -60], size: [780, 130] },
    lumps.map(([x, y], index) => picture(`lump${index + 1}`, { at: [x + 30, y + 60] })),
  ),
  picture('rim'),
]);
