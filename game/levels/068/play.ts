import type { Play, Player } from '../../../player/player';

/** Where each part lies while it is out, from the middle of the screen: in the order in which they come off. */
const lie = {
  滚筒moveput: [-470, 60],
  初始滚筒头moveput: [-330, -110],
  后者过滤器内moveput: [470, 190],
  初始机头moveput: [230, -130],
  储尘罩moveput: [-60, 190],
  气旋moveput: [130, 190],
} as const;

async function takeApart({ drag, look, middleOf, moment }: Player): Promise<void> {
  const { x, y } = middleOf(look('machine'));
  for (const [name, [aside, up]] of Object.entries(lie)) {
    await drag(look('machine/parts').find(name)!).to({ x: x + aside, y: y + up });
    if (name === '储尘罩moveput') moment();
  }
}

export const win: Play = async (player) => {
  const { follow, sweep, tap, wait, moment } = player;
  await takeApart(player);
  await follow({ shows: (_, done) => done !== 3 && done !== 4, until: ({ tool }) => tool === '吸尘器' });
  await wait(4);
  for (let gear = 1; gear < 3; gear++) await tap('按钮');
  await sweep('吸尘器', '地毯', { rows: 90, halfway: moment });
  await wait(1.8);
};

/** A sponge has to wait until something foams: it is forgiven once. */
export const lose: Play = async (player) => {
  await takeApart(player);
  await player.wait(2);
  await player.misuse('海绵擦', 'clean1');
};
