import type { Play, Player } from '../../../player/player';

/** Both sides of her hair, one after the other. */
async function doBothSides({ sweep, tap, wait, moment, pointAt }: Player, tool: string, front: string, back: string): Promise<void> {
  await sweep(tool, front, { halfway: moment });
  await wait(0.6);
  if (tool === '梳子_1') pointAt('roleNode');
  await tap('roleNode');
  await wait(0.3);
  await sweep(tool, back);
  await wait(0.8);
}

async function dip({ take, lift, wait }: Player, tool: string, halfway?: () => void): Promise<void> {
  const moveTip = await take(tool);
  await moveTip('bowl/logo');
  halfway?.();
  await lift();
  await wait(0.4);
}

export const win: Play = async (player) => {
  await player.wait(4.5);
  await doBothSides(player, '梳子_1', 'ticket3', 'ticket4');
  for (const tube of ['5', '6', '7']) await dip(player, tube, player.moment);
  await dip(player, '刷子_3');
  await doBothSides(player, '刷子_3', 'ticket5', 'ticket6');
  await player.follow();
  await player.wait(4.4);
};

/** A colour that she didn't wish for. */
export const lose: Play = async (player) => {
  await player.wait(4.5);
  await doBothSides(player, '梳子_1', 'ticket3', 'ticket4');
  await dip(player, '3');
};
