import { advance } from '../engine/frame';

/** So many frames go by, at 60 a second. */
export function frames(count: number): void {
  for (let frame = 0; frame < count; frame++) advance(1 / 60);
}
