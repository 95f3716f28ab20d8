/**
 * Writes sounds as WAV files to listen to: `npx tsx tools/sound-sheet.ts [name …]`, all of them without a name.
 * Loops are written twice over, so that their seam is heard as well.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { sounds } from '../art/sounds';
import { measureLoudness } from '../engine/sound/loudness';
import { RATE } from '../engine/sound/rate';
import type { Recipe } from '../engine/sound/recipe';
import { render } from '../engine/sound/render';
import { takesOf } from '../engine/sound/takes';
import { finish } from '../engine/sound/work';

const folder = 'shots/sounds';

function wav(samples: Float32Array): Buffer {
  const data = Buffer.alloc(44 + samples.length * 2);
  data.write('RIFF', 0);
  data.writeUInt32LE(36 + samples.length * 2, 4);
  data.write('WAVEfmt ', 8);
  data.writeUInt32LE(16, 16);
  data.writeUInt16LE(1, 20);
  data.writeUInt16LE(1, 22);
  data.writeUInt32LE(RATE, 24);
  data.writeUInt32LE(RATE * 2, 28);
  data.writeUInt16LE(2, 32);
  data.writeUInt16LE(16, 34);
  data.write('data', 36);
  data.writeUInt32LE(samples.length * 2, 40);
  samples.forEach((sample, i) => data.writeInt16LE(Math.round(Math.max(-1, Math.min(1, sample)) * 32767), 44 + i * 2));
  return data;
}

function twice(samples: Float32Array): Float32Array {
  const both = new Float32Array(samples.length * 2);
  both.set(samples);
  both.set(samples, samples.length);
  return both;
}

mkdirSync(folder, { recursive: true });
const wanted = process.argv.slice(2);
for (const [name, recipe] of Object.entries<Recipe>(sounds)) {
  if (wanted.length && !wanted.includes(name)) continue;
  for (let take = 0; take < takesOf(recipe); take++) {
    const samples = finish(render({ recipe, take }));
    const { heard, peak } = finish(measureLoudness(samples));
    writeFileSync(`${folder}/${name}${take || ''}.wav`, wav(recipe.loop ? twice(samples) : samples));
    const length = (samples.length / RATE).toFixed(2);
    console.log(`${length} s  heard ${heard.toFixed(3)}  peak ${peak.toFixed(2)}  ${name}${recipe.loop ? ', a loop' : ''}`);
  }
}
