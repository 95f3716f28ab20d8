import { frame, part } from '../../../engine';
import type { Thing } from '../../gameform/storage/things';
import { level7ClickBox } from './click-box';

/** Upper sides of the boards. */
const top = 110;
const middle = -56;
const bottom = -202;

/** Everything comes out of the laundry basket. */
const lies = [0, 0] as const;

const hung = (shows: string, index: number): Thing => ({ name: `clothing${index + 1}`, shows, place: [-581 + index * 109, 62], lies });

const box = (name: string, shows: string, place: readonly [number, number], full?: string): Thing => {
  const sprite = [`${shows}Open`, shows, ...(full ? [full] : [])].map(frame);
  return { name, shows, place, lies, with: [part(level7ClickBox, { sprite })] };
};

export const things: readonly Thing[] = [
  ...['dress', 'coat', 'shirt', 'overalls'].map(hung),
  { name: 'earrings1', shows: 'earring', place: [-150, top + 48], lies },
  { name: 'earrings2', shows: 'earring', place: [-44, top + 48], lies },
  { name: 'hat', shows: 'hat', place: [120, top + 47], lies },
  box('swapBox1', 'boxCoral', [-78, middle + 73]),
  box('swapBox2', 'boxTeal', [140, middle + 73]),
  { name: 'shoes1', shows: 'boots', place: [-550, bottom + 58], lies },
  { name: 'teddy', shows: 'teddy', place: [-402, bottom + 61], lies },
  { name: 'bag', shows: 'bag', place: [-272, bottom + 64], lies },
  box('specialBox', 'boxGold', [-76, bottom + 61], 'boxGoldFull'),
];

/** It counts, but its place is in the box. */
export const book = { name: 'specialBook', shows: 'book', place: [0, 0], lies } satisfies Thing;
