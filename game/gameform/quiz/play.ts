import type { Play, Player } from '../../../player/player';
import { Lite } from '../../core/lite';
import { neatDigits } from './neat-digits';
import { valueOf, type Problem } from './problem';
import { view_main } from './view-main';
import { drawn } from '../recognizer/curve';

/** A hand that writes quickly, digit beside digit. */
const HEIGHT = 190;
const STEP = 170;
const EVERY = 4;

/** `atEnd` runs while the pen is still on the paper. */
async function write({ press, slide, lift, look }: Player, digit: string, left: number, atEnd = (): void => {}): Promise<void> {
  const page = look('write-here').toWorld({ x: left, y: -HEIGHT / 2 });
  const at = ({ x, y }: { x: number; y: number }) => ({ x: page.x + (x * HEIGHT) / 100, y: page.y + (y * HEIGHT) / 100 });
  for (const line of drawn(neatDigits[digit]![0]!)) {
    const [first, ...more] = line.filter((_, index) => index % EVERY === 0 || index === line.length - 1);
    await press(at(first!));
    for (const point of more) await slide(at(point));
    atEnd();
    await lift();
  }
}

const isSame = (one: Problem, other: Problem | null): boolean => JSON.stringify(one) === JSON.stringify(other);

/** Answers what stands there; when that changes meanwhile, anew. One answer of two digits is shown in the hint. */
export const win: Play = async (player) => {
  const { card, look, waitUntil, wait, moment } = player;
  const quiz = look('quiz').getComponent(view_main)!;
  await waitUntil('the first question', () => quiz.isAsking);
  if (quiz.rules.changesSigns) await waitUntil('a change of sign', () => look('arm').active);
  await wait(0.15);
  moment();
  if (quiz.rules.changesSigns) card();
  let isShown = false;
  while (quiz.question && quiz.isAsking) {
    // Until then, its sign may change.
    if (quiz.rules.changesSigns && !isShown) await wait(2.3);
    const { question } = quiz;
    const answer = String(valueOf(question));
    const shows = answer.length === 2 && !isShown;
    for (const [index, digit] of [...answer].entries()) {
      const left = (index - answer.length / 2) * STEP;
      if (isSame(question, quiz.question)) await write(player, digit, left, shows ? () => moment('write-here') : undefined);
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
