import type { Play, Player } from '../../../player/player';

/** Until the shop has opened. */
const OPENS = 4.5;

/** As often as the order says. */
const ordered = ({ look }: Player) => ({ sugar: look('半糖').active ? 2 : 1, ice: look('正常冰').active ? 2 : 1 });

/** Something that does the rest by itself, in so many seconds. */
async function bring(
  player: Player,
  thing: string,
  place: string,
  seconds: number,
  isShown = true,
  beside: readonly string[] = [],
): Promise<void> {
  const moveTip = await player.take(thing);
  await moveTip(place);
  await player.wait(seconds / 2);
  if (isShown) player.moment(...beside);
  await player.wait(seconds / 2);
  await player.lift();
  await player.wait(0.4);
}

/** A scoop out of a jar: it is shown before it falls. */
async function scoop(
  { press, slide, lift, wait, moment, middleOf, look }: Player,
  from: string,
  glass: string,
  isShown = true,
): Promise<void> {
  const { x, y } = middleOf(look(`${glass}/trigger`));
  await press(middleOf(look(from)));
  await slide({ x: x + 60, y: y + 190 });
  await wait(0.2);
  if (isShown) moment(glass);
  await slide({ x, y });
  await lift();
  await wait(0.4);
}

export const win: Play = async (player) => {
  const { tap, press, slide, lift, wait, moment, middleOf, look } = player;
  await wait(OPENS);
  await tap('小票');
  await wait(0.4);
  moment();
  await tap({ x: 5, y: 5 });
  const { sugar, ice } = ordered(player);
  for (let times = 1; times <= sugar; times++) await bring(player, '葡萄糖', '雪克杯/trigger', 1.4, times === 1);
  for (let times = 1; times <= ice; times++) await scoop(player, '制冰机', '雪克杯', times === 1);
  await bring(player, '雪克杯', '红茶/open', 1.2, true, ['红茶']);
  await bring(player, '牛奶', '雪克杯/trigger', 1.6);
  const { x, y } = middleOf(look('雪克杯'));
  await press({ x, y });
  await slide({ x, y: y + 60 });
  await wait(0.1);
  moment();
  await lift();
  await wait(0.5);
  await bring(player, '雪克杯', '茶杯2/trigger', 1.6, true, ['茶杯2']);
  await bring(player, '奶油', '茶杯2/trigger', 0.7, true, ['茶杯2']);
  await wait(1.2);
  await scoop(player, '碧根果', '茶杯2');
  // Photographs show how the cream sinks.
  await wait(1);
};

/** One pump too many. */
export const lose: Play = async (player) => {
  await player.wait(OPENS);
  for (let times = 0; times <= ordered(player).sugar; times++) await bring(player, '葡萄糖', '雪克杯/trigger', 1.4, false);
};
