import type { Play } from '../../../player/player';

/** Until the cat has said hello and holds out its paw. */
const INTRO = 2.5;

export const win: Play = async (player) => {
  const { sweep, moment, wait } = player;
  await wait(INTRO);
  await clipClaws(player);
  for (const tool of ['剃毛刀', '香波', '喷雾', '护脚膏']) {
    // The gleam of the last step has passed.
    await wait(1.6);
    await sweep(tool, 'ticket1', { rows: tool === '剃毛刀' ? 35 : 70, halfway: moment });
  }
  // Photographs show the paw when the cream has soaked in.
  await wait(1.4);
};

/** One wrong tool is forgiven. */
export const lose: Play = async ({ misuse, wait }) => {
  await wait(INTRO);
  await misuse('香波', 'ticket1');
};

const clipClaws: Play = async ({ childrenOf, lift, look, middleOf, moment, press, slide }) => {
  const scissors = look('showItemNode/指甲');
  const claws = childrenOf('猫脚').filter(({ name }) => name === '指甲1');
  await press(middleOf(scissors));
  for (const [index, claw] of claws.entries()) {
    const hand = scissors.worldPosition;
    const blades = middleOf(scissors.child('trigger')!);
    const { x, y } = middleOf(claw);
    await slide({ x: x + hand.x - blades.x, y: y + hand.y - blades.y });
    if (index === 1) moment();
  }
  await lift();
};
