import { existsSync, readdirSync } from 'node:fs';
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { Played } from '../player/console';
import { openGame, type Game, type GamePage } from '../tools/game-page';
import { strayFromCard } from '../tools/photos/card';
import { isWanted } from './wanted-levels';

/** In the game's time. */
const LONGEST_PLAY = 300;
/** Another window: `VIEW=844x390 npm test -- 12`. */
const [width = 1334, height = 750] = process.env.VIEW?.split('x').map(Number) ?? [];
const VIEW = { width, height, language: 'en' } as const;

/** Each level has to end as its card shows it. Cards are photographed in the usual window. */
const comparesCards = !process.env.VIEW;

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

/** Cards are photographed so: at other moments what moves is elsewhere. */
async function strayWithEvenFrames(page: GamePage, level: number): Promise<string | null> {
  await page.run('player.keepFramesEven()');
  const { card } = await page.run<Played>(`playLevel(${level}, 'win', ${LONGEST_PLAY})`);
  await page.run('player.keepFramesEven(false)');
  return strayFromCard(level, card!);
}

// One level is soon played on one page.
const play = levels.length > 1 ? it.concurrent : it;

for (const level of levels) {
  // What a loss leaves behind must not be in the way of the next try.
  play(`level ${level} can be lost, and then won by "Try again"`, async () => {
    const page = free.pop() ?? (await newPage());
    try {
      const lost = await page.run<Played>(`playLevel(${level}, 'lose', ${LONGEST_PLAY})`);
      expect(lost.isWon, 'won by the play that loses').toBe(false);
      const { isWon, card } = await page.run<Played>(`playLevel(${level}, 'win', ${LONGEST_PLAY}, player.tryAgain)`);
      expect(isWon, 'won').toBe(true);
      expect(page.takeComplaints(), 'what the game complained about').toEqual([]);
      if (card && comparesCards && (await strayFromCard(level, card))) expect(await strayWithEvenFrames(page, level)).toBeNull();
      free.push(page);
    } catch (error) {
      // Who knows what goes on there.
      await page.close();
      throw error;
    }
  });
}
