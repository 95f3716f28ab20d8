import { node, part, Particles, type Emission } from '../../../engine';
import { paper } from '../../resources/confetti';

const fountain = (angle: number): Emission => ({
  ...paper,
  burst: 46,
  rate: 30,
  duration: 0.8,
  life: [1.6, 2.8],
  speed: [500, 1050],
  angle,
  spread: 24,
  gravity: 620,
  drag: 0.5,
});

/** Flies in from both sides once a level shows it. */
export const confetti = node('particle', { id: 'particle', hidden: true }, [
  node('leftParticle', { at: [-660, -200], with: [part(Particles, { emits: fountain(62) })] }),
  node('rightParticle', { at: [660, -200], with: [part(Particles, { emits: fountain(118) })] }),
]);
