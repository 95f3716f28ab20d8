import { emoji, place, type Picture, type Pictures } from '../../../art/picture';
import { colour, down, lit, paint, relief, softShadow } from '../../../art/style';
import { ui } from '../../../art/ui';

const disc = (radius: number, fill: string, more = ''): string => `<circle cx="56" cy="56" r="${radius}" fill="${fill}" ${more}/>`;
const note = '<path d="M49 68a8 7 0 1 1-5-6.500V43q0-3 3-3.600L66 35q4-1 4 3v24a8 7 0 1 1-5-6.500V47.500L49 51Z"';

/** A record: it turns while music plays. It casts no shadow, which would turn with it. */
function record(hue: readonly [string, string], label: string, more = ''): Picture {
  const grooves = [36, 31, 26].map((radius) => disc(radius, 'none', 'stroke="#fff" stroke-opacity=".28" stroke-width="1.6"')).join('');
  const shine = '<path d="M56 56L34 22A40 40 0 0 1 50 16.500ZM56 56L78 90A40 40 0 0 1 62 95.500Z" fill="#fff" opacity=".3"/>';
  return paint(112, 112, disc(40, lit(...hue)) + grooves + shine + disc(21, colour.cream) + `<g transform="translate(56 56) scale(.72) translate(-57 -54)">${note} fill="${label}"/></g>${more}`);
}

const crossed = `<path d="M30 30L82 82" stroke="${colour.cream}" stroke-width="13" stroke-linecap="round"/>` +
  `<path d="M30 30L82 82" stroke="${colour.coral}" stroke-width="6.500" stroke-linecap="round"/>`;

const plus =
  `<g ${softShadow({ y: 3, soft: 2.5, opacity: 0.3 })}><circle cx="44" cy="44" r="28" fill="${colour.cream}"/></g><circle cx="44" cy="44" r="23" fill="${down('#8adcd2', '#3fb0b2')}"/>` +
  `<path d="M40 31h8v9h9v8h-9v9h-8v-9h-9v-8h9Z" fill="${colour.cream}" stroke="${colour.cream}" stroke-width="2" stroke-linejoin="round"/>`;

const bolt = ui.power!;

/** What the picker of groups hangs up: one thing for each group, on a coloured card. */
const groupSigns = [
  ['yarn', '#c9f0df', '#9bdcc4'],
  ['basket', '#ffe2d6', '#ffc2ae'],
  ['puzzle-piece', '#dcd6f7', '#b9aee6'],
  ['hammer', '#ffedc2', '#f9cf86'],
  ['crown', '#ffe9a8', '#f7c14e'],
  ['wrapped-gift', '#d3ecfa', '#a5d3ee'],
] as const;

const clip = `<g ${softShadow({ y: 2, soft: 2 })}>` +
  `<rect x="6" y="4" width="20" height="56" rx="8" fill="${down('#fbd0a0', '#d9955f')}" ${relief({ depth: 2 })}/><rect x="4" y="24" width="24" height="7" rx="3.500" fill="#b9aca1"/></g>`;

const tipFill = '#fff6e6';

export const signs: Pictures = {
  'texture/ui/开': record(['#ffb29c', '#f2675c'], colour.coral),
  'texture/ui/关': record(['#ded5cc', '#bdb0a5'], '#b9aca1', crossed),
  'texture/newimage/video_icon': ui['video-badge']!,
  plus: paint(88, 88, plus),
  'power-endless': paint(150, 86, place(bolt, 2, 14, 0.8) + place(bolt, 90, 14, 0.8) + place(bolt, 38, 2)),
  clip: paint(32, 66, clip),
  // Without a shadow: the bubble grows with its text to the very edge, and the tail joins it.
  'tip-bubble': paint(80, 80, `<rect width="80" height="80" rx="26" fill="${tipFill}"/>`),
  'tip-tail': paint(44, 30, `<path d="M4 0H40Q30 20 24 26Q20 28 18 24Q14 14 4 0Z" fill="${tipFill}"/>`),
  ...Object.fromEntries(
    groupSigns.map(([thing, ...ground], index) => [
      `texture/modelSelect/imgLogo${index + 1}`,
      paint(190, 190, `<rect width="190" height="190" rx="26" fill="${down(...ground)}"/><g ${softShadow()}>${place(emoji(thing, 120), 35, 35)}</g>`),
    ]),
  ),
};
