import { cut } from '../../../../../art/face';
import { closedShadow, eyeCorner, eyePieces, eyeShadow, glints, onLid } from '../../../../../art/face/make-up';
import type { Pictures } from '../../../../../art/picture';
import { glow, lit } from '../../../../../art/style';
import { both, many, oval, shape, stroke } from '../../../../../art/shapes';

const gold = onLid(oval(-96, -48, 44, 24, glow('#ffe9ae', '#ffd98a 0.85', '#ffcf6a 0'))) +
  glints([[-126, -55, 6], [-110, -66, 7], [-94, -56, 6], [-78, -65, 7], [-65, -50, 5], [-98, -76, 4]]);

const fullBrow = 'M-164 -80C-146 -106 -104 -114 -58 -100C-50 -97 -50 -86 -58 -86C-96 -98 -136 -96 -164 -80Z';
const hairs = [[-146, -87, -22], [-130, -95, -12], [-113, -99, -4], [-96, -99, 4], [-79, -95, 12]] as const;
const thinBrow = shape('M-152 -82C-134 -100 -102 -106 -64 -94C-98 -100 -130 -94 -152 -82Z', '#a87458', 'opacity=".5"') +
  many(hairs, ([x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">${stroke('M-8 3L4 -4', 3, '#a87458', 'opacity=".7"')}</g>`);

/** On the lid, and in its outer corner; gold goes with all. */
export interface Shadows {
  lid: readonly [string, string];
  corner: string;
  shut: readonly [string, string, string];
}

const closedColours = ({ shut, corner }: Shadows): string =>
  closedShadow([...shut], oval(-158, -4, 46, 56, glow(`${corner} 0.9`, `${corner} 0.5`, `${corner} 0`)) + oval(-96, -6, 40, 38, glow('#ffe9ae', '#ffd98a 0.7', '#ffcf6a 0'))) +
  glints([[-112, -18, 7], [-88, -30, 6], [-82, 4, 7], [-104, 18, 5]]);

export const eyes = (shadows: Shadows, brow: readonly [string, string] = ['#9c6850', '#7c4a35']): Pictures => ({
  ...eyePieces(),
  shutColours: cut('eyesShut', both(closedColours(shadows))),
  browsThin: cut('brows', both(thinBrow)),
  brows: cut('brows', both(shape(fullBrow, lit(...brow)))),
  shadow1: cut('lidColours', both(eyeShadow(...shadows.lid)), 1.5),
  shadow2: cut('lidColours', both(eyeCorner(shadows.corner)), 1.5),
  shadow3: cut('lidColours', both(gold)),
});
