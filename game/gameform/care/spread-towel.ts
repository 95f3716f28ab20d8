import { figure, node, part, Particles, puppet, type Emission, type NodeSpec } from '../../../engine';
import { swing } from '../../../art/puppets/motion';

const SECONDS = 2;

const cloth = puppet({
  bones: { cloth: { pivot: [0, 0], shows: 'spread' } },
  animations: {
    newAnimation: { seconds: SECONDS, bones: { cloth: { scaleX: swing(SECONDS, 1, 1.03), scaleY: swing(SECONDS, 1, 1.05) } } },
  },
});

const steam: Emission = {
  shows: 'glow',
  rate: 14,
  life: [1.2, 1.8],
  speed: [70, 120],
  angle: 90,
  spread: 16,
  area: [300, 60],
  size: [0.5, 0.9],
  scale: [0.5, 1.5],
  opacity: [0, 0.8, 0],
};

/** Over a nose: it breathes, and steams. */
export const spreadTowel: NodeSpec = figure('anim', cloth, { plays: 'newAnimation', hidden: true }, [
  node('steam', { at: [0, 70], with: [part(Particles, { emits: steam })] }),
]);
