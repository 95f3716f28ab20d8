import type { Play, Player } from '../../../player/player';
import type { levelMap21 } from './map';

const QUESTIONS = 40;
const MOMENTS = [1, 12, 24, 36];

async function nextQuestion({ level, waitUntil }: Player) {
  const map = level() as levelMap21;
  await waitUntil('a question', () => map.answerSelf !== null);
  return map.answerSelf!;
}

export const win: Play = async (player) => {
  const { card, middleOf, press, lift, wait, moment } = player;
  for (let question = 0; question < QUESTIONS; question++) {
    const odd = await nextQuestion(player);
    await wait(0.8);
    await press(middleOf(odd.node));
    if (MOMENTS.includes(question)) moment();
    if (question === MOMENTS[0]) card();
    await lift();
  }
};

/** Three wrong squares, and three more after a revive. */
export const lose: Play = async (player) => {
  const { tap, wait, childrenOf, look } = player;
  for (let mistake = 0; mistake < 6; mistake++) {
    if (mistake === 3) {
      await wait(0.5);
      await tap('reviveBtn');
    }
    const odd = await nextQuestion(player);
    await wait(0.8);
    await tap(childrenOf('panelContent').find((square) => square !== odd.node)!);
  }
  await wait(0.5);
  await tap(look('levelReviveNode').find('btnClose')!);
};
