import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { ticket } from '../../gameform/tools/scene';
import { FOOT, NAIL, onFoot, spots, toes } from './sole';

/** Small layers are shown large: their brushes are as broad as a fingertip then. */
const layer = (name: string, at: Place, [width, height]: Place, scale: number, shows: string, wiped = false): NodeSpec => {
  const size = [width / scale, height / scale] as const;
  return ticket(name, { at, size, scale, wiped }, [picture(shows, { size })]);
};

const ball = onFoot(spots.ball);
const heel = onFoot(spots.heel);
const rough = onFoot(spots.rough);

/** From below: toes over the ball, and nails that look over the toes. */
export const foot = (at: Place): NodeSpec =>
  node('roleNode', { id: 'roleNode', at, size: [FOOT.width, FOOT.height] }, [
    node(
      'ticket3',
      {},
      toes.map(({ x, y, up }, index) => picture(`nail${index + 1}`, { at: onFoot([x, y - up - NAIL / 2 + 12]) })),
    ),
    node('脚', { size: [FOOT.width, FOOT.height] }, [
      node(
        'toes',
        {},
        toes.map(({ x, y }, index) => picture(`toe${index + 1}`, { at: onFoot([x, y]) })),
      ),
      picture('sole'),
    ]),
    layer('ticket2', onFoot([222, 78]), [380, 190], 2, 'nailDirt', true),
    picture('ticket7', { shows: 'redness', at: heel }),
    layer('ticket10', heel, [190, 130], 1.6, 'cracks', true),
    layer('ticket11', heel, [190, 130], 1.6, 'heelCream'),
    picture('脚部死皮', { shows: 'crumbs', at: rough }, [node('there', { size: [150, 130] })]),
    layer('ticket9', rough, [150, 130], 1, 'callus', true),
    layer('ticket4', ball, [136, 126], 1.4, 'ring', true),
    node('ticket5', { at: ball }, [picture('sore'), picture('疣', { shows: 'wart' })]),
    layer('ticket6', ball, [104, 96], 1.3, 'dab'),
    picture('纱布', { shows: 'plaster', at: ball, angle: 12, hidden: true }),
    layer('ticket1', [0, 0], [FOOT.width, FOOT.height], 2, 'mud', true),
  ]);
