import { blur, glow, lit, relief } from '../../../../art/style';
import { both, oval, shape, stroke } from '../../../../art/shapes';

const line = '#c9774f';

/** A button nose: a ball of light skin with a shade below it. */
export const buttonNose =
  oval(0, 84, 168, 66, glow('#e98a62 0.36', '#e98a62 0.2', '#e98a62 0')) +
  `<g ${blur(6)}>${both(stroke('M-70 -92C-66 -50 -74 -24 -98 4', 11, '#f0a27a', 'opacity=".3"'))}</g>` +
  `<g ${relief({ depth: 12, light: '#fff3e2 0.6', dark: '#d06a3e 0.32' })}>` +
  `${shape('M0 -66C60 -66 88 -32 100 8C130 20 136 74 94 86C72 94 56 84 42 88C20 102 -20 102 -42 88C-56 84 -72 94 -94 86' +
    'C-136 74 -130 20 -100 8C-88 -32 -60 -66 0 -66Z', lit('#ffecd9', '#ffd4b3', '#fab890'))}</g>` +
  both(stroke('M-74 70C-66 56 -50 56 -42 70', 10, line, 'opacity=".7"')) +
  oval(-30, -22, 34, 22, glow('#ffffff 0.9', '#ffffff 0.4', '#ffffff 0'), 'transform="rotate(-24 -30 -22)"');
