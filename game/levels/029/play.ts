import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, sweep, moment, wait }) => {
  await follow({ rest: 0.5, until: ({ tool }) => tool === '剃毛刀_2' });
  await sweep('剃毛刀_2', 'ticket2', { rows: 24, spares: ['伤口2', '伤口3'], halfway: moment });
  await follow({ rest: 0.5, until: ({ tool }) => tool === '食物_8' });
  // The coat shines.
  await wait(1);
  await follow();
  await wait(2);
};

/** One wrong tool is forgiven. */
export const lose: Play = ({ misuse }) => misuse('创口贴_6', '创口贴2');
