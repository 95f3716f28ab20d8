import { started } from '../game/main';
import { photographLevel, type Photographs } from './photographs';
import { player, type Play } from './player';

/** Development only: the player in the browser's console, and any level by its address (?level=12). */
declare global {
  interface Window {
    player: typeof player;
    playScript: typeof playScript;
    photograph: typeof photograph;
    savePicture?: (name: string, url: string) => Promise<void>;
  }
}

const plays = import.meta.glob<{ win: Play }>('../game/levels/*/play.ts');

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

/** A level as it is solved, for its hint and its card. */
async function photograph(level: number): Promise<Photographs> {
  player.takeOverTime();
  await player.arriveHome();
  const folder = String(level).padStart(3, '0');
  const { win } = await plays[`../game/levels/${folder}/play.ts`]!();
  return photographLevel(player, level, win);
}

// The player takes over the time that it starts.
await started;
window.player = player;
window.photograph = photograph;
window.playScript = playScript;

const wanted = Number(new URLSearchParams(location.search).get('level'));
if (wanted) {
  player.takeOverTime();
  await player.arriveHome();
  await player.openLevel(wanted);
  player.giveBackTime();
}
