import type { Node } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Dish } from './items';
import { WideView } from './wide-view';

const placeOf = ({ tss }: Node): Node => tss!.data!.targetNodeArr!.find(({ lock }) => !lock)!;

/** The kitchen's other end. */
async function swipe({ press, slide, lift, wait }: Player, way: number): Promise<void> {
  await press({ x: 667, y: 345 });
  await slide({ x: 667 + way, y: 345 });
  await lift();
  await wait(0.6);
}

/** What can be put away already, on this side of the kitchen and then on the other. */
async function putAway(player: Player): Promise<void> {
  const { childrenOf, drag, level, middleOf } = player;
  const wide = level().node.getComponent(WideView)!;
  const due = (): Node | undefined =>
    childrenOf('showItemNode').find(({ tss }) => !tss!.isPutOver && (tss as levelPutItem).after.every((one) => one.tss!.isPutOver));
  for (let thing; (thing = due());) {
    const dish = thing.getComponent(Dish);
    const isRight = !dish && placeOf(thing).x > 560;
    if (isRight !== wide.isAway) await swipe(player, isRight ? -200 : 200);
    if (dish) await drag(thing).to(middleOf(player.look('shuiLiuNode')));
    await drag(thing).onto(placeOf(thing));
  }
}

export const win: Play = async (player) => {
  const { follow, look, tap, wait, moment } = player;
  await follow();
  await wait(0.6);
  for (const count of [8, 100]) {
    for (let taps = 0; taps < count && look('maskNode').children.length > 0; taps++) {
      await tap('boxNode');
      await wait(0.4);
      if (taps === 7) moment();
      await putAway(player);
    }
    await wait(1.1);
  }
  await wait(2.6);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
