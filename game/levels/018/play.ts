import type { Play, Player } from '../../../player/player';

const isSticky = (step: { tool?: string }): boolean => step.tool === 'nianzhi_3';

/** One press for each part of the screen. */
async function pressSticker({ look, drag, moment }: Player): Promise<void> {
  const { x, y, width, height } = look('ticket2').worldBox;
  for (const up of [0.2, 0.6, 0.9]) {
    for (const across of [0.12, 0.38, 0.64, 0.9]) {
      await drag('nianzhi_3').to({ x: x + width * across, y: y + height * up });
      if (up === 0.6 && across === 0.38) moment('tablet');
    }
  }
}

export const win: Play = async (player) => {
  const { follow, lift, look, middleOf, moment, press, slide, wait } = player;
  await follow({ until: isSticky });
  await pressSticker(player);
  await press(middleOf(look('tiemo_4')));
  await slide(middleOf(look('tablet')));
  moment('tablet');
  await lift();
  await wait(0.3);
  await follow();
};

/** A tool that is only tapped out of its turn. */
export const lose: Play = async ({ tap }) => {
  await tap('guaban_6');
};
