import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import { cut, isOpaque, visibleBox, type Pixels } from './pixels';
import type { Source } from './sources';

/** What is left of a picture when its transparent border is cut off. */
export interface Piece {
  source: Source;
  pixels: Pixels;
  /** Where it lay in the picture, in pixels. */
  left: number;
  top: number;
}

export interface Sheet {
  width: number;
  height: number;
  /** Nothing shines through, so it needs no transparency. */
  opaque?: boolean;
  /** A phone does with half of the pixels. */
  halves?: boolean;
  places: { piece: Piece; x: number; y: number }[];
}

/** Cheap phones take no larger textures. */
const largestSheet = 2048;

/** A phone unpacks one page in a frame: soft pictures, which have no smaller version for it, come in handy pieces. */
const softSheet = 1280;

/** The outermost pixels are repeated around each piece, so that no neighbour shines in where it is scaled. */
export const margin = 2;
export const largestPiece = largestSheet - 2 * margin;

/** The width of the stage. */
const backgroundWidth = 1334;

export async function cutOut(source: Source): Promise<Piece> {
  const whole = await source.pixels();
  const box = visibleBox(whole);
  return { source, pixels: cut(whole, box), left: box.left, top: box.top };
}

export function arrange(pieces: Piece[]): Sheet[] {
  const backgrounds = pieces.filter(isBackground);
  const things = pieces.filter((piece) => !isBackground(piece));
  const fine = things.filter(({ source }) => isFine(source));
  const soft = things.filter(({ source }) => !isFine(source));
  // Beside a wall with a window in it, small things would make a page that is half empty.
  const [walls, others] = [soft.filter(isWide), soft.filter((piece) => !isWide(piece))];
  return [
    ...backgrounds.map(alone),
    ...together(fine).map((sheet) => ({ ...sheet, halves: true })),
    ...walls.flatMap((wall) => together([wall])),
    ...together(others, softSheet),
  ];
}

/** Half of it is still a pixel for each unit. */
export const isFine = ({ density }: Pick<Source, 'density'>): boolean => density >= 2;

const isWide = ({ pixels }: Piece): boolean => pixels.width >= backgroundWidth;

function isBackground(piece: Piece): boolean {
  return piece.source.density === 1 && isWide(piece) && isOpaque(piece.pixels);
}

function alone(piece: Piece): Sheet {
  const { width, height } = piece.pixels;
  refuseTooLarge(piece, largestSheet);
  return { width, height, opaque: true, places: [{ piece, x: 0, y: 0 }] };
}

function together(pieces: Piece[], largest = largestSheet): Sheet[] {
  const rooms = pieces.map((piece) => {
    refuseTooLarge(piece, largestPiece);
    return { piece, x: 0, y: 0, width: evenRoom(piece.pixels.width), height: evenRoom(piece.pixels.height) };
  });
  const packer = new MaxRectsPacker<(typeof rooms)[number]>(largest, largest, 0, { smart: true, pot: false, square: false });
  packer.addArray(rooms);
  return packer.bins.map(({ width, height, rects }) => ({
    width,
    height,
    places: rects.map(({ x, y, piece }) => ({ piece, x: x + margin, y: y + margin })),
  }));
}

/** Colours are stored for two by two pixels: at such places no two pieces share one, nor on a page of half the size. */
const evenRoom = (length: number): number => 4 * Math.ceil((length + 2 * margin) / 4);

function refuseTooLarge({ source, pixels }: Piece, largest: number): void {
  if (Math.max(pixels.width, pixels.height) <= largest) return;
  const size = `${pixels.width} × ${pixels.height} pixels at density ${source.density}`;
  throw new Error(`The picture "${source.name}" is too large: ${size}, where ${largest} is the most. Draw it at density 1, or in parts.`);
}
