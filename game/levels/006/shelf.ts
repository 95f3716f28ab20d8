import { node, picture, type NodeSpec } from '../../../engine';
import { books } from './books';

/** The board of the bookcase on which the books stand: its left end and its upper side. */
const left = 278;
const top = 50;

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
    return node(name, { at: lies, angle: leans, size: [width, height] }, [
      picture('img', { shows: `${name}-shade` }),
      picture('book', { shows: name }),
    ]);
  });
