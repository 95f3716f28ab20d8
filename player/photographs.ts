import { first, others } from 'chinese-letters';
import { bringLetters, Label, Sprite, type Node } from '../engine';
import { Lite } from '../game/core/lite';
import { Words } from '../game/core/widgets/words';
import { frame, picture, waitUntil } from './clock';
import { openLevel } from './levels';
import { onMoment, type Moment } from './moments';
import type { Play, Player } from './player';

export interface Photographs {
  /** At least one: a play that points out none shows the solved level. */
  moments: Moment[];
  /** The level as it is when it is won, without a word: one picture serves every language. */
  solved: string;
}

/** Seconds after the win until the work is seen alone. */
const TOOLS_LEAVE = 0.55;

/** Plays a level to its win and photographs it, without the buttons around it. */
export async function photographLevel(player: Player, level: number, win: Play): Promise<Photographs> {
  const moments: Moment[] = [];
  // The game runs in English, and half of the pictures show it in Chinese.
  await Promise.all([first, others].map(bringLetters));
  await openLevel(level);
  const hideButtons = () => {
    const screen = Lite.ui.getUIForm('gameForm')!.node;
    for (const name of ['btnNode', 'emoNode', 'miaoAnim']) screen.find(name)!.opacity = 0;
  };
  hideButtons();
  onMoment((moment) => moments.push(moment));
  await win(player);
  onMoment(null);
  await waitUntil('the win', () => Lite.myGame.isLevelOver);
  await player.wait(TOOLS_LEAVE);
  Lite.entity.hideAllEntity('ef_ganjing');
  await frame();
  hideButtons();
  hideWords(player.level().node);
  const solved = picture();
  if (moments.length === 0) moments.push({ pictures: { en: solved, ft: solved }, tool: null, scene: null });
  return { moments, solved };
}

/** With the ribbon or the bubble that is there for nothing else. */
function hideWords(node: Node): void {
  const { parent } = node;
  const isWords = node.getComponent(Words) !== null || /\p{L}/u.test(node.getComponent(Label)?.text ?? '');
  if (isWords) (parent?.children.length === 1 && parent.getComponent(Sprite) ? parent : node).opacity = 0;
  node.children.forEach(hideWords);
}
