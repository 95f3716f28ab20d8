import type { Play } from '../../../player/player';

/** Where each part lies while it is out, from the middle of the screen: in the order in which they come off. */
const lie = {
  开关: [-470, 200],
  按钮: [-470, 100],
  外壳: [-226, -150],
  喇叭: [340, 170],
  主板1: [440, 60],
  显示器: [330, -160],
  主板2: [-440, 20],
  主板3: [300, 40],
  主板4: [-260, 200],
} as const;

export const win: Play = async ({ drag, follow, tap, wait, look, middleOf, moment, level }) => {
  const parts = level().view.need('machine/parts');
  const machine = middleOf(look('machine'));
  for (const [name, [x, y]] of Object.entries(lie)) {
    if (name === '显示器') moment();
    await drag(parts.need(name)).to({ x: machine.x + x, y: machine.y + y });
  }
  await follow({ shows: (_, done) => [1, 2, 9, 10, 11].includes(done) });
  await drag('插头').onto('插头2');
  await wait(1);
  await tap('goodItemNode');
  await tap('goodItemNode');
  await wait(0.8);
  moment();
  await tap('goodItemNode/开关');
  await wait(4);
};

/** The plug goes in last: the first mistake is forgiven, the second one blows the fuse. */
export const lose: Play = async ({ drag, wait }) => {
  for (let times = 0; times < 2; times++) {
    await drag('插头').onto('插头2');
    await wait(0.5);
  }
};
