import type { Play, Player } from '../../../player/player';
import type { level96Box } from './box';
import type { levelMap96 } from './map';
import type { Tile } from './tiles';

/** Where a tile lies on the screen. */
const boxOf = ({ childrenOf }: Player, tile: Tile) =>
  childrenOf('map').find(({ components }) => (components[0] as level96Box).tile === tile)!;

async function clear(player: Player): Promise<void> {
  const { tap, wait } = player;
  const { tiles } = (player.level() as levelMap96).table;
  for (const tile of tiles) {
    await tap(boxOf(player, tile));
    await wait(0.1);
  }
}

export const win: Play = async (player) => {
  await player.wait(1.5);
  await clear(player);
  await player.wait(2.5);
  await clear(player);
  await player.wait(3.4);
};

/** One of each kind, until the rack is full, twice. */
export const lose: Play = async (player) => {
  const { tap, wait, look, level } = player;
  await wait(1.5);
  await tap('btnJump');
  await wait(2);
  const { table } = level() as levelMap96;
  const fill = async (): Promise<void> => {
    while (!table.isFull) {
      const free = table.left.filter((tile) => table.canTake(tile) && tile.state === 'board');
      const alike = (tile: Tile): number => table.bar.filter(({ kind }) => kind === tile.kind).length;
      await tap(boxOf(player, free.sort((a, b) => alike(a) - alike(b))[0]!));
      await wait(0.2);
    }
    await wait(1.5);
  };
  await fill();
  await tap(look('level96RespawnWindow').find('btnVideo')!);
  await wait(1);
  await fill();
};
