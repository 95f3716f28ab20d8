import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { layer } from '../../gameform/tools/scene';
import { FOOT, NAIL, onFoot, spots, toes } from './sole';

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
    layer('ticket2', 'nailDirt', [380, 190], { at: onFoot([222, 78]), unit: 2 }),
    picture('ticket7', { shows: 'redness', at: heel }),
    layer('ticket10', 'cracks', [190, 130], { at: heel }),
    layer('ticket11', 'heelCream', [190, 130], { at: heel, wiped: false }),
    picture('脚部死皮', { shows: 'crumbs', at: rough }, [node('there', { size: [150, 130] })]),
    layer('ticket9', 'callus', [150, 130], { at: rough, unit: 1 }),
    layer('ticket4', 'ring', [136, 126], { at: ball, unit: 1.4 }),
    node('ticket5', { at: ball }, [picture('sore'), picture('疣', { shows: 'wart' })]),
    layer('ticket6', 'dab', [104, 96], { at: ball, unit: 1.3, wiped: false }),
    picture('纱布', { shows: 'plaster', at: ball, angle: 12, hidden: true }),
    layer('ticket1', 'mud', [FOOT.width, FOOT.height], { unit: 2 }),
  ]);
