import { node, picture, type NodeSpec } from '../../../engine';

/** The board of the bookcase on which the books stand: its left end and its upper side. */
const left = 278;
const top = 50;

/** From left to right: how wide and high each is, and how it lies on the desk. */
const books = [
  { width: 46, height: 176, lies: [372, -332], leans: 92 },
  { width: 38, height: 150, lies: [556, -198], leans: 96 },
  { width: 48, height: 164, lies: [548, -286], leans: 86 },
  { width: 40, height: 186, lies: [362, -244], leans: 84 },
  { width: 44, height: 146, lies: [366, -202], leans: 97 },
  { width: 42, height: 170, lies: [552, -240], leans: 93 },
  { width: 48, height: 156, lies: [364, -287], leans: 88 },
  { width: 38, height: 180, lies: [560, -332], leans: 90 },
] as const;

const places = books.map(({ width, height }, index) => {
  const before = books.slice(0, index).reduce((sum, book) => sum + book.width, 0);
  return [left + before + width / 2, top + height / 2 - 3] as const;
});

export const emptyShelf = (): NodeSpec[] => places.map((at, index) => picture(`book${index + 1}-slot`, { at }));
export const bookSlots = (): NodeSpec[] => places.map((at, index) => node(`book${index + 1}`, { at }));

/** A book's picture moves to its place on the shelf; its soft shadow stays behind, and goes. */
export const looseBooks = (): NodeSpec[] =>
  books.map(({ width, height, lies, leans }, index) => {
    const name = `book${index + 1}`;
    return node(name, { at: lies, angle: leans, size: [width, height] }, [picture('img', { shows: `${name}-shade` }), picture('book', { shows: name })]);
  });
