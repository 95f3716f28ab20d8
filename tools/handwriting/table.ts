// Prints how well the handwriting board reads: `npx tsx tools/handwriting/table.ts [times]`, first by digit, then the
// ways of writing that it reads worst, then what people had to write twice who answered thirty questions each.
import '../../tests/node-setup';
import type { Reading } from './measure';

const WORST = 12;
const QUESTIONS = 30;

const { seedRandom } = await import('../../engine');
const { lesson } = await import('./lesson');
const { measure, shareRight, together } = await import('./measure');
const { Reader } = await import('./reader');

const print = console.log;
console.log = () => {};
seedRandom(1);
const times = Number(process.argv[2] ?? 40);
const readings = measure(times);

print('digit   right  at once  read instead as');
for (let digit = 0; digit <= 9; digit++) {
  const all = together(readings, String(digit));
  print(`${digit}    ${percent(shareRight(all))} ${percent(all.prompt / all.heard.length)}  ${mistakes(all)}`);
}
print('\nworst');
const byShare = readings.sort((one, other) => shareRight(one) - shareRight(other));
for (const reading of byShare.slice(0, WORST))
  print(`${percent(shareRight(reading))}  ${reading.digit} ${reading.style}: ${mistakes(reading)}`);

const reader = new Reader();
const people = Array.from({ length: times }, () => lesson(reader, QUESTIONS)).sort((one, other) => one.length - other.length);
const twice = people.map(({ length }) => length);
print(`\nof ${QUESTIONS} answers written again: ${twice[Math.floor(times / 2)]} by most, ${twice[Math.floor(times * 0.9)]} by one in ten`);
print(people.flat().slice(0, 60).join(', '));

function percent(share: number): string {
  return `${(share * 100).toFixed(1)} %`.padStart(8);
}

function mistakes({ digit, heard }: Reading): string {
  const others = [...new Set(heard)].filter((one) => one !== digit);
  return others.map((other) => `${other || 'nothing'} (${heard.filter((one) => one === other).length})`).join(', ');
}
