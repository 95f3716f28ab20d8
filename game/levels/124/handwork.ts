import { backOut, by, easeIn, hide, repeat, sineInOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { flyOff } from '../../gameform/care/fly-off';
import { comeOver } from '../../gameform/tools/come-over';

/** What was cut flies off to the nearer side. */
export function snip(tangle: Node, scissors: Node): void {
  Lite.audio?.playAudio('剪刀');
  const look = scissors.need('look');
  look.run(to(0.1, { angle: 14 }, sineInOut), to(0.15, { angle: 0 }, sineInOut));
  flyOff(tangle, tangle.x < 0 ? -300 : 300);
  tangle.active = false;
}

/** On both sides of it one sees the tape that it sticks to. */
export function crumple(fuzz: Node): void {
  fuzz.scale *= 0.6;
}

const STAGE = 0.7;

/** The cushion gives way in three jerks, and drops out. */
export function prise(cushion: Node, hook: Node): number {
  Lite.audio?.playAudio('撬开');
  comeOver(hook, cushion.toWorld({ x: cushion.width * 0.47, y: -50 }));
  hook.run(repeat(3, to(0.16, { angle: -16 }, backOut), by(0.16, { y: 12 }), to(STAGE - 0.32, { angle: 0 }, sineInOut)));
  for (const stage of [0, 1, 2]) {
    const angle = 2 + stage * 3;
    cushion.run(wait(stage * STAGE + 0.08), to(0.2, { angle, x: -6 - stage * 8, y: 10 + stage * 12 }, backOut));
  }
  cushion.run(wait(3 * STAGE), by(0.7, { y: -1000, angle: 40 }, easeIn(2)), hide);
  return 3 * STAGE;
}

/** It stands, and trembles a little. */
export function plant(loose: Node, slot: Node): void {
  loose.active = false;
  slot.active = true;
  wobble(slot);
}

export function wobble(pin: Node): void {
  const { angle } = pin;
  pin.run(...[20, -14, 9, -5].map((turn) => to(0.07, { angle: angle + turn }, sineInOut)), to(0.07, { angle }));
}
