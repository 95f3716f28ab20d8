/**
 * Checks everything, or only runs the tests under some paths: `npm test -- engine/scene`.
 * The last line says how many tests passed and failed, whatever happens.
 */
import { readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findChromium, installChromium } from './chromium';
import { check, drawPictures, run } from './steps';

const paths = process.argv.slice(2);

async function checkAllElse(): Promise<boolean> {
  const checks = [
    check('types', 'tsc --noEmit'),
    check('lint', 'oxlint'),
    check('format (npm run format mends it)', 'prettier --check --log-level=warn .'),
    check('pictures', drawPictures).then((drawn) => drawn && check('production build', 'vite build')),
  ];
  return (await Promise.all(checks)).every(Boolean);
}

async function runTests(): Promise<{ passed: number; failed: number }> {
  const file = join(tmpdir(), `tests-${process.pid}.json`);
  const code = await run(`vitest run --reporter=default --reporter=json --outputFile="${file}" ${paths.join(' ')}`);
  const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(file, 'utf8')) as Record<string, number>;
  rmSync(file);
  // A file that can't be loaded fails without a failed test.
  return { passed: numPassedTests!, failed: numFailedTests || (code === 0 ? 0 : 1) };
}

let [passed, failed] = [0, 0];
process.on('exit', () => {
  if (passed === 0 || failed > 0) process.exitCode = 1;
  console.log(`${passed} passed, ${failed} failed`);
});

if (!findChromium()) installChromium();
// Whoever asks for some tests wants to see them, even when a picture elsewhere is broken.
const someTests = paths.length > 0;
if (someTests) await check('pictures', drawPictures);
if (someTests || (await checkAllElse())) ({ passed, failed } = await runTests());
