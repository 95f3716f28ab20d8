import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, drag, wait, pointAt }) => {
  await follow({ shows: (step, done) => done < 6 || step.tool === '吸水机_2' });
  await wait(1.2);
  pointAt('地毯', '地毯位置');
  await drag('地毯').onto('地毯位置');
  // The cat has fallen asleep on it.
  await wait(2.3);
};
