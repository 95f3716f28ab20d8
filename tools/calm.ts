/**
 * Wins levels like somebody who knows the way and takes their time, and tells what is left of each clock:
 *   npm run calm -- 12 133      these levels; without any, all of them
 * A calm player should have a quarter of it left, and a slow one enough to win.
 */
import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { levels, type LevelLine } from '../game/sheets/levels';
import type { Played } from '../player/console';
import { openGame } from './game-page';
import { drawLevels } from './steps';

/** Units a second, and seconds of thought before each touch. */
const paces = { calm: [1000, 0.5], slow: [800, 1] } as const;
/** In the game's time: nobody plays for longer. */
const LONGEST_PLAY = 900;
const VIEW = { width: 1334, height: 750, language: 'en' } as const;

const asked = process.argv.slice(2).map(Number);
const isPlayable = ({ id }: LevelLine): boolean => existsSync(`game/levels/${String(id).padStart(3, '0')}/play.ts`);
const wanted = levels.filter((line) => isPlayable(line) && (asked.length === 0 || asked.includes(line.id)));

await drawLevels(wanted.map(({ id }) => String(id)));
const game = await openGame();

async function play({ id, seconds }: LevelLine, [units, thought]: readonly [number, number]): Promise<string> {
  const { run, close } = await game.newPage(VIEW);
  await run('player.arriveHome()');
  await run(`player.atPace(${units}, ${thought})`);
  const fault = await run<Played>(`playLevel(${id}, 'win', ${LONGEST_PLAY})`).then(
    ({ isWon }) => (isWon ? null : 'lost'),
    ({ message }: Error) => message.split('\n')[0]!.replace('Error: ', ''),
  );
  const left = await run<number | null>('player.secondsLeft()');
  await close();
  if (left !== null && left <= 0) return 'out of time';
  return fault ?? (left === null ? 'no clock' : `${left} s, ${Math.round((left / seconds) * 100)} %`);
}

async function measure(line: LevelLine): Promise<string> {
  const results: string[] = [];
  for (const pace of Object.values(paces)) results.push(await play(line, pace));
  return [line.id, line.seconds, ...results].map((cell) => String(cell).padStart(14)).join('');
}

console.log(['level', 'seconds', ...Object.keys(paces)].map((title) => title.padStart(14)).join(''));
const lanes = Array.from({ length: Math.ceil(availableParallelism() / 2) }, () => Promise.resolve(''));
const rows = wanted.map((line, index) => (lanes[index % lanes.length] = lanes[index % lanes.length]!.then(() => measure(line))));
for (const row of rows) console.log(await row);
await game.close();
