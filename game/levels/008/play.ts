import type { Play } from '../../../player/player';

/** The cat says hello first. */
const INTRO = 2.5;

export const win: Play = async ({ press, slide, lift, sweep, look, middleOf, childrenOf, moment, wait, touchPoint }) => {
  await wait(INTRO);
  const scissors = look('showItemNode/指甲');
  await press(touchPoint(scissors)!);
  for (const claw of childrenOf('猫脚').filter(({ name }) => name === '指甲1')) {
    const hand = scissors.worldPosition;
    const blades = middleOf(scissors.child('trigger')!);
    const { x, y } = middleOf(claw);
    await slide({ x: x + hand.x - blades.x, y: y + hand.y - blades.y });
    if (claw.siblingIndex === 5) moment();
  }
  await lift();
  for (const tool of ['剃毛刀', '香波', '喷雾', '护脚膏']) {
    await sweep(`showItemNode/${tool}`, 'ticket1', { rows: tool === '剃毛刀' ? 35 : 70, halfway: moment });
    await wait(0.6);
  }
};

/** One wrong tool is forgiven. */
export const lose: Play = async ({ drag, giveUp, wait }) => {
  await wait(INTRO);
  for (let times = 0; times < 2; times++) await drag('showItemNode/香波').onto('ticket1');
  await giveUp();
};
