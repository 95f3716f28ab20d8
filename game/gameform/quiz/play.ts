import type { Play, Player } from '../../../player/player';
import { Lite } from '../../core/lite';
import { neatDigits } from './neat-digits';
import { valueOf, type Problem } from './problem';
import { view_main } from './view-main';
import { drawn } from '../recognizer/curve';

/** A hand that writes quickly, digit beside digit: large for the hint, as people do it otherwise. */
const sizes = { large: { height: 190, step: 170 }, usual: { height: 140, step: 126 } };
const EVERY = 4;

/** One digit of an answer. `atEnd` runs while the pen is still on the paper. */
async function write(player: Player, answer: string, index: number, atEnd = (): void => {}): Promise<void> {
  const { isAtPace, press, slide, lift, look } = player;
  const { height, step } = sizes[isAtPace() ? 'usual' : 'large'];
  const page = look('write-here').toWorld({ x: (index - answer.length / 2) * step, y: -height / 2 });
  const at = ({ x, y }: { x: number; y: number }) => ({ x: page.x + (x * height) / 100, y: page.y + (y * height) / 100 });
  for (const line of drawn(neatDigits[answer[index]!]![0]!)) {
    const [first, ...more] = line.filter((_, count) => count % EVERY === 0 || count === line.length - 1);
    await press(at(first!), { goesOn: index > 0 });
    for (const point of more) await slide(at(point));
    atEnd();
    await lift();
  }
}

const isSame = (one: Problem, other: Problem | null): boolean => JSON.stringify(one) === JSON.stringify(other);

/** Answers what stands there; when that changes meanwhile, anew. One answer of two digits is shown in the hint. */
export const win: Play = async (player) => {
  const { card, isAtPace, look, waitUntil, wait, moment } = player;
  const quiz = look('quiz').getComponent(view_main)!;
  await waitUntil('the first question', () => quiz.isAsking);
  if (quiz.rules.changesSigns) await waitUntil('a change of sign', () => look('arm').active);
  await wait(0.15);
  moment();
  if (quiz.rules.changesSigns) card();
  let isShown = false;
  while (quiz.question && quiz.isAsking) {
    // Until then, its sign may change.
    if (quiz.rules.changesSigns && !isShown && !isAtPace()) await wait(2.3);
    const { question } = quiz;
    const answer = String(valueOf(question));
    const shows = answer.length === 2 && !isShown;
    for (let index = 0; index < answer.length; index++) {
      if (isSame(question, quiz.question)) await write(player, answer, index, shows ? () => moment('write-here') : undefined);
    }
    // A ring may have been the beginning of an 8.
    await wait(answer.endsWith('0') ? 0.4 : 0.05);
    if (!shows) continue;
    await wait(0.5);
    moment();
    if (!quiz.rules.changesSigns) card();
    isShown = true;
  }
};

export const lose: Play = async ({ waitUntil, wait, tap }) => {
  await waitUntil('the end of the time', () => Lite.entity.getAllEntity('addTime').length > 0, 90);
  await wait(0.5);
  await tap('addTime/view/btnClose');
};
