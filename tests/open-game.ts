import { player } from '../player/player';
import { startGame } from '../game/start';

/** The game over the whole test page, its time in the player's hand. */
export const openGame = async (): Promise<void> => {
  const canvas = document.createElement('canvas');
  canvas.style.cssText = 'position:fixed;inset:0;width:1334px;height:750px';
  document.body.append(canvas);
  await startGame(canvas);
  player.takeOverTime();
};
