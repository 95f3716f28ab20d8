import type { Pictures } from './picture';
import { colour, down, paint, relief, rounded, star, type Point } from './style';

/*
 * One family of signs for the cream buttons: full coral shapes, details left out in cream, 64 × 64 units.
 */
const coral = down(colour.coralLight, colour.coral);
const cream = colour.cream;

const shape = (d: string, fill = coral): string => `<path d="${d}" fill="${fill}"/>`;
const disc = (x: number, y: number, r: number, fill = coral): string => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
const bar = (x: number, y: number, width: number, height: number, fill = coral, r = Math.min(width, height) / 2): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}"/>`;
/** A thick line with round ends. A gradient would vanish on a straight one, so it has the middle coral. */
const band = (d: string, width: number, hue = '#f77f69'): string => `<path d="${d}" fill="none" stroke="${hue}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const corners = (points: readonly Point[], soft = 0.2): string => shape(rounded(points, soft));
const turned = (angle: number, markup: string): string => `<g transform="rotate(${angle} 32 32)">${markup}</g>`;

/** A plus on a disc that stands out from the sign behind it. */
const plus = (x: number, y: number): string => disc(x, y, 14, cream) + disc(x, y, 11.5) + bar(x - 7, y - 2, 14, 4, cream) + bar(x - 2, y - 7, 4, 14, cream);
const heart = 'M32 55C14 43 7 34 7 23C7 14 13 9 20 9C26 9 30 12 32 16C34 12 38 9 44 9C51 9 57 14 57 23C57 34 50 43 32 55Z';
const note = disc(18, 47, 9) + disc(46, 42, 9) + bar(21, 14, 6, 34) + bar(49, 9, 6, 34) + shape('M21 17Q21 12 26 11L50 6Q55 5 55 10V18L21 25Z');

const drawings = {
  home: shape('M27 9Q32 5 37 9L56 27Q60 32 54 33H52V50Q52 56 46 56H18Q12 56 12 50V33H10Q4 32 8 27Z') + shape('M25 56V44A7 7 0 0 1 39 44V56Z', cream),
  hint:
    shape('M32 5A19 19 0 0 1 44 39Q41 42 41 46H23Q23 42 20 39A19 19 0 0 1 32 5Z') +
    bar(23, 48.5, 18, 5) +
    bar(26, 55.5, 12, 4.5) +
    band('M21 24A11 11 0 0 1 30 14', 4, cream),
  next: corners([[9, 10], [43, 32], [9, 54]]) + bar(45, 11, 9, 42),
  replay: band('M47.5 19.500A20 20 0 1 0 52 34', 8.5) + corners([[55, 5], [55, 28], [34, 24]], 0.16),
  'music-on': note,
  'music-off': note + band('M10 10L54 56', 12, cream) + band('M10 10L54 56', 6),
  'sound-on': shape('M6 25Q6 22 9 22H18L31 11Q36 8 36 14V50Q36 56 31 53L18 42H9Q6 42 6 39Z') + band('M43 24Q49 32 43 40M50 15Q62 32 50 49', 6),
  settings: [0, 45, 90, 135].map((angle) => turned(angle, bar(26, 5, 12, 54, '#f77f69', 5))).join('') + disc(32, 32, 20) + disc(32, 32, 8.5, cream),
  language: disc(32, 32, 25) + band('M9 32H55M13 20H51M13 44H51M32 8V56M32 8C17 20 17 44 32 56M32 8C47 20 47 44 32 56', 3, cream),
  'cat-house':
    shape('M9 12Q9 6 14 8L26 15Q32 14 38 15L50 8Q55 6 55 12V49Q55 56 48 56H16Q9 56 9 49Z') + shape('M20 56V42A12 12 0 0 1 44 42V56Z', cream) + disc(22, 24, 3, cream) + disc(42, 24, 3, cream),
  rate: shape(star(32, 34, 29, { waist: 0.58, soft: 0.32 })),
  calendar: bar(8, 11, 48, 46, coral, 10) + bar(18, 5, 6, 13, '#f2675c') + bar(40, 5, 6, 13, '#f2675c') + bar(13, 24, 38, 28, cream, 6) + shape(star(32, 39, 12, { soft: 0.3 })),
  share: band('M18 32L45 16M18 32L45 48', 6) + disc(17, 32, 10) + disc(46, 15, 10) + disc(46, 49, 10),
  follow: disc(27, 18, 12) + shape('M5 52C5 38 14 33 27 33S49 38 49 52Q49 56 45 56H9Q5 56 5 52Z') + plus(48, 46),
  favourite: shape(heart) + band('M16 24Q16 18 21 17', 4, cream),
  subscribe: disc(32, 9, 5) + shape('M32 8C46 8 50 18 50 30C50 40 53 42 56 46Q58 50 53 50H11Q6 50 8 46C11 42 14 40 14 30C14 18 18 8 32 8Z') + shape('M24 53H40A8 7 0 0 1 24 53Z'),
  desktop: bar(13, 4, 38, 56, coral, 9) + bar(18, 11, 28, 38, cream, 4) + disc(32, 54.5, 2.5, cream) + bar(29.5, 19, 5, 15) + corners([[22, 31], [42, 31], [32, 43]]),
  'add-time': disc(29, 30, 24) + disc(29, 30, 17.5, cream) + band('M29 20V31L36 35', 5) + plus(48, 48),
  pause: bar(14, 10, 13, 44, coral, 6) + bar(37, 10, 13, 44, coral, 6),
};

const volume = relief({ depth: 2, light: '#ffffff 0.4', dark: '#a82a2a 0.25' });

export const icons: Pictures = Object.fromEntries(Object.entries(drawings).map(([name, drawing]) => [`icon-${name}`, paint(64, 64, `<g ${volume}>${drawing}</g>`)]));
