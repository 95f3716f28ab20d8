import type { Thing } from '../../gameform/storage/things';

/** Rows of the drawer insert. */
const back = 134;
const middle = -22;
const front = -175;

/** All around the insert lies what belongs into it; three things have to be put together first. */
export const things: readonly Thing[] = [
  { shows: 'keyboard', place: [-164, front], lies: [-196, -318], leans: 3 },
  { shows: 'computerMouse', place: [106, front], lies: [470, -190], leans: 28 },
  { shows: 'wallet', place: [270, front], lies: [-572, -196], leans: -14 },
  { shows: 'phone', place: [-291, middle], lies: [-600, 30], leans: 16 },
  { shows: 'headphones', place: [-107, middle], lies: [-540, 186], leans: -22 },
  { shows: 'watch', place: [96, middle], lies: [-460, -60], leans: 34 },
  {
    name: 'comb7',
    shows: 'glassesCase',
    full: 'glassesCaseFull',
    place: [260, back],
    lies: [540, 20],
    leans: -12,
    parts: [{ shows: 'glasses', place: [0, 0], lies: [310, -322], leans: 14 }],
  },
  { shows: 'keys', place: [275, middle], lies: [-590, -318], leans: 18 },
  {
    name: 'comb14',
    shows: 'penCase',
    full: 'penCaseFull',
    place: [47, back],
    lies: [560, -300],
    leans: 8,
    parts: [
      { name: 'pen', shows: 'penBlue', place: [0, 24], lies: [-440, -224], leans: 62 },
      { name: 'pen', shows: 'penGreen', place: [0, 0], lies: [90, -326], leans: -10 },
      { name: 'pen', shows: 'pencil', place: [0, -24], lies: [580, -110], leans: -28 },
    ],
  },
  {
    name: 'comb16',
    shows: 'consoleBody',
    full: 'consoleFull',
    place: [-213, back],
    lies: [522, 150],
    leans: 9,
    parts: [
      { shows: 'handleLeft', place: [-110, 0], lies: [434, -60], leans: -24 },
      { shows: 'handleRight', place: [110, 0], lies: [-440, 60], leans: 40 },
    ],
  },
];
