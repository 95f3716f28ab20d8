import type { Node } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import { levelMap133 } from './map';

/** Steps of a pancake: the hint shows how one is made. */
const ONE = 10;

/** What the slip still asks for is taken out of the dishes: drawn there, or with two taps. */
async function addToppings({ drag, look, tap, wait }: Player): Promise<void> {
  const map = look('roleNode').parent!;
  const left = (): Node | undefined => look('pinned').children.find((line) => line.active && !line.need('tick').active);
  for (let line = left(); line; line = left()) {
    const dish = map.need(`dishes/${line.name}`);
    if (line.name === 'lettuce') await drag(dish).onto(look('taps'));
    else {
      await tap(dish);
      await tap(look('taps'));
    }
    await wait(0.1);
  }
}

const sells =
  (withToppings: boolean): Play =>
  async (player) => {
    const { follow, level, look, moment, tap, wait } = player;
    while (!level().isSettled) {
      await follow({ until: ({ done }) => done !== undefined, shows: (_, done) => done < ONE });
      if (level().isSettled) break;
      if (withToppings) await addToppings(player);
      await wait(0.4);
      if ((level() as levelMap133).currentStep < ONE) moment('dishes', 'pinned');
      await tap(look('完成'));
      await wait(1);
    }
    // Photographs show the cat with its own.
    await wait(1.8);
  };

export const win = sells(true);

/** Three customers who all miss something. */
export const lose = sells(false);
