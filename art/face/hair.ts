import { line, lit, relief, tube, type Point } from '../style';
import { both, many, oval, range, shape, stroke } from '../shapes';
import { combed, lock, type HairColour, type Way } from './strands';

interface Style {
  /** Behind head and neck. */
  back?: (colour: HairColour) => string;
  front: (colour: HairColour) => string;
}

/** Around the head, in degrees from its top; to the right they are positive. */
const arc = (halfWidth: number, height: number, from: number, to: number, count = 5): Point[] =>
  range(count).map((index) => {
    const angle = ((from + ((to - from) * index) / (count - 1)) * Math.PI) / 180;
    return [Math.sin(angle) * halfWidth, 10 - Math.cos(angle) * height];
  });

const opposite = (way: Way): Way => way.map(([x, y]): Point => [-x, y]);

/** Behind the head there is little light. */
const shaded = ([, middle, dark]: HairColour): HairColour => [middle, dark, dark, middle];
const behind = (way: Way, colour: HairColour): string => combed([way, opposite(way)], shaded(colour), { strands: 15, shine: null });

/** From the forehead to the back. */
const tied = (colour: HairColour): string =>
  both(combed([[[0, -164], [-66, -160], [-126, -134], [-172, -86], [-196, -24], [-203, 36]], [...arc(226, 250, 0, -84), [-213, 38]]], colour, { strands: 7, shine: [0.3,
    0.62] }));

const tendril = (colour: HairColour): string => lock([[-192, -50], [-214, 20], [-200, 90], [-212, 140]], [10, 18, 14, 3], colour, 2);

/** From a parting at the right to both sides, and on to `ends`. */
const curtains = (colour: HairColour, outer: Way, inner: Way, strands = 8): string => {
  return combed([[...arc(240, 256, 12, 88), ...opposite(outer)], [[50, -212], [104, -176], [150, -124], [182, -66], [200, 4], ...opposite(inner)]], colour, { strands,
    shine: [0.18, 0.4] }) +
    combed([[...arc(246, 266, 10, -88), ...outer], [[50, -212], [-14, -166], [-84, -124], [-150, -82], [-198, 4], ...inner]], colour, { strands: strands +
      1, shine: [0.16, 0.4] });
};

/** A ringlet: hair that has turned around itself. */
const curl = (colour: HairColour, turn = 1) => ([x, y, r]: readonly [number, number, number]): string => {
  const [light, middle, dark, shine] = colour;
  const ring = range(9).map((index): Point => {
    const [angle, reach] = [turn * (-0.9 + index * 0.72), r * (0.74 - index * 0.062)];
    return [x + Math.cos(angle) * reach * turn, y + Math.sin(angle) * reach];
  });
  return `<g ${relief({ depth: 4, light: `${shine} 0.45`, dark: `${dark} 0.6` })}>${oval(x, y, r, r * 0.96, lit(light, middle, dark))}</g>` +
    shape(tube(ring, r * 0.1, r * 0.26, r * 0.24, r * 0.06), dark, 'opacity=".34"') +
    stroke(line(ring.slice(3, 7).map(([px, py]): Point => [px * 1 + (px - x) * 0.35, py + (py - y) * 0.35])), r * 0.09, shine, 'opacity=".5"');
};

/** Three strands over each other, and a ribbon. */
const plait = (colour: HairColour): string => {
  const [light, middle, dark, shine] = colour;
  const links = range(11).map((index) => ({ x: -224 + (index % 2 ? 13 : -13), y: 74 + index * 24, turn: index % 2 ? -38 : 38, size: 1 - index * 0.03 }));
  const tuft = lock([[-224, 340], [-228, 370], [-222, 400]], [30, 44, 10], colour, 4);
  return tuft + many(links.reverse(), ({ x, y, turn, size }) => `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size.toFixed(2)})">` +
    `<g ${relief({ depth: 4, light: `${shine} 0.5`, dark: `${dark} 0.6` })}>${oval(0, 0, 36, 21, lit(light, middle, dark))}</g>${stroke('M-26 -4Q0 -14 24 -5M-24 6' +
      'Q0 -2 26 5', 2.5, dark, 'opacity=".35"')}</g>`) +
    `<g ${relief({ depth: 3 })}>${oval(-224, 342, 20, 11, '#f2675c')}</g>`;
};

const temples = (colour: HairColour): string => both(combed([[[-176, -140], [-212, -90], [-220, -20], [-207, 38]], [[-140, -150], [-184, -84], [-196, -24], [-198, 38]]],
  colour, { strands: 4, shine: null, depth: 3 }));

/** Short hair that falls into the forehead; each tip leans as told, from the outermost to the middle. */
const fringe = (colour: HairColour, leans: readonly number[]): string =>
  temples(colour) + combed([arc(232, 262, -84, 84, 7), [[-206, -50], [-160, -112], [-86, -140], [0, -150], [86, -140], [160, -112], [206, -50]]], colour, { strands: 8,
    shine: null }) +
  many([-4, 4, -3, 3, -2, 2, -1, 1, 0], (n, index) => {
    const lean = leans[index]!;
    return lock([[n * 14 + 10, -250], [n * 36, -210], [n * 47 - lean * 0.3, -166], [n * 48 + lean, -136 + n * n * 4]], [20, 64, 70, 32], colour, 4);
  });

export const styles = {
  bald: { front: () => '' },
  /** Around the ears it still grows. */
  ring: {
    front: (colour) => both(many([[-6, 0], [-12, 26], [-10, 52], [0, 76]] as const, ([x, y]) =>
      lock([[-194, -92 + y], [-218 + x, -84 + y], [-236 + x, -58 + y], [-226 + x, -34 + y]], [40, 46, 40, 14], colour, 4))),
  },
  tied: { front: tied },
  bun: {
    back: (colour) => combed([[[-50, -216], [-100, -252], [-92, -302], [-30, -322]], [[50, -216], [100, -252], [92, -302], [30, -322]]], colour, { strands: 9, shine: [0.4,
      0.7] }),
    front: (colour) => tied(colour) + both(tendril(colour)),
  },
  ponytail: {
    back: (colour) => combed([[[60, -230], [170, -310], [290, -250], [330, -110], [300, 40], [330, 130]], [[90, -190], [170, -214], [220, -150], [224, -40], [236, 60], [322,
      136]]], colour, { strands: 8, shine: [0.3, 0.5] }),
    front: (colour) => tied(colour) + combed([[[70, -226], [-30, -236], [-130, -190], [-186, -110], [-206, -30]], [[60, -180], [0, -150], [-70, -118], [-140, -92], [-200,
      -28]]], colour, { strands: 6, shine: [0.2, 0.5] }),
  },
  long: {
    back: (colour) => behind([[0, -220], [-150, -190], [-232, -60], [-250, 80], [-258, 240], [-236, 420]], colour),
    front: (colour) => curtains(colour, [[-254, 130], [-258, 270], [-232, 410]], [[-204, 130], [-196, 270], [-206, 400]]),
  },
  waves: {
    back: (colour) => behind([[0, -220], [-150, -190], [-232, -60], [-262, 80], [-236, 190], [-276, 300], [-240, 420]], colour),
    front: (colour) => curtains(colour, [[-276, 90], [-246, 190], [-286, 290], [-244, 410]], [[-206, 90], [-180, 190], [-206, 290], [-214, 400]], 9),
  },
  bob: {
    back: (colour) => behind([[0, -220], [-150, -190], [-232, -60], [-246, 80], [-226, 190]], colour),
    front: (colour) =>
      both(combed([[...arc(246, 262, 0, -90), [-256, 100], [-204, 198]], [[0, -200], [-90, -180], [-160, -130], [-190, -60], [-200, 10], [-198, 100], [-180, 186]]], colour,
        { strands: 8, shine: [0.3, 0.5] })) +
      combed([[[-70, -238], [-130, -190], [-176, -130], [-186, -78]], [[70, -238], [130, -190], [176, -130], [186, -78]]], colour, { strands: 13, shine: [0.3, 0.62] }),
  },
  plaits: {
    front: (colour) => both(plait(colour) + tied(colour)),
  },
  crop: {
    front: (colour) => temples(colour) +
      combed([[[96, -214], [150, -236], [206, -180], [224, -110], [216, -44]], [[84, -168], [124, -160], [164, -134], [190, -90], [202, -40]]], colour, { strands: 5,
        shine: [0.3, 0.6] }) +
      combed([[[104, -224], [20, -276], [-110, -268], [-206, -180], [-222, -60]], [[100, -166], [20, -146], [-60, -132], [-136, -116], [-202, -44]]], colour, { strands: 8,
        shine: [0.25, 0.6] }),
  },
  quiff: {
    front: (colour) => temples(colour) +
      combed([[[-190, -88], [-224, -150], [-206, -232], [-110, -276]], [[-78, -154], [-92, -214], [-50, -280], [20, -304]], [[56, -160], [60, -220], [92, -278], [150, -296]],
        [[188, -96], [210, -146], [222, -214], [196, -266]]], colour, { strands: 11, shine: [0.36, 0.66] }),
  },
  tousled: {
    front: (colour) =>
      many([[-60, -30], [-40, 30], [-20, -34], [2, 36], [24, -28], [44, 34], [62, 26]] as const, ([angle, lean]) => {
        const [root, [x, y], [tipX, tipY]] = [214, 246, 280].map((reach) => arc(reach * 0.92, reach, angle, 0, 2)[0]!) as [Point, Point, Point];
        return lock([root, [x, y], [tipX + lean * 0.4, tipY], [tipX + lean, tipY + 10]], [60, 84, 62, 38], colour, 5);
      }) + fringe(colour, [-26, 20, -34, 30, -22, 34, -30, 16, -20]),
  },
  mop: { front: (colour) => fringe(colour, [-6, -8, -8, -8, -8, -8, -8, -8, -8]) },
  curls: {
    back: (colour) => many(range(15), (index) => curl(shaded(colour))([...arc(228, 236, -126 + index * 18, 0, 2)[0]!, 50])),
    front: (colour) =>
      many(range(15), (index) => curl(colour, index % 2 ? 1 : -1)([...arc(232, 240, -98 + index * 14, 0, 2)[0]!, 38 + (index % 3) * 5])) +
      many(range(11), (index) => curl(colour, index % 2 ? -1 : 1)([...arc(192, 192, -76 + index * 15.2, 0, 2)[0]!, 34 + (index % 2) * 6])),
  },
} satisfies Record<string, Style>;
