import type { Place } from '../../../engine';

interface PhonePart {
  /** Its number, by which its place and its description are found. */
  name: string;
  shows: string;
  /** From the middle of the phone; none for what doesn't belong there. */
  place?: Place;
  /** Twice as large in the phone as on the wheel. */
  isLarge?: true;
  /** Numbers of what has to be in place before it. */
  after?: readonly string[];
}

/** It slides in last, from the side. */
export const CARD = '14';

/** All others stand on these two. */
const boards = ['2', '4'];

/** In the order of the wheel, upwards. The first one lies in the middle. */
export const parts: readonly PhonePart[] = [
  { name: '2', shows: 'board', place: [0, 134], isLarge: true, after: [] },
  { name: '6', shows: 'earpiece', place: [54, 222] },
  { name: '9', shows: 'speaker', place: [-58, -204] },
  { name: '4', shows: 'foot', place: [0, -212], after: [] },
  { name: '15', shows: 'biscuit', after: [] },
  { name: '3', shows: 'battery', place: [0, -74], isLarge: true },
  { name: '1', shows: 'camera', place: [-72, 184] },
  { name: '8', shows: 'lid', place: [54, 112], isLarge: true, after: [...boards, '7'] },
  { name: '10', shows: 'memory', place: [-72, 80] },
  { name: '7', shows: 'clever', place: [54, 112] },
  { name: '5', shows: 'buzzer', place: [66, -202] },
  { name: '14', shows: 'card', place: [206, 60] },
].map((part) => ({ after: boards, ...part }) as PhonePart);

/** What lies over others comes later. */
const layers = ['2', '4', '3', '1', '5', '6', '7', '9', '10', '8', '14'];
export const fitting = layers.map((name) => parts.find((part) => part.name === name)!);
