import { timers } from './timers';

/** For services without a node: runs once after `seconds` of game time. The result cancels it. */
export function later(seconds: number, callback: () => void): () => void {
  const owner = { life: { running: true, destroyed: false } };
  timers.add(owner, callback, 0, 1, seconds);
  return () => timers.removeAll(owner);
}
