import type { Play } from '../../../player/player';
import { tidyUp } from '../../gameform/storage/put-away';

export const win: Play = async (player) => {
  const { childrenOf, drag, look, middleOf, moment, pointAt, sweep, wait } = player;
  const mirror = look('mirrorNode');
  const rag = look('抹布_1');
  const slide = async (way: number): Promise<void> => {
    const { x, y } = middleOf(mirror);
    await drag(mirror).to({ x: x + way, y });
    await wait(0.4);
  };
  const isBehind = (name: string): boolean => mirror.holds(look(`hideItemNode/${name}`).worldPosition);
  const tidyWhatIsFree = (): Promise<void> =>
    tidyUp(
      player,
      childrenOf('showItemNode').filter(({ name, tss }) => tss!.isPutOver || isBehind(name)),
    );
  pointAt(mirror, 'right');
  await slide(100);
  moment();
  await tidyWhatIsFree();
  await slide(-100);
  await slide(-100);
  await tidyWhatIsFree();
  await sweep(rag, 'ticket6', { tip: rag, rows: 60, halfway: moment });
  await wait(0.4);
  pointAt(mirror, 'right');
  await slide(100);
  await wait(0.5);
};
