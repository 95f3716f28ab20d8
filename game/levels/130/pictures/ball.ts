import { coat } from '../../../../art/coats';
import { over } from '../../../../art/dirt';
import type { Picture, Pictures } from '../../../../art/picture';
import { blob, cropped, gloss, inside, lit, relief, type Point } from '../../../../art/style';
import { bar, many, range, shape, stroke } from '../../../../art/shapes';
import { RADIUS, size } from '../places';

// All of it is drawn around the middle of the full ball.
const onBall = (markup: string, density = 1.2): Picture => cropped([-size[0] / 2, -size[1] / 2, ...size], markup, density);

/** Without air it sags, and its top falls in; `air` goes from 0 to 1. */
const outline = (air: number): string => blob(range(32).map((index): Point => {
  const turn = (index / 32) * Math.PI * 2;
  const [x, y] = [Math.cos(turn) * RADIUS * (1.05 - air * 0.05), Math.sin(turn) * RADIUS * (0.64 + air * 0.36)];
  const dent = y < 0 ? (1 - air) * 46 * Math.exp(-(((x - 62) / 46) ** 2)) : 0;
  return [x, y + dent + (1 - air) * RADIUS * 0.36];
}));
const round = outline(1);
const lines = `M0 ${-RADIUS}V${RADIUS}M${-RADIUS} 0H${RADIUS}M-118 -122C-44 -60 -44 60 -118 122M118 -122C44 -60 44 60 118 122`;
const grain = many(range(130), (index) => {
  const far = Math.sqrt((index + 0.5) / 130) * RADIUS;
  return `<circle cx="${(Math.cos(index * 2.4) * far).toFixed(0)}" cy="${(Math.sin(index * 2.4) * far).toFixed(0)}" r="3"/>`;
});

const faded = (air: number): Picture => {
  const edge = outline(air);
  const worn = `translate(0 ${(1 - air) * RADIUS * 0.36}) scale(1 ${0.64 + air * 0.36})`;
  const folds = air < 0.9 ? stroke(`M-92 ${40 - air * 60}Q-30 ${86 - air * 80} 40 ${34 - air * 60}M-60 ${86 - air * 40}Q0 ${112 - air * 50} 76 ${74 - air * 50}`, 9, '#8a5a40', `opacity="` +
    `${(0.5 - air * 0.45).toFixed(2)}"`) : '';
  return onBall(`<g ${relief({ depth: 10, light: '#fff0dc 0.7', dark: '#5a2a14 0.45' })}>${shape(edge, lit('#f7b070', '#dd7f42', '#a65228'))}</g>` +
    inside(edge, `<g transform="${worn}" opacity=".7">${stroke(lines, 9, '#5a3020', 'stroke-dasharray="60 18"')}</g>${folds}`), 1.3);
};
const flat = faded(0);

/** A strip beside each line. */
const tape = (strip: string): Picture => onBall(inside(round, `<g ${relief({ depth: 2, light: '#ffffff 0.9', dark: '#2a6a90 0.4' })} opacity=".95">${strip}</g>`), 1);
const bent = stroke('M-118 -122C-44 -60 -44 60 -118 122', 24, '#9fe0ee');

export const ballPictures: Pictures = {
  flat,
  half: faded(0.36),
  nearly: faded(0.7),
  round: faded(1),
  muddy: over(flat, { kind: 'mud', covers: 0.7, seed: 5, size: 0.6 }),
  stains: over(flat, { kind: 'moss', covers: 0.32, seed: 6, size: 0.7 }, { kind: 'soot', covers: 0.2, seed: 2, size: 0.6 }),
  dull: over(flat, { kind: 'haze', covers: 0.6, colour: '#8d8478' }),
  suds: coat(flat, 'foam', { size: 0.8 }),
  wet: coat(flat, 'spray', { size: 0.9 }),
  paint: onBall(`<g ${relief({ depth: 12, light: '#ffe0b8 0.7', dark: '#7a1f0a 0.5' })}>${shape(round, lit('#ffb25e', '#f57f2e', '#cf4f18'))}</g>` +
    `${inside(round, `<g fill="#a83c10" opacity=".35">${grain}</g>`)}${gloss(-66, -92, 50, 24, { turn: -34, opacity: 0.55 })}`, 1.3),
  lines: onBall(inside(round, `<g ${relief({ depth: 2, light: '#8a6a5a 0.8', dark: '#000000 0.5' })}>${stroke(lines, 11, '#3a2220')}</g>`), 1.3),
  tape1: tape(`<g transform="translate(-20 0)">${bent}</g>`),
  tape2: tape(bar(-RADIUS, -32, RADIUS * 2, 24, 0, '#9fe0ee')),
  tape3: tape(`<g transform="translate(20 0) scale(-1 1)">${bent}</g>`),
  tape4: tape(bar(8, -RADIUS, 24, RADIUS * 2, 0, '#9fe0ee')),
};
