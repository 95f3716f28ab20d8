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
import { check, drawLevels, drawPictures, run } from './steps';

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

interface Count {
  passed: number;
  failed: number;
}

/** Runs tests in full view, or quietly: then only those that fail have something to say. */
async function runTests(which: string, title?: string): Promise<Count> {
  const file = join(tmpdir(), `tests-${process.pid}-${title ?? 'shown'}.json`.replaceAll(' ', '-'));
  const command = `vitest run --reporter=default --reporter=json --outputFile="${file}" ${which}`;
  const isGood = title ? await check(title, command) : (await run(command)) === 0;
  const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(file, 'utf8')) as Record<string, number>;
  rmSync(file);
  // A file that can't be loaded fails without a failed test.
  return { passed: numPassedTests!, failed: numFailedTests || (isGood ? 0 : 1) };
}

/** Remembers what it has seen: the next time takes half as long. */
const checkTypes = (quiet?: Promise<unknown>) => check('types', 'tsc --noEmit --incremental --tsBuildInfoFile .cache/types.json', quiet);

/** What needs no pictures doesn't wait for them. */
async function checkAll(): Promise<Count[]> {
  const pictures = check('pictures', drawPictures);
  const checks = [
    checkTypes(),
    check('lint', 'oxlint'),
    check('format (npm run format mends it)', 'prettier --check --log-level=warn .'),
    pictures,
  ];
  const tests = [runTests('--project=node', 'tests without a browser'), pictures.then(() => runTests('--project=game --project=browser'))];
  const broken = (await Promise.all(checks)).filter((isGood) => !isGood).length;
  return [...(await Promise.all(tests)), { passed: 0, failed: broken }];
}

/** Whoever asks for some tests wants to see them, even when something else is broken. */
async function checkSome(): Promise<Count[]> {
  const pictures = levels.length === words.length ? drawLevels(levels) : check('pictures', drawPictures);
  const tests = pictures.then(() => runTests(some.map((word) => JSON.stringify(word)).join(' ')));
  const isSound = await checkTypes(tests);
  return [await tests, { passed: 0, failed: isSound ? 0 : 1 }];
}

let counts: Count[] = [];
process.on('exit', () => {
  const [passed, failed] = (['passed', 'failed'] as const).map((how) => counts.reduce((sum, count) => sum + count[how], 0));
  if (passed === 0 || failed! > 0) process.exitCode = 1;
  console.log(`${passed} passed, ${failed} failed`);
});

if (!findChromium()) installChromium();
counts = await (words.length > 0 ? checkSome() : checkAll());
