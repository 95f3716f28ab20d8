import type { Node } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import type { levelPutItem } from '../../gameform/items/level-put-item';
import { Dish } from './items';

/** What hangs or stands farther to the right can only be seen from there. */
const RIGHT = 560;

const placeOf = ({ tss }: Node): Node => tss!.data!.targetNodeArr!.find(({ lock }) => !lock)!;

/** Goes to this end of the kitchen, unless it is there. */
async function show({ press, slide, lift, middleOf, look, wait }: Player, isRight: boolean): Promise<void> {
  if (look('view').x < 0 === isRight) return;
  const { x, y } = middleOf(look('fridge'));
  await press({ x, y });
  await slide({ x: x + (isRight ? -200 : 200), y });
  await lift();
  await wait(0.6);
}

/** Shown a little before its place. */
async function showOnto({ press, slide, lift, middleOf, moment, wait }: Player, thing: Node, place: Node, aside: number): Promise<void> {
  const { x, y } = middleOf(place);
  await press(middleOf(thing));
  await slide({ x, y: y + aside });
  await wait(0.12);
  moment();
  await slide({ x, y });
  await lift();
}

const isLoose = ({ tss }: Node): boolean => !tss!.isPutOver;

/** All that lies about and can be put away already, on this side of the kitchen or on the other. */
async function putAway(player: Player, shows: string[]): Promise<void> {
  const { childrenOf, drag, look } = player;
  const isDue = ({ tss }: Node): boolean => (tss as levelPutItem).after.every((one) => !isLoose(one));
  for (const thing of childrenOf('showItemNode').filter(isLoose).filter(isDue)) {
    const isDish = thing.getComponent(Dish) !== null;
    await show(player, !isDish && placeOf(thing).x > RIGHT);
    const isShown = shows[0] === thing.name && Boolean(shows.shift());
    const first = isDish ? look('shuiLiuNode') : placeOf(thing);
    if (isShown) await showOnto(player, thing, first, isDish ? 0 : -50);
    else await drag(thing).onto(first);
    if (isDish) await drag(thing).onto(placeOf(thing));
  }
}

export const win: Play = async (player) => {
  const { childrenOf, follow, look, middleOf, tap, wait } = player;
  const shows = ['台面2', '盘子'];
  const pile = look('maskNode');
  await show(player, false);
  await follow();
  await wait(0.6);
  for (let round = 0; round < 60 && (pile.children.length > 0 || childrenOf('showItemNode').some(isLoose)); round++) {
    // It makes room at times.
    if (middleOf(pile).x > 0 && pile.children.length > 0) await tap('boxNode');
    await wait(0.4);
    await putAway(player, shows);
  }
  // Photographs show the cat at the tap, and all in its place.
  await wait(2.5);
};
