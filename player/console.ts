import { started } from '../game/main';
import type { CardPicture } from './card';
import { photographLevel, playForCard, type Photographs } from './photographs';
import { player, type Play } from './player';
import { lookForFoam } from './tidy';

/** Development only: the player in the browser's console, and any level by its address (?level=12). */
declare global {
  interface Window {
    player: typeof player;
    playScript: typeof playScript;
    playLevel: typeof playLevel;
    photograph: typeof photograph;
    savePicture?: (name: string, url: string) => Promise<void>;
  }
}

const plays = import.meta.glob<{ win: Play; lose?: Play }>('../game/levels/*/play.ts');

/** Runs a line of play from the home screen or a level; `shot(name)` takes a picture. */
async function playScript(place: string, script: string): Promise<void> {
  player.takeOverTime();
  await player.arriveHome();
  await player.wait(1.5);
  if (place !== 'home') await player.openLevel(Number(place));
  const pictures: Promise<void>[] = [];
  const shot = (name: string) => pictures.push(window.savePicture!(name, player.picture()));
  const run = new Function('scope', `with (scope) return (async () => { ${script} })()`) as (scope: object) => Promise<void>;
  await run({ ...player, shot });
  await Promise.all(pictures);
}

const playsOf = (level: number) => plays[`../game/levels/${String(level).padStart(3, '0')}/play.ts`]!();

export interface Played {
  isWon: boolean;
  /** Of a level that was to be won: what its card would show. */
  card: CardPicture | null;
}

/** Plays a level to its end: from home or wherever the last play has ended, or by "Try again" where that was lost. */
async function playLevel(level: number, ending: 'win' | 'lose', seconds = Infinity, begin = player.openLevel): Promise<Played> {
  const { win, lose = player.letTimeRunOut } = await playsOf(level);
  player.mustEndWithin(seconds);
  await begin(level);
  const card = ending === 'win' ? await playForCard(player, win) : await lose(player).then(() => null);
  if (card) await lookForFoam();
  return { isWon: await player.result(), card };
}

/** A level as it is solved, for its hint and its card. */
async function photograph(level: number): Promise<Photographs> {
  player.keepFramesEven();
  player.takeOverTime();
  await player.arriveHome();
  const { win } = await playsOf(level);
  return photographLevel(player, level, win);
}

// The player takes over the time that it starts.
await started;
window.player = player;
window.playLevel = playLevel;
window.photograph = photograph;
window.playScript = playScript;

// Its plays begin when they are told to: until then nothing is drawn.
if (import.meta.env.MODE === 'play') player.takeOverTime();

const wanted = Number(new URLSearchParams(location.search).get('level'));
if (wanted) {
  player.takeOverTime();
  await player.arriveHome();
  await player.openLevel(wanted);
  player.giveBackTime();
}
