import type { Chance } from './chance';
import { meanOf, valueAt } from './curve';
import { RATE } from './rate';
import type { Instrument } from './recipe';
import { sourceOf } from './sources';
import type { Work } from './work';

/** Pitch and volume move in steps of so many samples, a thousandth of a second. */
const STEP = 32;

/** Samples made between two pauses. */
const SLICE = 64 * STEP;

/** A part that fills a loop runs on for so long, and fades out there while its start fades in. */
const JOIN = 0.08;

/** The same in every sound, to keep its edges from clicking. */
const ATTACK = 0.002;
const RELEASE = 0.012;

/** One instrument's part as samples. It pauses often, so that the caller can spread the work over frames. */
export function* perform(part: Instrument, loop: number | undefined, chance: Chance): Work<Float32Array> {
  const endless = part.length === undefined;
  if (endless && !loop) throw new Error('Only a loop has parts without a length');
  const length = part.length ?? loop!;
  const attack = endless ? JOIN : (part.attack ?? ATTACK);
  const release = endless ? JOIN : (part.release ?? RELEASE);
  // What fills a loop must come round to where it began, so its swings and waves have to fit in whole.
  const whole = (perSecond: number) => (endless ? Math.round(perSecond * length) / length : perSecond);
  const [swellRate, swellDepth] = part.swell ?? [0, 0];
  const [vibratoRate, vibratoDepth] = part.vibrato ?? [0, 0];
  const fit = 'noise' in part ? 1 : whole(meanOf(part.hz)) / meanOf(part.hz);
  const swing = (rate: number, at: number) => Math.sin(2 * Math.PI * whole(rate) * at);
  // Noise has no wave to line up: its crossfade needs the power to add up, not the waves.
  const blend = endless && 'noise' in part ? Math.sqrt : (share: number) => share;

  const samples = new Float32Array(Math.round((endless ? length + JOIN : length) * RATE));
  const source = sourceOf(part, chance);
  const ringing = part.ring ? 10 ** (-3 / (part.ring * RATE)) : 1;
  let ring = 1;

  const volumeAt = (at: number): number => {
    const edge = Math.min(1, at / attack, Math.max(0, samples.length / RATE - at) / release);
    const swell = 1 - (swellDepth * (1 + swing(swellRate, at))) / 2;
    return valueAt(part.volume ?? 1, endless ? (at / length) % 1 : at / length) * swell * blend(edge);
  };

  let volume = volumeAt(0);
  for (let start = 0; start < samples.length; start += STEP) {
    const at = start / RATE;
    const progress = endless ? (at / length) % 1 : at / length;
    const hz = valueAt(part.hz, progress) * fit * (1 + vibratoDepth * swing(vibratoRate, at));
    const end = Math.min(start + STEP, samples.length);
    const change = (volumeAt(at + STEP / RATE) - volume) / STEP;
    for (let i = start; i < end; i++) {
      samples[i] = source(hz, progress) * volume * ring;
      volume += change;
      ring *= ringing;
    }
    if (end % SLICE === 0) yield;
  }
  return samples;
}
