import { spawn } from 'node:child_process';
import { findBundles } from './pictures/bundles';

export const drawPictures = 'node --import tsx tools/pictures/main.ts';

/** Runs a command in full view and returns its exit code. */
export function run(command: string): Promise<number> {
  return new Promise((done) => {
    spawn(command, { shell: true, stdio: 'inherit' }).on('exit', (code) => done(code ?? 1));
  });
}

/** Runs a command that says nothing but its complaints while all is well, and reports once `quiet` is over. Returns whether it is. */
export function check(title: string, command: string, quiet?: Promise<unknown>): Promise<boolean> {
  const start = performance.now();
  const child = spawn(command, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
  let said = '';
  let complaints = '';
  child.stdout.setEncoding('utf8').on('data', (text: string) => (said += text));
  child.stderr.setEncoding('utf8').on('data', (text: string) => (complaints += text));
  return new Promise((done) => {
    child.on('close', async (code) => {
      const seconds = ((performance.now() - start) / 1000).toFixed(1);
      await quiet;
      console.log(`${code === 0 ? '✓' : '✗'} ${title} (${seconds} s)`);
      if (code !== 0) console.log(said);
      if (complaints) console.log(complaints);
      done(code === 0);
    });
  });
}

/** What these levels show, drawn as it is now: their own pictures, and those of the screens around them. Returns whether all is well. */
export function drawLevels(levels: readonly string[]): Promise<boolean> {
  const bundles = findBundles().map(({ name }) => name);
  const needed = bundles.filter((name) => !/^l\d+$/.test(name) || levels.includes(name.slice(1)));
  return check('pictures', [drawPictures, ...needed].join(' '));
}
