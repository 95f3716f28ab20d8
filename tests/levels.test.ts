import { existsSync, readdirSync } from 'node:fs';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { openGame, type Game, type GamePage } from '../tools/game-page';
import { isWanted } from './wanted-levels';

/** In the game's time. */
const LONGEST_PLAY = 300;
/** Another window: `VIEW=844x390 npm test -- 12`. */
const [width = 1334, height = 750] = process.env.VIEW?.split('x').map(Number) ?? [];
const VIEW = { width, height, language: 'en' } as const;

const folders = readdirSync('game/levels').filter((folder) => existsSync(`game/levels/${folder}/play.ts`));
const levels = folders.map(Number).filter(isWanted);

let game: Game;
/** Pages that wait for their next play. */
const free: GamePage[] = [];

beforeAll(async () => void (game = await openGame()));
afterAll(() => game?.close());

async function newPage(): Promise<GamePage> {
  const page = await game.newPage(VIEW);
  await page.run('player.arriveHome()');
  return page;
}

// One level is soon played on one page.
const play = levels.length > 1 ? it.concurrent : it;

for (const level of levels) {
  play.each(['win', 'lose'] as const)(`level ${level} can be played to a %s`, async (ending) => {
    const page = free.pop() ?? (await newPage());
    try {
      expect(await page.run(`playLevel(${level}, '${ending}', ${LONGEST_PLAY})`)).toBe(ending === 'win');
      expect(page.takeComplaints(), 'what the game complained about').toEqual([]);
      free.push(page);
    } catch (error) {
      // Who knows what goes on there.
      await page.close();
      throw error;
    }
  });
}
