import { node, picture, type NodeSpec } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { leaps } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { mess } from '../../gameform/storage/things';
import { ticket } from '../../gameform/tools/scene';
import { evening } from './evening';
import { levelMap27 } from './map';
import { rubbish, things } from './things';

const drawing = (number: number, shows: string, at: readonly [number, number], size: readonly [number, number]): NodeSpec =>
  ticket(`ticket${number}`, { at, size, wiped: true, edge: 'film' }, [picture(shows)]);

/** A bedroom at the end of a long day of play. */
export const level27 = levelScene(27, levelMap27, { ticketNode: '#ticketNode' }, 'wall', [
  picture('floor', { at: [0, -325], size: [2400, 460] }),
  picture('pane', { at: [-318, 190] }),
  picture('night', { at: [-318, 190], hidden: true }),
  picture('dresser', { at: [330, -60] }),
  picture('nightstand', { at: [56, -74] }),
  picture('hook', { at: [560, 116] }),
  picture('rug', { at: [-120, -240] }),
  picture('bed', { at: [-290, -55] }),
  node('ticketNode', {}, [
    drawing(1, 'doodleCat', [112, 196], [130, 120]),
    drawing(2, 'doodleSun', [514, 192], [110, 104]),
    drawing(3, 'doodleWool', [330, -62], [250, 116]),
    drawing(4, 'doodleFish', [447, 92], [96, 66]),
  ]),
  // Only here may something lie that has no place yet.
  node('canPutNode', {}, [node('floorArea', { at: [0, -275], size: [1334, 230] })]),
  ...mess(things, { at: [0, 90], size: [1334, 500] }, rubbish),
  gladCat({ at: [-318, 84], scale: 0.36, z: 1, with: [leaps('#bed', { at: [86, 44], plays: 'asleep', after: 1.2 })] }),
  evening([22, 90]),
]);
