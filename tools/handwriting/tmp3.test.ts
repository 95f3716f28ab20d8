// offline experiment: which set of templates reads best
import { it } from 'vitest';
import { seedRandom } from '../../engine';
import { write } from './hand';
import { styles } from './styles';
import { cloudOf, distance, type Cloud } from '../../game/gameform/recognizer/cloud';
import { drawn } from '../../game/gameform/recognizer/curve';
import { ways } from '../../game/gameform/recognizer/number-gesture-data';
import file from '../../game/gameform/recognizer/number_template.json';
it('x', () => {
  seedRandom(5);
  const looks = (process.env.LOOKS ?? '1,0').split(' ').map((l) => l.split(',').map(Number) as [number, number]);
  const one: { n: string; half: boolean; c: Cloud }[] = [];
  const add = (n: string, pts: any[]) => {
    one.push({ n, half: false, c: cloudOf(pts) });
    const first = pts.filter((p: any) => !p.ID);
    if (first.length < pts.length) one.push({ n, half: true, c: cloudOf(first) });
  };
  for (const [n, p] of Object.entries(file)) add(n, p);
  for (const [n, ps] of Object.entries(ways)) for (const p of ps) for (const [w, s] of looks) add(n, drawn(p).flat().map((q) => ({ ...q, x: q.x * w + q.y * s })));
  let N = Number(process.env.N ?? 40);
  const res: Record<string, [number, number, number]> = {};
  const t0 = performance.now();
  let cnt = 0;
  const bad: string[] = [];
  for (const st of styles.slice(Number(process.env.FROM ?? 0))) {
    const conf = new Map<string, number>(); let good = 0;
    const first = st.path.split(' | ')[0]!;
    const two = st.path.includes('|');
    for (let i = 0; i < N; i++) {
      const c = cloudOf(write(first)[0]!);
      let best = one[0]!, least = Infinity;
      for (const t of one) { const d = distance(c, t.c); if (d < least) { least = d; best = t; } }
      cnt++;
      const r = (res[st.digit] ??= [0, 0, 0]); r[0]++;
      const ok = two ? best.half && best.n === st.digit || st.name.startsWith('hat first') : !best.half && best.n === st.digit;
      if (!ok) { const k = best.n + (best.half ? 'h' : ''); conf.set(k, (conf.get(k) ?? 0) + 1); } else good++;
      if (ok) { r[1]++; if (least < 3.5) r[2]++; }
    }
    if (good < N * 0.95) bad.push(`${st.digit} ${st.name.padEnd(30)} ${(100*good/N).toFixed(0)} ${[...conf].map(([k, v]) => k + ':' + v).join(' ')}`);
  }
  if (process.env.BAD) console.log(bad.join('\n'));
  console.log('templates', one.length, 'ms', ((performance.now() - t0) / cnt).toFixed(2), Object.entries(res).map(([d, [n, a, s]]) => `${d}:${(100 * a / n).toFixed(0)}/${(100 * s / n).toFixed(0)}`).join(' '),
    'all', (100*Object.values(res).reduce((s,r)=>s+r[1],0)/cnt).toFixed(1),(100*Object.values(res).reduce((s,r)=>s+r[2],0)/cnt).toFixed(1));
}, 600000);
