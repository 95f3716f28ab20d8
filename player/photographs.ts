import { first, others } from 'chinese-letters';
import { bringLetters, clock, later } from '../engine';
import { events } from '../game/core/event/events';
import { FrameworkEvent } from '../game/core/event/framework-event';
import { Lite } from '../game/core/lite';
import { cardPicture, onCard, type CardPicture } from './card';
import { wait, waitUntil } from './clock';
import { isOnResult, openLevel } from './levels';
import { inEachLanguage, onMoment, type Moment } from './moments';
import type { Play, Player } from './player';
import { TELLS } from './telling';

export interface Photographs {
  /** At least one: a play that points out none shows the solved level. */
  moments: Moment[];
  card: CardPicture;
}

/** Seconds after the win until the last thing lies in its place. The cat hasn't taken it yet. */
const SETTLED = 0.5;
/** Seconds after the win until the cat has begun its joke. */
const JOKE = 2;
/** Seconds after a play's last word until its tools have left. */
const TOOLS_LEAVE = 0.55;

/** Plays a level to its win and photographs it, without the buttons around it. */
export async function photographLevel(player: Player, level: number, win: Play): Promise<Photographs> {
  const moments: Moment[] = [];
  // The game runs in English, and half of the pictures show it in Chinese.
  await Promise.all([first, others].map(bringLetters));
  await openLevel(level);
  onMoment((moment) => moments.push(moment));
  const solved = () => {
    if (moments.length === 0) moments.push({ pictures: inEachLanguage(), tools: [], pointer: null, scene: null, tells: TELLS.much });
  };
  const card = await playForCard(player, win, () => later(SETTLED, solved));
  // Some levels tell nobody that they end.
  solved();
  onMoment(null);
  return { moments, card };
}

/** Plays an open level to its win, and shows it as its card does. */
export async function playForCard(player: Player, win: Play, atWin = (): unknown => null): Promise<CardPicture> {
  let chosen: CardPicture | null = null;
  let wonAt = 0;
  const owner = {};
  events.on(FrameworkEvent.GAME_LEVEL_END, owner, () => {
    wonAt = clock.now();
    atWin();
  });
  onCard((card) => (chosen = card));
  await win(player);
  await waitUntil('the win', () => Lite.myGame.isLevelOver);
  onCard(null);
  events.offAll(owner);
  return chosen ?? ending(wonAt || clock.now());
}

async function ending(wonAt: number): Promise<CardPicture> {
  await wait(Math.max(TOOLS_LEAVE, JOKE - (clock.now() - wonAt) / 1000));
  if (isOnResult() || Lite.ui.hasUIForm('transitionForm')) {
    throw new Error('the result covers the level already: let its play wait less after the win, or choose the moment with card()');
  }
  return cardPicture();
}
