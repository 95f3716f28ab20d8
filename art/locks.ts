import { relief } from './style';
import { many, range, shape, stroke } from './shapes';

const lockShapes = [
  'M-30 -34C-36 10 -30 44 -14 70C-12 52 -8 44 -2 36C2 56 10 66 20 72C30 40 36 6 30 -34Q0 -52 -30 -34Z',
  'M-30 -34C-34 6 -34 36 -24 60C-16 52 -12 46 -8 38C-6 58 0 70 8 78C14 60 20 50 24 44C34 20 34 -6 30 -34Q0 -52 -30 -34Z',
];

interface Hair {
  width: number;
  height: number;
  /** Whether hair grows there: seen from the upper left corner. */
  grows(x: number, y: number): boolean;
  /** Fills of a lock that lies under others, and of one at the upper end. */
  shaded: string;
  sunny: string;
  strand: string;
  /** Of a lock: 1 is 60 units wide and 120 long. */
  size?: number;
  /** Where the first row begins. */
  top?: number;
}

/** Hair that nobody has cut for a year: locks in rows, each over the one below. */
export function locks({ width, height, grows, shaded, sunny, strand, size = 1, top = 40 * size }: Hair): string {
  const [across, down] = [42 * size, 46 * size];
  const half = Math.ceil(width / across / 2);
  const strands = stroke('M-12 -6C-14 16 -12 30 -8 44M8 -8C10 14 12 30 12 48', 3, strand, 'opacity=".5"');
  const lock = (row: number) => (column: number): string => {
    const x = width / 2 + (column - half + (row % 2) * 0.5) * across;
    const y = top + row * down;
    if (!grows(x, y)) return '';
    const isOnTop = [-across / 2, across / 2].some((aside) => !grows(x + aside, y - down));
    const turn = ((width / 2 - x) / size) * 0.11 + (((row * 7 + column * 5) % 9) - 4) * 2.6;
    const scale = (1 + ((row + column) % 3) * 0.08) * size;
    return `<g transform="translate(${Math.round(x)} ${Math.round(y)}) rotate(${turn.toFixed(1)}) scale(${scale.toFixed(2)})">` +
      `${shape(lockShapes[(row + column) % 2]!, isOnTop ? sunny : shaded)}${strands}</g>`;
  };
  const rows = many(range(Math.ceil(height / down)).reverse(), (row) => many(range(half * 2 + 1), lock(row)));
  return `<g ${relief({ depth: 5 * size, light: '#ffffff 0.6', dark: '#a8622c 0.35' })}>${rows}</g>`;
}
