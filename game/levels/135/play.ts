import type { Play } from '../../../player/player';

export const win: Play = async ({ card, follow, childrenOf, press, slide, lift, middleOf, look, moment, wait }) => {
  await follow({ until: ({ things }) => things !== undefined });
  await wait(1);
  const places = childrenOf('罐位');
  for (const [index, cup] of childrenOf('火罐').entries()) {
    await press(middleOf(cup));
    await slide(middleOf(look('flame')));
    if (index === 2) moment('flame', places[index]!);
    await slide(middleOf(places[index]!));
    await lift();
    await wait(0.3);
  }
  await follow({ until: ({ tool }) => tool === '精油' });
  // Where the cups were, it smiles until the massage.
  await wait(3);
  card(...childrenOf('红肿'));
  await follow();
  await wait(3);
};
