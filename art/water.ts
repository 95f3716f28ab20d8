import type { Pictures } from './picture';
import { down, glow, gloss, gradient, paint } from './style';
import { oval, shape } from './shapes';

/** Half clear, with a dark side and a light one: it shows on pale things and on dark ones. A tint makes it dirty. */
const clear = gradient(['#6fbfe8 0.55', '#e9f8ff 0.35', '#ffffff 0.9'], { from: [1, 0.2], to: [0, 0.9] });

/** What water effects are made of. All of it flies downwards, head first. */
export const water: Pictures = {
  /** In flight: thin, and fading towards where it comes from. */
  streak: paint(12, 104, shape('M6 0C8 30 11 74 11 94A5 5 0 0 1 1 94C1 74 4 30 6 0Z', down('#8fd0f0 0', '#8fd0f0 0.5', '#58b2e2 0.75')) +
    shape('M6 14C7 44 8.4 76 8.4 92A2.6 2.6 0 0 1 3.2 92C3.2 76 5 44 6 14Z', down('#ffffff 0', '#ffffff 0.9'))),
  /** Thrown up where it lands. */
  bead: paint(22, 24, shape('M11 1C14 7 20 11 20 15A9 8.5 0 0 1 2 15C2 11 8 7 11 1Z', clear) + gloss(7.5, 14, 2.4, 3.4, { opacity: 1 })),
  /** On its way down a thing. */
  runnel: paint(24, 112,
    shape('M12 0C13 40 15 66 20 84C26 102 18 111 12 111C6 111 -2 102 4 84C9 66 11 40 12 0Z', down('#5aaedb 0', '#5aaedb 0.28', '#4ba3d4 0.55')) +
      shape('M12 20C12.5 54 14 72 17.5 86C21 100 16 107 12 107C8 107 3 100 6.5 86C10 72 11.5 54 12 20Z',
        down('#f2fbff 0', '#f2fbff 0.5', '#dcf3ff 0.7')) + gloss(8.5, 93, 2.4, 6, { turn: 8, opacity: 1 })),
  /** Where drops hit a surface. */
  ripple: paint(96, 40, `<ellipse cx="48" cy="20" rx="44" ry="16" fill="${glow('#ffffff 0', '#ffffff 0', '#ffffff 0.1', '#ffffff 0.85', '#8fd0f0 0')}"/>`),
  /** Water that hangs in the air. */
  mist: paint(120, 120, oval(60, 60, 60, 60, glow('#ffffff 0.5', '#f4fbff 0.26', '#f4fbff 0.08', '#f4fbff 0')), 1),
};
