import { place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, stroke } from '../../../../art/shapes';
import { down, glow, gradient, paint, relief } from '../../../../art/style';
import { dust, grease, mud } from '../../../../art/textures';

interface Carpet {
  width: number;
  height: number;
  /** Leaves of the markup only what lies on the carpet. */
  clip: (markup: string) => string;
  /** Another number gives other spots. */
  seed: number;
}

/** What lies on a carpet, from the top: mud, sauces, grime, and a yellow tinge; and the water on it. */
export function dirt({ width, height, clip, seed }: Carpet): Pictures {
  // Dirt is soft: it does with few pixels.
  const covered = (density: number, ...layers: Picture[]) => paint(width, height, clip(layers.map((layer) => place(layer, 0, 0)).join('')), density);
  const drop = (index: number): string => {
    const size = 5 + (index % 3) * 3;
    const at = [Math.round((index * 0.754878 * width) % width), Math.round((index * 0.56984 * height) % height)] as const;
    return oval(...at, size, size * 0.8, gradient(['#ffffff 0.8', '#bfe6fa 0.35', '#ffffff 0.6'], { to: [0.7, 1] }));
  };
  return {
    mud: covered(0.7, mud(width, height, { cover: 0.74, seed: seed + 4 })),
    sauce: covered(
      0.7,
      grease(width, height, { colours: ['#f6a04a', '#d0612f'], cover: 0.26, seed }),
      grease(width, height, { colours: ['#e79ad0', '#a95aa8'], cover: 0.18, seed: seed + 13 }),
    ),
    grime: covered(0.5, dust(width, height, { colours: ['#c4bab0', '#9c9289'], cover: 0.5, seed })),
    yellowed: covered(0.5, grease(width, height, { colours: ['#f6e6b0', '#e3c27a'], cover: 0.6, seed: seed + 5 })),
    wet: paint(width, height, clip(`<rect width="${width}" height="${height}" fill="#4aa9d8" opacity=".2"/>${many(range(46), drop)}`), 0.8),
  };
}

/** What runs out of it. */
export const pool = paint(640, 600, oval(320, 300, 310, 290, glow('#9a6a44 0.8', '#a97a52 0.6', '#b98a62 0.25', '#b98a62 0')), 0.4);

/** A shallow tub on the floor, seen from above. */
export const basin = paint(720, 640,
  `<g ${relief({ depth: 8, dark: '#1f6f9a 0.35' })}>${bar(6, 6, 708, 622, 90, down('#f4fcff', '#cfeaf7', '#a9d5ea'))}</g>` +
    `${bar(40, 38, 640, 556, 66, gradient(['#8fd0ee', '#b9e4f6', '#9bd6f0'], { to: [0.5, 1] }))}` +
    many(range(9), (row) => stroke(`M${70 + (row % 2) * 18} ${90 + row * 56}Q360 ${70 + row * 56} ${650 - (row % 2) * 18} ${90 + row * 56}`, 5, '#ffffff', 'opacity=".28"')), 1);
