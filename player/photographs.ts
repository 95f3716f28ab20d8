import { Lite } from '../game/core/lite';
import { frame, picture, waitUntil } from './clock';
import { openLevel } from './levels';
import { onMoment } from './moments';
import type { Play, Player } from './player';

export interface Photographs {
  moments: string[];
  /** The level as it is when it is won. */
  solved: string;
}

/** Plays a level to its win and photographs it, without the buttons around it. */
export async function photographLevel(player: Player, level: number, win: Play): Promise<Photographs> {
  const moments: string[] = [];
  await openLevel(level);
  const hideButtons = () => {
    const screen = Lite.ui.getUIForm('gameForm')!.node;
    for (const name of ['btnNode', 'emoNode', 'miaoAnim']) screen.find(name)!.opacity = 0;
  };
  hideButtons();
  onMoment((url) => moments.push(url));
  await win(player);
  onMoment(null);
  await waitUntil('the win', () => Lite.myGame.isLevelOver);
  await frame();
  hideButtons();
  return { moments, solved: picture() };
}
