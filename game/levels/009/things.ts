import type { Thing } from '../../gameform/storage/things';

/** The middles of the freezer's rows. */
const back = 155;
const middle = -5;
const front = -155;

/** Things on sticks may take each other's places for a while, and so may bowls and cups; all others know only their own. */
export const things: readonly Thing[] = [
  { name: 'ice10', shows: 'rocket', place: [-316, back], lies: [-596, 160], leans: -12 },
  { name: 'ice11', shows: 'melon', place: [-200, back], lies: [594, 14], leans: 20 },
  { name: 'ice12', shows: 'twin', place: [-72, back], lies: [-474, -236], leans: 10 },
  { name: 'ice13', shows: 'pawPop', place: [58, back], lies: [478, 156], leans: -14 },
  { name: 'ice14', shows: 'bitten', place: [180, back], lies: [-592, -96], leans: 14 },
  { name: 'ice15', shows: 'heart', place: [302, back], lies: [-476, 26], leans: -18 },

  { name: 'swap1', shows: 'sundae', place: [-272, middle], lies: [-482, 170], leans: 6 },
  { name: 'swap2', shows: 'shavedIce', place: [-94, middle], lies: [592, 160], leans: 24 },
  { name: 'swap11', shows: 'cup', place: [80, middle], lies: [-590, -252], leans: -8 },
  { name: '8', shows: 'cone', place: [266, middle], lies: [474, 6], leans: -22 },

  { name: '12', shows: 'tub', place: [-244, front], lies: [538, -132], leans: 5 },
  { name: '5', shows: 'sandwich', place: [0, front], lies: [-474, -108], leans: 74 },
  { name: '7', shows: 'fish', place: [240, front], lies: [-594, 32], leans: -64 },
];
