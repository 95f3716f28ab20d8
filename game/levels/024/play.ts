import type { Node } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import { levelPutItem } from '../../gameform/items/level-put-item';

/** First all of it hangs in a row above the bins, and then in two columns below each bin lies what belongs in it. */
const ROW = { left: 330, distance: 27, y: 600 };
const COLUMNS = { distance: 80, top: 330, step: 58 };

const binOf = (thing: Node): Node | null => thing.getComponent(levelPutItem)!.bin;

async function empty({ look, tap }: Player): Promise<void> {
  for (let count = 0; count < 7; count++) await tap(look('flaps').parent!);
  for (let count = 0; count < 2; count++) await tap(look('fan1').parent!);
}

/** Lays the rubbish out before it is thrown away: the hint shows what goes where. Answers from the top of the heaps down. */
async function layOut({ childrenOf, drag, middleOf }: Player): Promise<Node[]> {
  const things = childrenOf('showItemNode').filter(binOf);
  for (const [index, thing] of things.entries()) await drag(thing).to({ x: ROW.left + index * ROW.distance, y: ROW.y });
  const laid: Node[] = [];
  for (const thing of things.reverse()) {
    const bin = binOf(thing)!;
    const count = laid.filter((other) => binOf(other) === bin).length;
    const side = count % 2 ? 0.5 : -0.5;
    await drag(thing).to({ x: middleOf(bin).x + side * COLUMNS.distance, y: COLUMNS.top - Math.floor(count / 2) * COLUMNS.step });
    laid.push(thing);
  }
  return laid.reverse();
}

export const win: Play = async (player) => {
  const { drag, moment, tap, wait } = player;
  await empty(player);
  await drag('fish').to({ x: 240, y: 150 });
  const things = await layOut(player);
  await wait(0.5);
  moment();
  for (const thing of things) await drag(thing).onto(binOf(thing)!);
  await tap('tail');
  await wait(0.7);
  await tap('tail');
  await wait(2.8);
  moment();
  await drag('fish').onto('level24/view/cat');
  await wait(0.5);
  moment();
};

/** One thing in a wrong bin is enough. */
export const lose: Play = ({ drag }) => drag('fish').onto('可回收物');
