/**
 * Runs tools/<command>.ts. On a fresh clone it installs the packages first, so this file needs nothing but Node:
 *   node tools/run.mjs test
 */
import { execSync, spawn } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';

const [command, ...args] = process.argv.slice(2);
const age = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);
const { dependencies, devDependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
// A work tree may have been given the packages of an older one.
const isComplete = Object.keys({ ...dependencies, ...devDependencies }).every((name) => existsSync(`node_modules/${name}`));
if (!isComplete || age('node_modules/.package-lock.json') < age('package-lock.json')) execSync('npm ci', { stdio: 'inherit' });

const megabyte = 2 ** 20;
const env = {
  // Pictures are rendered on Node's own threads: by default four, however many cores there are.
  UV_THREADPOOL_SIZE: `${availableParallelism()}`,
  // Each soft shadow takes and returns megabytes. Linux wipes them every time unless it is told to keep them: four times slower.
  MALLOC_MMAP_THRESHOLD_: `${32 * megabyte}`,
  MALLOC_TRIM_THRESHOLD_: `${1024 * megabyte}`,
  // Its configuration reads the game's own code, which names files as the game does.
  VITE_CONFIG_NATIVE_IGNORE_WARNING: 'true',
  ...process.env,
};
const child = spawn(process.execPath, ['--import', 'tsx', `tools/${command}.ts`, ...args], { stdio: 'inherit', env });
child.on('exit', (code) => process.exit(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
