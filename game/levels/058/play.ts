import type { Play } from '../../../player/player';
import type { levelMap58 } from './map';

/** How far above what they work on the fingers hold them. */
const GRIP = { 打磨机: 102, 印章: 107 };
const pressing = Object.keys(GRIP);
const jars = ['透明容器_1', '透明容器_2'] as const;
/** The other sides are washed like the first one. */
const washing = ['牙刷', '喷壶', '酒精棉'];

export const win: Play = async (player) => {
  const { drag, follow, level, wait, waitUntil, moment, look, childrenOf, middleOf } = player;
  const use = (tool: keyof typeof GRIP, place: Parameters<typeof middleOf>[0]): Promise<void> => {
    const { x, y } = middleOf(place);
    return drag(tool).to({ x, y: y + GRIP[tool] });
  };
  await follow({
    shows: ({ tool = '' }, done) => done < 9 || !washing.includes(tool),
    until: ({ tool = '' }) => pressing.includes(tool),
  });
  await wait(1.2);
  // From the nearer jar to the farther one: the crusher sets to work wherever it passes.
  for (const jar of [...jars].reverse()) {
    await use('打磨机', look(jar));
    await wait(4.4);
    if (jar === jars[1]) moment();
    await waitUntil('all to be powder', () => look('打磨机').active);
  }
  const pans = childrenOf('press').filter(({ name }) => name === 'iron');
  for (const [index, pan] of pans.entries()) {
    await drag(jars[index]!).onto(pan);
    await wait(0.9);
    if (index === 0) moment();
    await waitUntil('the jar to be empty', () => !(level() as levelMap58).jars.some(({ isPouring }) => isPouring));
  }
  for (const [index, pan] of pans.entries()) {
    await use('印章', pan);
    await wait(1.3);
    if (index === 0) moment();
    await wait(0.6);
  }
  // Photographs show who looks into the mirror.
  await follow({ rest: 2 });
};

/** The brush before its turn, right after which another slip costs nothing. Then a piece over the jar of the other colour. */
export const lose: Play = async ({ tap, wait, take, lift, giveUp }) => {
  await tap('compact');
  await wait(0.8);
  await tap('刷子');
  await tap('刷子');
  await wait(2.5);
  const moveTip = await take('镊子');
  for (const place of ['item2_right', jars[1], 'item5_right', jars[0]]) {
    await moveTip(place);
    await wait(0.2);
  }
  await lift();
  await giveUp();
};
