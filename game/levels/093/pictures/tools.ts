import { down, lit, paint, relief } from '../../../../art/style';
import { brass, coral, flat, rod, solid, steel, tool } from '../../../../art/props/prop';
import { dyed, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

/** A little razor for the face: its blade lies along the handle. */
const razor = tool(150, 150, { tip: [18, 30], turn: -45 },
  solid(bar(-10, 52, 20, 120, 10, rod('#ffd3e2', '#f78fb0', '#c85a84')), 3),
  solid(shape('M-16 -8C-16 -14 14 -14 14 -8V58H-8C-14 40 -16 20 -16 -8Z', steel), 3),
  flat(stroke('M-13 -4V34', 2.5, '#ffffff') + many(range(5), (index) => stroke(`M-5 ${92 + index * 9}H5`, 3, '#a84a72', 'opacity=".5"'))),
);

/** Open, and full: one dips into it. */
const jar = (glass: readonly [string, string], inside: readonly [string, string], mark: string) =>
  paint(170, 140, `<g ${relief({ depth: 6, light: '#ffffff 0.8', dark: '#6a2a4a 0.3' })}>${shape('M16 44H154L144 116C140 132 128 136 112 136H58C42 136 30 132 26 116Z', down(...glass))}` +
    `${oval(85, 42, 74, 27, '#ffffff')}</g>${oval(85, 42, 62, 20, lit(...inside))}${oval(66, 36, 22, 6, '#ffffff', 'opacity=".7"')}` +
    `<g transform="translate(85 96)">${mark}</g>`);
const lipsMark = shape('M-26 -4C-16 -14 -6 -14 0 -8C6 -14 16 -14 26 -4C16 14 -16 14 -26 -4Z', '#ffffff', 'opacity=".9"');
const dropMark = shape('M0 -18C8 -6 15 0 15 9A15 15 0 0 1 -15 9C-15 0 -8 -6 0 -18Z', '#ffffff', 'opacity=".9"');

/** A brush for thin coats, and what is on it when it comes out of its jar. */
const lipBrush = tool(146, 146, { tip: [16, 16], turn: -45 },
  solid(bar(-8, 62, 16, 120, 8, coral), 3), solid(bar(-10, 44, 20, 26, 4, brass), 2),
  solid(shape('M-9 48C-14 26 -8 6 0 -2C8 6 14 26 9 48Z', down('#fff0e0', '#e8b58c', '#9a5a40')), 2),
);
const dab = (hue: string) => paint(40, 40, `<g ${relief({ depth: 3, light: '#ffffff 1', dark: '#a0304e 0.4' })}>${shape('M4 8C10 0 22 4 28 10C38 16 38 32 28 36C16 38 2 24 4 8Z', hue)}</g>`);

export const toolPictures: Pictures = {
  刮刀: razor.picture,
  挤逗器: art('extractor', 0.8),
  芦荟胶: dyed(art('tube', 0.8), -60),
  棉签: art('swab', 0.8),
  镊子: art('tweezers', 0.78),
  唇膜: lipBrush.picture,
  棉片: art('cottonPad', 0.84),
  口红: art('lipstick', 0.9),
  maskJar: jar(['#ffc2d6', '#f07aa2'], ['#ffb0cb', '#f7769f'], lipsMark),
  oilJar: jar(['#ffe6a8', '#f0a93f'], ['#fff0b8', '#f7c045'], dropMark),
  maskDab: dab('#f7769f'),
  oilDab: dab('#ffc94f'),
  ointmentDab: dab('#fff4d0'),
};
