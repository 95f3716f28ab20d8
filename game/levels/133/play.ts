import type { Node, Point } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import { levelMap133 } from './map';

/** Steps of a pancake: the hint shows how one is made. */
const ONE = 10;
const ROUND = Math.PI * 2;

/** Turns the spreader until all is spread. */
async function spread({ press, slide, lift, look, level, pointAt, wait, isAtPace }: Player, shows: boolean): Promise<void> {
  const { x, y } = look('竹蜻蜓').worldPosition;
  const map = level() as levelMap133;
  const step = map.dueHere.find(({ stirs }) => stirs)!;
  const at = (angle: number): Point => ({ x: x + Math.cos(angle) * 90, y: y + Math.sin(angle) * 90 });
  if (shows && !isAtPace()) {
    // It still falls into its place.
    await wait(0.7);
    pointAt('竹蜻蜓', 'round', '圈');
  }
  await press(at(0));
  for (let angle = 0; !map.progress.isDone(step) && angle < ROUND * 9; angle += 0.4) await slide(at(angle));
  await lift();
}

/** One at least, and as many as are wanted. */
async function crackEggs({ look, level, press, slide, lift, moment }: Player, shows: boolean): Promise<void> {
  const map = level() as levelMap133;
  for (let isFirst = true; isFirst || (map.wantsEggs && !map.isSettled); isFirst = false) {
    await press(look('鸡蛋').worldPosition);
    await slide(look('圈').worldPosition);
    if (shows && isFirst) moment();
    await lift();
  }
}

/** What the slip still asks for is drawn there out of its dish. What is wanted twice is chosen once, and tapped there. */
async function addToppings({ drag, look, middleOf, pointAt, tap }: Player, shows: boolean): Promise<void> {
  const map = look('roleNode').parent!;
  const left = (): Node | undefined => look('pinned').children.find((line) => line.active && !line.need('tick').active);
  // Around the middle, where none hides another.
  const { x, y } = middleOf(look('taps'));
  const spot = (index: number): Point => ({ x: x + Math.cos(index * 1.3) * 80, y: y + Math.sin(index * 1.3) * 56 });
  for (let line = left(), index = 0; line; line = left(), index++) {
    const dish = map.need(`dishes/${line.name}`);
    if (shows && index === 0) pointAt(dish, '圈', 'pinned');
    if (line.name !== 'sausage') await drag(dish).to(spot(index));
    else {
      await tap(dish);
      while (!line.need('tick').active) await tap(look('taps'));
    }
  }
}

const sells =
  (withToppings: boolean): Play =>
  async (player) => {
    const { card, follow, isAtPace, level, look, pointAt, tap, wait, waitUntil } = player;
    const map = level() as levelMap133;
    while (!map.isSettled) {
      const shows = map.currentStep < ONE;
      await follow({ until: ({ stirs, touches }) => Boolean(stirs ?? touches), shows: () => shows });
      await spread(player, shows);
      await crackEggs(player, shows);
      await spread(player, shows);
      await follow({ until: ({ done }) => done !== undefined, shows: () => shows });
      // Photographs show the order as it hangs there, and not half of a bubble.
      if (shows) look('said').active = false;
      if (withToppings) await addToppings(player, shows);
      if (shows) {
        if (!isAtPace()) await wait(0.4);
        card('roleNode', 'rack', 'pinned');
        pointAt('完成');
      }
      await tap(look('完成'));
      await waitUntil('the pancake to be folded', () => !map.isTurnOf('完成'));
      await follow({ until: ({ paints }) => paints !== undefined, shows: () => shows });
    }
    // Photographs show the cat with its own.
    await wait(1.8);
  };

export const win = sells(true);

/** Three customers who all miss something. */
export const lose = sells(false);
