import { player } from './player';

/** Development only: the player in the browser's console, and any level by its address (?level=12). */
declare global {
  interface Window {
    player: typeof player;
    playScript: typeof playScript;
    savePicture?: (name: string, url: string) => Promise<void>;
  }
}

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

window.player = player;
window.playScript = playScript;

const wanted = Number(new URLSearchParams(location.search).get('level'));
if (wanted) {
  player.takeOverTime();
  await player.arriveHome();
  await player.openLevel(wanted);
  player.giveBackTime();
}
