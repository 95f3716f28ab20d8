import type { Picture } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, blur, down, gradient, inside, line, paint, relief, softShadow, type Point } from '../../../../art/style';
import { flatPiece, height, lines, opening, seen, width } from './view';

/** Around the mouth there is room for the stones and the ladder. */
const ROOM = 70;

const onFloor = (points: readonly Point[]): Point[] => points.map(([x, y]) => seen(x, y, 1));
const floor = flatPiece(...onFloor([[-1, 0], [-1, 1], [1, 1], [1, 0]]));
const farWall = flatPiece(seen(-1, 1), seen(1, 1), seen(1, 1, 1), seen(-1, 1, 1));
const sideWall = (side: number): string => flatPiece(seen(side, 0), seen(side, 1), seen(side, 1, 1), seen(side, 0, 1));

const steps = (count: number): number[] => range(count + 1).map((index) => index / count);
const across = (count: number): number[] => steps(count).map((part) => part * 2 - 1);

const floorGrid = lines(
  ...across(14).map((x) => [seen(x, 0, 1), seen(x, 1, 1)] as const),
  ...steps(16).map((y) => [seen(-1, y, 1), seen(1, y, 1)] as const),
);
const wallGrid = lines(
  ...across(14).map((x) => [seen(x, 1), seen(x, 1, 1)] as const),
  ...[1 / 3, 2 / 3].map((y) => [seen(-1, 1, y), seen(1, 1, y)] as const),
  ...[-1, 1].flatMap((side) => [
    ...steps(16).map((y) => [seen(side, y), seen(side, y, 1)] as const),
    ...[1 / 3, 2 / 3].map((y) => [seen(side, 0, y), seen(side, 1, y)] as const),
  ]),
);
const joints = (d: string, strength: number): string => `<path d="${d}" stroke="#ffffff" stroke-width="2.4" opacity="${strength}"/>`;

// ---- a fish of small stones, which a cat can't take its eyes off

const body = blob(onFloor([[-0.58, 0.62], [-0.4, 0.74], [-0.1, 0.81], [0.16, 0.75], [0.32, 0.655], [0.32, 0.585], [0.16, 0.5], [-0.1, 0.45], [-0.4, 0.5]]));
const tail = blob(onFloor([[0.24, 0.62], [0.42, 0.72], [0.62, 0.79], [0.54, 0.62], [0.62, 0.46], [0.42, 0.53]]));
const fins = blob(onFloor([[-0.2, 0.78], [0, 0.89], [0.2, 0.86], [0.1, 0.74]])) + blob(onFloor([[-0.1, 0.47], [0.06, 0.4], [0.2, 0.42], [0.08, 0.52]]));
const stones = lines(
  ...across(70).map((x) => [seen(x, 0.3, 1), seen(x, 0.95, 1)] as const),
  ...steps(44).map((y) => [seen(-0.8, 0.3 + y * 0.65, 1), seen(0.8, 0.3 + y * 0.65, 1)] as const),
);
const scales = many(range(9), (index) => {
  const [x, y] = [-0.22 + (index % 3) * 0.15 + (index > 2 && index < 6 ? 0.06 : 0), 0.54 + Math.floor(index / 3) * 0.08];
  return stroke(line(onFloor([[x + 0.03, y - 0.035], [x - 0.03, y], [x + 0.03, y + 0.035]])), 6, '#fff0b0', 'opacity=".85"');
});
const [eyeX, eyeY] = seen(-0.42, 0.64, 1);
const bubbles = many([[-0.66, 0.7, 9], [-0.72, 0.79, 7], [-0.67, 0.87, 5]] as const, ([x, y, r]) => {
  const [left, top] = seen(x, y, 1);
  return oval(left, top, r, r * 0.62, '#ffffff', 'opacity=".85"');
});
const fish = shape(tail, down('#ffb35c', '#f2675c')) + shape(fins, '#f2675c') + shape(body, down('#ffd772', '#ffab4a', '#f5793f')) + scales +
  stroke(line(onFloor([[-0.3, 0.5], [-0.26, 0.62], [-0.3, 0.74]])), 6, '#e8602f', 'opacity=".7"') +
  oval(eyeX, eyeY, 13, 9, '#fffaf0') + oval(eyeX - 2, eyeY, 7, 5.5, '#3a2a50') + inside(body + tail + fins, joints(stones, 0.34)) + bubbles;

// ---- the basin

const wave = stroke(line(steps(42).map((part, index) => seen(part * 2 - 1, 1, index % 2 ? 0.08 : 0.24))), 8, '#ffffff', 'opacity=".85"');
const tiles = shape(floor, gradient(['#c4f1ee', '#93dfe4', '#6fcbdb'], { from: [0.2, 0], to: [0.8, 1] })) + joints(floorGrid, 0.55) + fish +
  shape(farWall, down('#7fd3de', '#a8e8ea')) + shape(flatPiece(seen(-1, 1), seen(1, 1), seen(1, 1, 0.33), seen(-1, 1, 0.33)), down('#2f9fb4', '#46b4c4')) + wave +
  shape(sideWall(-1), gradient(['#4fb3c6', '#7fd0da'], { to: [1, 0] })) + shape(sideWall(1), gradient(['#a9ebec', '#d2f8f5'], { to: [1, 0] })) + joints(wallGrid, 0.5);

const rim = (out: number): Point[] => [seen(-1 - out, -out * 0.5), seen(-1 - out, 1 + out), seen(1 + out, 1 + out), seen(1 + out, -out * 0.5)];
const stone = lines(
  ...across(12).flatMap((x) => [[seen(x, 1), seen(x, 1.1)] as const, [seen(x, 0), seen(x, -0.05)] as const]),
  ...steps(9).flatMap((y) => [[seen(-1, y), seen(-1.1, y)] as const, [seen(1, y), seen(1.1, y)] as const]),
);
const [ladderLeft, ladderRight] = [0.5, 0.68].map((x) => [seen(x, 1), seen(x, 1, 0.9)] as const);
const rail = ([[x, top], [, bottom]]: readonly [Point, Point]): string => `M${x} ${top - 12}C${x} ${top - 62} ${x + 4} ${top - 62} ${x + 4} ${top - 10}V${bottom}`;
const metal = (d: string, thick: number): string => stroke(d, thick, '#8fa6b8') + stroke(d, thick * 0.45, '#ffffff');
const ladder = many([0.25, 0.55, 0.85], (part) => {
  const [x, y] = seen(0.5, 1, part);
  return `<g ${softShadow({ y: 4, soft: 2 })}>${bar(x, y - 3, seen(0.68, 1)[0] - x + 6, 8, 4, down('#ffffff', '#a9bccb'))}</g>`;
}) + metal(rail(ladderLeft!), 9) + metal(rail(ladderRight!), 9);

/** Clean, with its stones around it. */
export const basin: Picture = paint(width + ROOM * 2, height + ROOM * 2, `<g transform="translate(${ROOM} ${ROOM})">` +
  `<g ${softShadow({ y: 5, soft: 7, opacity: 0.22 })}><g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#a8764a 0.35' })}>` +
    `<path d="${flatPiece(...rim(0.1))}" fill="${down('#fff6e6', '#ffe9cc')}" stroke="#ffeed6" stroke-width="10" stroke-linejoin="round"/></g></g>` +
  `<path d="${stone}" stroke="#dcb48c" stroke-width="3" opacity=".55"/>${inside(opening, tiles)}` +
  `<path d="${opening}" fill="none" stroke="#2a8fa6" stroke-width="3" opacity=".5"/>${ladder}</g>`, 1.3);

/** The light in it. Dirt lies under this as well, so that one still sees where the walls end. */
export const light: Picture = paint(width, height, inside(opening,
  shape(sideWall(-1), gradient(['#123f58 0.4', '#123f58 0.16'], { to: [1, 0] })) + shape(sideWall(1), '#ffffff', 'opacity=".14"') +
    shape(farWall, down('#123f58 0.34', '#123f58 0.06')) +
    `<g ${blur(5)}>${stroke(lines([seen(-1, 1, 1), seen(1, 1, 1)], [seen(-1, 1, 1), seen(-1, 0, 1)], [seen(1, 1, 1), seen(1, 0, 1)]), 12, '#0f3a50', 'opacity=".4"')}</g>` +
    `<g ${blur(7)}>${stroke(lines([seen(-1, 1), seen(1, 1)], [seen(-1, 1), seen(-1, 0)]), 16, '#0f3a50', 'opacity=".45"')}</g>`), 0.4);

