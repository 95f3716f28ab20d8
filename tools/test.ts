/**
 * Checks everything, or only runs some tests:
 *   npm test -- 60                                 all of level 60: its names, its own tests, and played to a win and a loss
 *   npm test -- engine/scene                       the tests under a path
 *   npm test -- engine/scene -t "by z"             those of that name
 * The last line says how many tests passed and failed, whatever happens.
 */
import { readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findChromium, installChromium } from './chromium';
import { check, drawPictures, run } from './steps';

/** A level may be given by its number or its folder. */
const levelIn = (word: string): string | undefined => /^(?:game\/levels\/)?0*(\d+)\/?$/.exec(word)?.[1];

const words = process.argv.slice(2);
const levels = words.flatMap((word) => levelIn(word) ?? []);
if (levels.length > 0) process.env.VITE_LEVELS = levels.join();
const some = [
  ...words.filter((word) => !levelIn(word)),
  ...(levels.length > 0 ? ['tests/levels', 'game/levels/levels.test.ts', 'game/levels/complete.test.ts'] : []),
  ...levels.map((level) => `game/levels/${level.padStart(3, '0')}/`),
];

/** Remembers what it has seen: the next time takes half as long. */
const checkTypes = (quiet?: Promise<unknown>) => check('types', 'tsc --noEmit --incremental --tsBuildInfoFile .cache/types.json', quiet);

async function checkAllElse(): Promise<boolean> {
  const checks = [
    checkTypes(),
    check('lint', 'oxlint'),
    check('format (npm run format mends it)', 'prettier --check --log-level=warn .'),
    check('pictures', drawPictures).then((drawn) => drawn && check('production build', 'vite build')),
  ];
  return (await Promise.all(checks)).every(Boolean);
}

async function runTests(): Promise<{ passed: number; failed: number }> {
  const file = join(tmpdir(), `tests-${process.pid}.json`);
  const code = await run(
    `vitest run --reporter=default --reporter=json --outputFile="${file}" ${some.map((word) => JSON.stringify(word)).join(' ')}`,
  );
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
if (some.length > 0) {
  // Whoever asks for some tests wants to see them, even when something else is broken.
  const tests = check('pictures', drawPictures).then(runTests);
  const isSound = await checkTypes(tests);
  ({ passed, failed } = await tests);
  if (!isSound) failed += 1;
} else if (await checkAllElse()) ({ passed, failed } = await runTests());
