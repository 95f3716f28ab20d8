import type { Play } from '../../../player/player';
import { isOpen } from './click-box';

export const win: Play = async ({ childrenOf, drag, look, pointAt, tap, wait }) => {
  const placeOf = (name: string) => look(`hideItemNode/${name}`);
  while (look('btnShowItem').active) {
    await tap('btnShowItem');
    await wait(0.5);
    const thing = childrenOf('showItemNode').find(({ name, tss }) => !tss!.isPutOver && !name.startsWith('special'));
    if (!thing) continue;
    await drag(thing).onto(placeOf(thing.name));
    // Boxes belong there closed.
    if (isOpen(thing)) await tap(thing);
  }
  await wait(0.5);
  pointAt('moveBoxNode');
  await tap('moveBoxNode');
  await wait(0.3);
  pointAt('specialBox', placeOf('specialBox'));
  await drag('specialBox').onto(placeOf('specialBox'));
  await wait(0.5);
  pointAt('specialBook', 'specialBox');
  await drag('specialBook').onto('specialBox');
  await wait(0.5);
  pointAt('moveBoxNode');
  await tap('moveBoxNode');
  await wait(0.3);
};
