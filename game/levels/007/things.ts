import { frame, part } from '../../../engine';
import type { Thing } from '../../gameform/storage/things';
import { level7ClickBox } from './click-box';

/** Upper sides of the boards, and where the collars of the clothes are. */
const top = 110;
const middle = -56;
const bottom = -202;
const collar = 172;

/** Everything comes out of the laundry basket. */
const lies = [0, 0] as const;

const hung = (number: number, shows: string, height: number): Thing => ({ name: `clothing${number}`, shows, place: [-690 + number * 109, collar - height / 2], lies });

const box = (name: string, shows: string, place: readonly [number, number], full?: string): Thing => {
  const sprite = [`${shows}Open`, shows, ...(full ? [full] : [])].map(frame);
  return { name, shows, place, lies, with: [part(level7ClickBox, { sprite })] };
};

export const things: readonly Thing[] = [
  hung(1, 'dress', 216),
  hung(2, 'coat', 220),
  hung(3, 'shirt', 144),
  hung(4, 'overalls', 206),
  { name: 'earrings1', shows: 'earring', place: [-150, top + 48], lies },
  { name: 'earrings2', shows: 'earring', place: [-44, top + 48], lies },
  { name: 'hat', shows: 'hat', place: [120, top + 50], lies },
  box('swapBox1', 'boxCoral', [-78, middle + 73]),
  box('swapBox2', 'boxTeal', [140, middle + 73]),
  { name: 'shoes1', shows: 'boots', place: [-536, bottom + 57], lies },
  { name: 'teddy', shows: 'teddy', place: [-398, bottom + 60], lies },
  { name: 'bag', shows: 'bag', place: [-274, bottom + 61], lies },
  box('specialBox', 'boxGold', [-76, bottom + 61], 'boxGoldFull'),
];

/** It counts, but its place is in the box. */
export const book = { name: 'specialBook', shows: 'book', place: [0, 0], lies } satisfies Thing;
