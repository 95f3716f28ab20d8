// Prints how well the handwriting board reads: `npx tsx tools/handwriting/table.ts [times]`, first by digit, then the
// ways of writing that it reads worst.
import '../../tests/node-setup';
import type { Reading } from './measure';

const WORST = 12;

const { seedRandom } = await import('../../engine');
const { measure, shareRight, together } = await import('./measure');

const print = console.log;
console.log = () => {};
seedRandom(1);
const readings = measure(Number(process.argv[2] ?? 40));

print('digit   right  at once  read instead as');
for (let digit = 0; digit <= 9; digit++) {
  const all = together(readings, String(digit));
  print(`${digit}    ${percent(shareRight(all))} ${percent(all.prompt / all.heard.length)}  ${mistakes(all)}`);
}
print('\nworst');
const byShare = readings.sort((one, other) => shareRight(one) - shareRight(other));
for (const reading of byShare.slice(0, WORST))
  print(`${percent(shareRight(reading))}  ${reading.digit} ${reading.style}: ${mistakes(reading)}`);

function percent(share: number): string {
  return `${(share * 100).toFixed(1)} %`.padStart(8);
}

function mistakes({ digit, heard }: Reading): string {
  const others = [...new Set(heard)].filter((one) => one !== digit);
  return others.map((other) => `${other || 'nothing'} (${heard.filter((one) => one === other).length})`).join(', ');
}
