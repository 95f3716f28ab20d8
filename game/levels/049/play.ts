import type { Play } from '../../../player/player';

type Step = readonly [tool: string, layer: string];

const wash = [
  ['清洁剂_5', 'ticket7'],
  ['清洁刷_9', 'ticket7'],
  ['刮水器_10', 'ticket4'],
] as const;
const rinse = ['水管_6', 'ticket6'] as const;
const shelf = [...wash, ['刷子_7', 'ticket5'], rinse] as const;
const drawer = [['清洁剂_5', 'ticket7'], ['海绵擦_4', 'ticket4'], rinse] as const;

/** What comes into the tub after the fridge has gone, and then the wall. */
const parts: readonly (readonly [thing: string, steps: readonly Step[]])[] = [
  ['隔板_2', [...wash, ['铲子_2', 'ticket2'], rinse]],
  ['隔板_3', shelf],
  ['隔板_4', shelf],
  ['隔板_5', shelf],
  ['抽屉_6', drawer],
  ['抽屉_7', drawer],
  ['侧槽_8', [['清洁剂_3', 'ticket4'], ['海绵擦_4', 'ticket5'], rinse]],
  ['wallNode', [['毛巾_8', 'ticket8']]],
];
/** The others are washed in the same way. */
const shown = ['隔板_3', 'wallNode'];

export const win: Play = async ({ tap, drag, sweep, wait, childrenOf, moment }) => {
  for (const door of ['门1关', '门2关', '门3关', '门4关']) await tap(door);
  await wait(1.2);
  await drag('垃圾桶_1').onto('propItemNode');
  const rubbish = childrenOf('rubbishNode');
  for (const piece of rubbish) {
    await drag(piece).onto('垃圾桶_1');
    if (piece === rubbish[1]) moment();
  }
  await sweep('铲子_2', '冰箱_1/ticket2', { halfway: moment });
  const places = childrenOf('disassembleNode');
  for (const part of places) await tap(part);
  await wait(1);
  for (const [tool, layer] of [
    ['铲子_2', 'ticket3'],
    ['清洁剂_3', 'ticket4'],
    ['海绵擦_4', 'ticket5'],
  ])
    await sweep(tool!, `冰箱_1/${layer}`, { halfway: moment });
  await wait(1.6);
  for (const [thing, steps] of parts) {
    for (const [tool, layer] of steps) await sweep(tool, `${thing}/${layer}`, { halfway: shown.includes(thing) ? moment : undefined });
    await wait(1.6);
  }
  const clean = childrenOf('showPartNode');
  for (const part of clean) {
    if (part === clean[3]) moment();
    await drag(part).onto(places.find(({ name, active }) => name === part.name && !active)!);
  }
};

/** One tool out of its turn is forgiven. */
export const lose: Play = async ({ drag, giveUp }) => {
  for (let times = 0; times < 2; times++) await drag('海绵擦_4').onto('冰箱_1');
  await giveUp();
};
