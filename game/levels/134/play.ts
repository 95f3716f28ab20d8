import type { Play, Player } from '../../../player/player';

async function toTheQuestion({ follow, waitUntil, look, wait }: Player): Promise<void> {
  await follow({ until: ({ things }) => things === '假睫毛' });
  // Until the shades have shown where lashes go.
  await wait(2.2);
  await follow();
  await waitUntil('the question', () => look('map3').awake);
  await wait(1.2);
}

export const win: Play = async (player) => {
  await toTheQuestion(player);
  await player.tap('btnB');
  await player.wait(5.2);
};

/** The wrong herb. */
export const lose: Play = async (player) => {
  await toTheQuestion(player);
  await player.tap('btnA');
};
