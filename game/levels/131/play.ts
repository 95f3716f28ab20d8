import type { Play } from '../../../player/player';

const ANSWERS = 7;

export const win: Play = async ({ follow, tap, wait, waitUntil, look }) => {
  await follow({ rest: 0.5 });
  for (let said = 0; said < ANSWERS; said++) {
    await waitUntil('an answer', () => look('reply').awake);
    await wait(0.3);
    await tap('reply');
    await wait(0.1);
  }
  await wait(4);
};

/** One wrong tool is forgiven. */
export const lose: Play = ({ misuse }) => misuse('推子', '剪头发ticket');
