import type { Play } from '../../../player/player';

/** What nobody guesses: brush and swab have to be dipped first. */
export const win: Play = async ({ follow, lift, moment, take, wait }) => {
  for (const [tool, jar] of [
    ['唇膜', '唇膜罐'],
    ['棉签', '唇油罐'],
  ] as const) {
    await follow({ until: ({ dips }) => dips?.endsWith(jar) ?? false });
    await wait(1);
    const moveTip = await take(tool);
    await moveTip(jar);
    moment(jar);
    await lift();
  }
  await follow();
  await wait(2.4);
};
