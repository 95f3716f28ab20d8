import type { Point } from '../../../../art/style';
import { depth, horizon, mouth } from '../sizes';

export const [width, height] = mouth.size;

const [near, far] = [horizon + height / 2, horizon - height / 2];

/**
 * Where a place of the pool is seen in the picture of its mouth: across from -1 to 1, away from 0 at the near edge to 1 at
 * the far one, and down from 0 to 1 on the floor.
 */
export function seen(across: number, away: number, down = 0): Point {
  const distance = 1 + away * (near / far - 1);
  const x = width / 2 + ((width / 2) * across) / distance;
  const y = (near * (1 + depth * down)) / distance - far;
  return [Math.round(x * 10) / 10, Math.round(y * 10) / 10];
}

/** Path data of a flat piece with straight edges. */
export const flatPiece = (...corners: readonly Point[]): string => `M${corners.map((corner) => corner.join(' ')).join('L')}Z`;

export const lines = (...pairs: readonly (readonly [Point, Point])[]): string => pairs.map(([from, to]) => `M${from.join(' ')}L${to.join(' ')}`).join('');

/** What one sees into. */
export const opening = flatPiece(seen(-1, 0), seen(-1, 1), seen(1, 1), seen(1, 0));
