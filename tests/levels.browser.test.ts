import { beforeAll, expect, it } from 'vitest';
import { player, type Play } from '../player/player';
import { expectNoComplaints } from './complaints';
import { openGame } from './open-game';
import { isWanted } from './wanted-levels';

const plays = import.meta.glob<{ win: Play; lose: Play }>('../game/levels/*/play.ts');

/** In the game's time. */
const LONGEST_PLAY = 300;

expectNoComplaints();

beforeAll(async () => {
  await openGame();
  await player.arriveHome();
});

for (const [path, load] of Object.entries(plays)) {
  const level = Number(path.split('/').at(-2));
  if (!isWanted(level)) continue;
  it.each(['win', 'lose'] as const)(`level ${level} can be played to a %s`, async (ending) => {
    const plays = await load();
    player.mustEndWithin(LONGEST_PLAY);
    await player.openLevel(level);
    await plays[ending](player);
    expect(await player.result()).toBe(ending === 'win');
  });
}
