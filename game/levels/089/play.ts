import type { Play, Player } from '../../../player/player';

/** What the spoon has scraped off goes into the bowl. */
const scoopRoe = async ({ lift, moment, sweep, take, wait }: Player): Promise<void> => {
  await wait(0.6);
  for (const side of ['左', '右']) await sweep('勺子', `${side}斜蟹膏ticket`);
  await wait(0.5);
  const moveTip = await take('勺子');
  moment('碗');
  await moveTip('碗');
  await lift();
  await wait(1);
};

/** The last picture of the hint is taken before the spoon comes near: then nothing else is to be seen. */
export const win: Play = async (player) => {
  const { follow, lift, look, moment, take, wait } = player;
  await follow({ rest: 1, until: ({ tool }) => tool === '勺子' });
  await scoopRoe(player);
  // The second heap goes where the first one went.
  await follow({ rest: 1, shows: ({ things }) => things !== 'layer4/挖出肉', until: ({ dips }) => dips !== undefined });
  await wait(1);
  const moveTip = await take('勺');
  await moveTip(look('layer5').need('肉'));
  moment();
  await moveTip('调料');
  await lift();
  await wait(4.6);
};
