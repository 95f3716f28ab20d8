import type { Node, Point } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import { levelPutItem } from '../../gameform/items/level-put-item';

/** What lies in rows, in the room's own space: screens show that in different sizes. */
interface Rows {
  left: number;
  top: number;
  columns: number;
  step: Point;
}

/** Above the bins, one after the other: the floor is free then. */
const ROW: Rows = { left: -337, top: 225, columns: 40, step: { x: 27, y: 0 } };
/** At the left edge, where the hint doesn't look. */
const ASIDE: Rows = { left: -651, top: -25, columns: 2, step: { x: 46, y: 26 } };
/** Below its bin, as wide as that allows. */
const below = ({ x }: Point, isLeft: boolean): Rows => ({ left: x - (isLeft ? 134 : 48), top: -50, columns: 4, step: { x: 62, y: 76 } });

const binOf = (thing: Node): Node => thing.getComponent(levelPutItem)!.bin!;

async function empty({ look, pointAt, tap }: Player): Promise<void> {
  for (const [name, taps] of [
    ['carton', 7],
    ['lunchBox', 2],
  ] as const) {
    pointAt(name);
    for (let count = 0; count < taps; count++) await tap(look(name));
  }
}

/** Lays each thing into the rows that are meant for it. Answers what lies on top first. */
async function layOut({ drag, look }: Player, things: readonly Node[], rowsFor: (thing: Node) => Rows): Promise<Node[]> {
  const counts = new Map<Rows, number>();
  for (const thing of things) {
    const rows = rowsFor(thing);
    const { left, top, columns, step } = rows;
    const count = counts.get(rows) ?? 0;
    counts.set(rows, count + 1);
    const place = { x: left + (count % columns) * step.x, y: top - Math.floor(count / columns) * step.y };
    await drag(thing).to(look('level24/view').toWorld(place));
  }
  return [...things].reverse();
}

/** Two bins at a time, with all that belongs in them: the hint shows what goes where. */
async function sort(player: Player, things: readonly Node[], [left, right]: readonly [Node, Node]): Promise<Node[]> {
  const { drag, look, middleOf, moment, wait } = player;
  const room = look('level24/view');
  const rows = new Map([left, right].map((bin) => [bin, below(room.toLocal(middleOf(bin)), bin === left)]));
  const laid = await layOut(player, things, (thing) => rows.get(binOf(thing)) ?? ASIDE);
  const own = laid.filter((thing) => rows.has(binOf(thing)));
  await wait(0.5);
  moment(left, right, ...own);
  for (const thing of own) await drag(thing).onto(binOf(thing));
  return laid.filter((thing) => !own.includes(thing));
}

export const win: Play = async (player) => {
  const { card, childrenOf, drag, look, moment, pointAt, tap, wait } = player;
  await empty(player);
  await wait(0.8);
  card();
  await drag('fish').to(look('level24/view').toWorld({ x: -337, y: -330 }));
  const [recycling, toxic, food, other] = childrenOf('bins') as [Node, Node, Node, Node];
  const rubbish = childrenOf('showItemNode').filter(({ name }) => name !== 'fish');
  if (player.isAtPace()) for (const thing of rubbish) await drag(thing).onto(binOf(thing));
  else {
    const left = await sort(player, await layOut(player, rubbish, () => ROW), [recycling, toxic]);
    await sort(player, left, [food, other]);
  }
  pointAt('tail', null, 'armchair');
  await tap('tail');
  await wait(0.7);
  await tap('tail');
  await wait(2.8);
  await drag('fish').onto('level24/view/cat');
  await wait(0.5);
  moment('level24/view/cat');
};

/** One thing in a wrong bin is enough. */
export const lose: Play = ({ drag }) => drag('fish').onto('可回收物');
