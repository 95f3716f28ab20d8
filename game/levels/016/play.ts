import type { Play } from '../../../player/player';

/** After the towel: every tool, with where it works. */
const steps = [
  ['挤痘器_2', 'ticket2'],
  ['挤痘针_1', 'ticket2'],
  ['挤痘器_2', 'ticket2'],
  ['面签棒_3', 'ticket6'],
  ['挤痘针_1', '痘痘'],
  ['挤痘器_2', 'ticket4'],
  ['面签棒_3', 'ticket5'],
] as const;

/** A closer look. */
const goNear: Play = async ({ tap, wait }) => {
  await tap('roleNode');
  await wait(1.6);
};

export const win: Play = async (player) => {
  const { drag, sweep, wait, moment } = player;
  await goNear(player);
  await drag('毛巾_4').onto('ticket1');
  await wait(1.5);
  moment();
  await wait(3);
  for (const [tool, place] of steps) {
    await sweep(tool, place, { rows: 30, halfway: moment });
    await wait(0.5);
  }
};

/** One wrong tool is forgiven. */
export const lose: Play = async (player) => {
  await goNear(player);
  for (let times = 0; times < 2; times++) await player.sweep('面签棒_3', 'ticket6');
  await player.giveUp();
};
