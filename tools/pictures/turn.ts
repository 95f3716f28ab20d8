import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';

const sign = '.cache/pictures.pid';

/** Waits until no other build of the pictures is at work in this folder: they would remove each other's files. */
export async function takeTurn(): Promise<void> {
  mkdirSync('.cache', { recursive: true });
  while (!hangSign()) await setTimeout(100);
  process.on('exit', () => rmSync(sign, { force: true }));
}

function hangSign(): boolean {
  try {
    writeFileSync(sign, `${process.pid}`, { flag: 'wx' });
    return true;
  } catch {
    if (isLeftBehind()) rmSync(sign, { force: true });
    return false;
  }
}

/** The build that hung the sign was stopped before it could take it down. */
function isLeftBehind(): boolean {
  try {
    process.kill(Number(readFileSync(sign, 'utf8')), 0);
    return false;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'ESRCH';
  }
}
