import type { Play, Player } from '../../../player/player';

/** Every tool, with the layer that it works on, from the emptied fridge on. */
const washing = ['清洁剂_5', '清洁刷_9', '刮水器_10'] as const;

async function openAndEmpty({ tap, drag, wait, childrenOf, moment }: Player): Promise<void> {
  for (const door of ['门1关', '门2关', '门3关', '门4关']) await tap(door);
  await wait(1.2);
  await drag('垃圾桶_1').onto('propItemNode');
  for (const piece of childrenOf('rubbishNode')) await drag(piece).onto('垃圾桶_1');
  await wait(0.6);
  moment();
}

export const win: Play = async (player) => {
  const { sweep, tap, drag, wait, childrenOf, moment } = player;
  const work = async (part: string, ...steps: (readonly [tool: string, layer: string])[]): Promise<void> => {
    for (const [tool, layer] of steps) await sweep(tool, `${part}/${layer}`, { halfway: part === '隔板_3' || part === '冰箱_1' ? moment : undefined });
    await wait(1.6);
  };
  await openAndEmpty(player);
  await work('冰箱_1', ['铲子_2', 'ticket2']);
  for (const part of childrenOf('disassembleNode')) await tap(part);
  await wait(1);
  await work('冰箱_1', ['铲子_2', 'ticket3'], ['清洁剂_3', 'ticket4'], ['海绵擦_4', 'ticket5']);
  const layers = ['ticket7', 'ticket7', 'ticket4'];
  const wash = washing.map((tool, index) => [tool, layers[index]!] as const);
  await work('隔板_2', ...wash, ['铲子_2', 'ticket2'], ['水管_6', 'ticket6']);
  for (const shelf of ['隔板_3', '隔板_4', '隔板_5']) await work(shelf, ...wash, ['刷子_7', 'ticket5'], ['水管_6', 'ticket6']);
  for (const drawer of ['抽屉_6', '抽屉_7']) await work(drawer, ['清洁剂_5', 'ticket7'], ['海绵擦_4', 'ticket4'], ['水管_6', 'ticket6']);
  await work('侧槽_8', ['清洁剂_3', 'ticket4'], ['海绵擦_4', 'ticket5'], ['水管_6', 'ticket6']);
  await work('wallNode', ['毛巾_8', 'ticket8']);
  const places = childrenOf('disassembleNode');
  for (const part of childrenOf('showPartNode')) await drag(part).onto(places.find(({ name, active }) => name === part.name && !active)!);
};

/** One tool out of its turn is forgiven. */
export const lose: Play = async ({ drag, giveUp }) => {
  for (let times = 0; times < 2; times++) await drag('海绵擦_4').onto('冰箱_1');
  await giveUp();
};
