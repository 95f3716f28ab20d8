import type { Play } from '../../../player/player';
import type { levelMap58 } from './map';

/** How far above what they work on the fingers hold them. */
const GRIP = { 打磨机: 102, 印章: 107 };
const pressing = Object.keys(GRIP);
/** From the nearer one to the farther one: the crusher sets to work wherever it passes. */
const jars = ['透明容器_2', '透明容器_1'] as const;
/** The other sides are washed like the first one. */
const washing = ['牙刷', '喷壶', '酒精棉'];

export const win: Play = async (player) => {
  const { drag, follow, level, wait, waitUntil, moment, look, childrenOf, middleOf } = player;
  const map = level() as levelMap58;
  const use = (tool: keyof typeof GRIP, place: Parameters<typeof middleOf>[0]): Promise<void> => {
    const { x, y } = middleOf(place);
    return drag(tool).to({ x, y: y + GRIP[tool] });
  };
  await follow({
    shows: ({ tool = '' }, done) => done < 9 || !washing.includes(tool),
    until: ({ tool = '' }) => pressing.includes(tool),
  });
  await wait(1.2);
  const pans = childrenOf('press')
    .filter(({ name }) => name === 'iron')
    .reverse();
  for (const [index, jar] of jars.entries()) {
    await waitUntil('the crusher to be back', () => look('打磨机').active);
    await use('打磨机', look(jar));
    if (index > 0) continue;
    await wait(4.4);
    moment();
  }
  // The first one can be emptied while the second one is still being crushed.
  for (const [index, jar] of jars.entries()) {
    await waitUntil('all to be powder', () => map.jars.some(({ node, isFull }) => node.name === jar && isFull));
    await drag(jar).onto(pans[index]!);
    await wait(0.9);
    if (index === 0) moment();
  }
  for (const [index, pan] of pans.entries()) {
    await waitUntil('the stamp to be due', () => map.dueFor('印章').length > 0);
    await use('印章', pan);
    await wait(1.3);
    if (index === 0) moment();
    await wait(0.6);
  }
  await follow();
  // Photographs show who looks into the mirror.
  await wait(1.6);
};

/** The brush before its turn, right after which another slip costs nothing. Then a piece over the jar of the other colour. */
export const lose: Play = async ({ tap, wait, take, lift, giveUp }) => {
  await tap('compact');
  await wait(0.8);
  await tap('刷子');
  await tap('刷子');
  await wait(2.5);
  const moveTip = await take('镊子');
  for (const place of ['item2_right', jars[0], 'item5_right', jars[1]]) {
    await moveTip(place);
    await wait(0.2);
  }
  await lift();
  await giveUp();
};
