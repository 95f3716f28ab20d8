import { beforeAll, expect, it } from 'vitest';
import { startGame } from '../game/start';
import { player, type Play } from '../player/player';

const plays = import.meta.glob<{ win: Play; lose: Play }>('../game/levels/*/play.ts');

beforeAll(async () => {
  const canvas = document.createElement('canvas');
  canvas.style.cssText = 'position:fixed;inset:0;width:1334px;height:750px';
  document.body.append(canvas);
  await startGame(canvas);
  player.takeOverTime();
  await player.arriveHome();
});

for (const [path, load] of Object.entries(plays)) {
  const level = Number(path.split('/').at(-2));
  it.each(['win', 'lose'] as const)(`level ${level} can be played to a %s`, async (ending) => {
    const plays = await load();
    await player.openLevel(level);
    await plays[ending](player);
    expect(await player.result()).toBe(ending === 'win');
    await player.leaveResult();
  });
}
