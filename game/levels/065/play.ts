import type { Play, Player } from '../../../player/player';
import type { Thing } from '../../../player/eyes';
import { levelMap65 } from './map';
import { goodNamed, SCRAPER, YOGURT } from './recipes';
import { Bottle } from './tools';

async function pour({ take, wait, waitUntil, lift, look, moment }: Player, bottle: string, isShown = false): Promise<void> {
  const moveTip = await take(bottle);
  await moveTip('roleNode');
  await wait(0.9);
  if (isShown) moment('roleNode');
  await waitUntil('the bottle to be upright again', () => !look(bottle).getComponent(Bottle)!.isPouring);
  await lift();
}

/** One stroke of the blade for each strip, from its lower edge to its upper one. */
async function rollUp({ look, press, slide, lift, middleOf, moment }: Player, isShown: boolean): Promise<void> {
  const blade = look(SCRAPER);
  const strips = look('yogurtCubes').children.map(({ worldBox }) => worldBox);
  const hand = middleOf(blade);
  await press(hand);
  await slide({ x: hand.x - 2, y: hand.y });
  const tip = blade.need('trigger').worldPosition;
  const bladeTo = (x: number, y: number) => slide({ x: x + hand.x - tip.x, y: y + hand.y - tip.y });
  for (const [index, { x, y, width, height }] of strips.entries()) {
    await bladeTo(x + width / 2, y - 4);
    await bladeTo(x + width / 2, y + height * 0.6);
    if (isShown && index === 3) moment();
    await bladeTo(x + width / 2, y + height + 4);
  }
  await lift();
}

/** Brought to the bowl, and let go in it. */
async function serve({ look, press, slide, lift, middleOf, moment, wait }: Player, thing: Thing, isShown = false): Promise<void> {
  const { x, y } = look('喵家碗_13').worldPosition;
  await press(middleOf(look(thing)));
  await slide({ x, y: y + 20 });
  await wait(0.1);
  if (isShown) moment('喵家碗_13');
  await lift();
  await wait(0.1);
}

const stall = ({ look }: Player): levelMap65 => look('level65').getComponent(levelMap65)!;

/** Whatever is due, from wherever the order stands. */
async function goOn(player: Player, map: levelMap65): Promise<void> {
  const { childrenOf, follow, wait, waitUntil } = player;
  const [, drink, topping] = map.orderData.map(goodNamed) as [string, string, string];
  const isFirst = map.curOrderId === 0;
  if (map.dueHere[0]?.tool) await follow({ shows: () => isFirst });
  else if (map.isTurnOf(YOGURT)) await pour(player, YOGURT, isFirst);
  else if (map.isTurnOf(drink)) await pour(player, drink);
  else if (map.isTurnOf('卷')) {
    await rollUp(player, isFirst);
    const left = childrenOf('yogurtCubes').filter(({ active }) => active);
    for (const strip of left) await serve(player, strip);
  } else if (map.isTurnOf(topping)) await serve(player, topping, isFirst);
  else await waitUntil('the machine to have cut', () => map.isTurnOf('卷'));
  await wait(0.3);
}

export const win: Play = async (player) => {
  const { look, middleOf, moment, tap, wait } = player;
  const map = stall(player);
  await tap('order1');
  await wait(0.4);
  moment('order1');
  await tap(middleOf(look('roleNode')));
  while (!map.isSettled) await goOn(player, map);
  await wait(2.6);
};

/** Sauce on the bare plate, twice. */
export const lose: Play = async (player) => {
  const [sauce] = stall(player).orderData;
  for (let times = 0; times < 2; times++) {
    const moveTip = await player.take(goodNamed(sauce));
    await moveTip('roleNode');
    await player.lift();
    await player.wait(0.5);
  }
  await player.giveUp();
};
