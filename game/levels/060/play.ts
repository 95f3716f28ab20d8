import type { Play } from '../../../player/player';

/** Every tool, with what it works on. */
const steps = [
  ['洗衣粉', '洗衣粉ticket'],
  ['刷子', '洗衣粉ticket'],
  ['花洒', 'ticket2'],
  ['洗衣液', '洗衣液ticket'],
  ['刷子', '洗衣液ticket'],
  ['花洒', 'ticket3'],
  ['香皂', '香皂ticket'],
  ['刷子', '香皂ticket'],
  ['花洒', 'ticket4'],
  ['漂白剂', 'ticket5'],
  ['吹风机', 'ticket6'],
  ['烫斗', 'ticket7'],
] as const;

export const win: Play = async ({ sweep, drag, wait, moment }) => {
  for (const [tool, layer] of steps) {
    await sweep(tool, layer, { halfway: moment });
    if (tool === '漂白剂') await wait(2.6);
  }
  await wait(1.8);
  await drag('衣服').onto('衣服New');
};

/** One wrong tool is forgiven. */
export const lose: Play = async ({ drag, giveUp }) => {
  for (let times = 0; times < 2; times++) await drag('花洒').onto('ticket1');
  await giveUp();
};
