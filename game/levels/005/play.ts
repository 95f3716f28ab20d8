import type { Play } from '../../../player/player';

export const win: Play = async ({ look, press, slide, lift, wait, moment }) => {
  for (let number = 2; number <= 6; number++) {
    const [bigger, smaller] = [look(`showItemNode/${number}`), look(`showItemNode/${number - 1}`)];
    const above = smaller.toWorld({ x: 0, y: smaller.height + 30 });
    await press(bigger.worldPosition);
    // Up first, or it would push its neighbours aside.
    await slide({ x: bigger.worldPosition.x, y: above.y });
    await slide(above);
    if (number === 3) {
      await wait(0.3);
      moment();
    }
    await slide(smaller.worldPosition);
    await lift();
    await wait(0.6);
  }
};
