import { it } from 'vitest';
import { seedRandom } from '../../engine';
import { write } from './hand';
import { Reader } from './reader';
import { styles } from './styles';
it('table', () => {
  const log = console.log; console.log = () => {};
  const reader = new Reader();
  seedRandom(Number(process.env.SEED ?? 1));
  const N = Number(process.env.N ?? 60);
  const out: string[] = [];
  const t = performance.now();
  let all=0, right=0, sure=0;
  for (const style of styles) {
    const got = new Map<string, number>(); let ok = 0, certain = 0;
    for (let i = 0; i < N; i++) { const r = reader.read(write(style.path)); if (r === style.digit) { ok++; if (reader.wasPrompt) certain++; } else got.set(r, (got.get(r) ?? 0) + 1); }
    all+=N; right+=ok; sure+=certain;
    out.push(`${style.digit} ${style.name.padEnd(32)} ${(100 * ok / N).toFixed(0).padStart(4)} ${(100 * certain / N).toFixed(0).padStart(4)}  ${[...got].map(([k, v]) => `${k || '-'}:${v}`).join(' ')}`);
  }
  console.log = log;
  console.log(out.join('\n') + `\nall ${100*right/all} sure ${100*sure/all} ms each ${(performance.now() - t) / all}`);
}, 600000);
