/**
 * Runs tools/<command>.ts. On a fresh clone it installs the packages first, so this file needs nothing but Node:
 *   node tools/run.mjs test
 */
import { execSync, spawn } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';

const [command, ...args] = process.argv.slice(2);
const age = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);
if (age('node_modules/.package-lock.json') < age('package-lock.json')) execSync('npm ci', { stdio: 'inherit' });

// Pictures are rendered on Node's own threads: by default four, however many cores there are.
const env = { UV_THREADPOOL_SIZE: `${availableParallelism()}`, ...process.env };
const child = spawn(process.execPath, ['--import', 'tsx', `tools/${command}.ts`, ...args], { stdio: 'inherit', env });
child.on('exit', (code) => process.exit(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
