import type { Pictures } from '../picture';
import { portrait, type Person } from '.';
import type { Mouth } from './mouths';

/* People to look at, and to begin with: `npm run sheet -- art/face/sheet.ts shots/faces.png 300`. */
const man = { build: 'broad', lashes: 'none', lips: 'bare', brows: 'full' } as const;
const child = { age: 'child', shape: 'round', build: 'slight', lips: 'bare' } as const;

const people: Record<string, readonly [Person, Mouth]> = {
  woman: [{}, 'glad'],
  boy: [{ ...child, hair: 'mop', hairColour: 'chestnut', lashes: 'none', wears: ['striped', '#ffffff', '#dfe6f4', '#4ba9ea'] }, 'laugh'],
  girl: [{ ...child, hair: 'plaits', hairColour: 'ginger', eyes: 'green', wears: ['tee', '#ffd27a', '#eda63e', '#ffffff'] }, 'glad'],
  youngMan: [{ ...man, shape: 'square', hair: 'quiff', eyes: 'hazel', wears: ['hoodie', '#8fd6d2', '#4fb0b0', '#ffffff'] }, 'glad'],
  bearded: [{ ...man, age: 'grown', skin: 'tan', shape: 'square', hair: 'crop', hairColour: 'black', beard: 'short', wears: ['shirt', '#f7f9ff', '#cfd9ee', '#4ba9ea'] }, 'glad'],
  grandfather: [{ ...man, age: 'old', shape: 'round', hair: 'ring', hairColour: 'white', brows: 'bushy', beard: 'moustache', eyes: 'blue',
    wears: ['jumper', '#9cc48a', '#6a9a5c', '#ffffff'] }, 'glad'],
  grandmother: [{ age: 'old', shape: 'round', hair: 'curls', hairColour: 'grey', brows: 'thin', eyes: 'grey', wears: ['robe', '#ffc9d8', '#f08fae', '#ffffff'] }, 'calm'],
  singer: [{ skin: 'fair', hair: 'bun', hairColour: 'black', lashes: 'long', lips: 'red', eyes: 'black', wears: ['robe', '#f2675c', '#c83c44', '#ffe27a'] }, 'sing'],
  curly: [{ skin: 'brown', hair: 'curls', hairColour: 'black', eyes: 'hazel', lips: 'coral', shape: 'heart', wears: ['dress', '#ffd27a', '#eda63e', '#ffffff'] }, 'laugh'],
  smart: [{ ...man, skin: 'dark', age: 'grown', hair: 'crop', hairColour: 'black', eyes: 'black', wears: ['suit', '#6f86b8', '#45588c', '#f2675c'] }, 'talk'],
  shabby: [{ ...man, age: 'grown', skin: 'tan', hair: 'tousled', brows: 'bushy', beard: 'long', wears: ['rags', '#a89a8a', '#7d6e60', '#c98a5a'] }, 'sad'],
  unshaven: [{ ...man, age: 'grown', hair: 'tousled', hairColour: 'chestnut', beard: 'stubble', eyes: 'green', wears: ['cape', '#d9f0fa', '#a8d4ea', '#f2675c'] }, 'sad'],
  sporty: [{ hair: 'ponytail', hairColour: 'blond', eyes: 'blue', wears: ['tee', '#f78d80', '#d95a56', '#ffe6cb'] }, 'oh'],
  pink: [{ hair: 'bob', hairColour: 'pink', eyes: 'teal', lips: 'berry', lashes: 'long', wears: ['jumper', '#ffffff', '#d8deee', '#ffffff'] }, 'calm'],
  worried: [{ hair: 'long', hairColour: 'black', skin: 'fair', shape: 'heart', eyes: 'black', lips: 'coral', wears: ['shirt', '#d9ecff', '#a8cbee', '#ffffff'] }, 'worried'],
  bald: [{ ...man, hair: 'bald', shape: 'oval', wears: ['tee', '#c9a4ec', '#9a6fd0', '#ffffff'] }, 'glad'],
};

export const faces: Pictures = Object.fromEntries(Object.entries(people).map(([name, [person, does]]) => [name, portrait(person, does)]));
