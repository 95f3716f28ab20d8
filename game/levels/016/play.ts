import type { Play } from '../../../player/player';

/** A closer look. */
const goNear: Play = async ({ tap, wait }) => {
  await tap('roleNode');
  await wait(1.6);
};

export const win: Play = async (player) => {
  const { drag, follow, wait, moment, sweep } = player;
  await goNear(player);
  await drag('毛巾_4').onto('ticket1');
  await wait(1.5);
  moment();
  await wait(3);
  await follow({ rest: 0.5, until: ({ wipes }) => wipes === 'ticket4' });
  // The pimple is treated with the nose's tools, and to its own end.
  await sweep('挤痘器_2', 'ticket4', { rows: 25, halfway: moment });
  await wait(0.5);
  await sweep('面签棒_3', 'ticket5', { rows: 25, halfway: moment });
  // Her face is whole again, and she has opened her eyes.
  await wait(1.7);
};

/** One wrong tool is forgiven. */
export const lose: Play = async (player) => {
  await goNear(player);
  for (let times = 0; times < 2; times++) await player.sweep('面签棒_3', 'ticket6');
  await player.giveUp();
};
