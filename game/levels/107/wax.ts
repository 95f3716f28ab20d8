import { by, Component, node, part, picture, sineInOut, sineOut, to, type Node, type NodeOptions, type NodeSpec } from '../../../engine';
import { showPicture } from '../../gameform/level/changes';

/** What lies around the first colour, as the others ran into it. */
const VEINS = ['veins1', 'veins2', 'veins3'] as const;
const GROWS = 1;

/** Wax runs out into a pool each time there is some. */
class Pool extends Component {
  override onEnable(): void {
    this.node.scale = 0.2;
    this.node.run(to(GROWS, { scale: 1 }, sineOut));
  }
}
export const pool = part(Pool);

/** What lies over the first colour of some wax: all there is of it where a thing's own picture is that colour. */
export const waxOver = (): NodeSpec[] => [
  ...VEINS.map((name) => picture(name)),
  picture('shine'),
  picture('pattern', { shows: 'pattern1', hidden: true }),
  picture('paint', { shows: 'paint2', hidden: true }),
];

export const wax = (name: string, options: NodeOptions = {}): NodeSpec =>
  node(name, options, [picture('look', { shows: 'wax' }), ...waxOver()]);

/** What stands up catches the light. */
const paler = (colour: number): number =>
  [16, 8, 0].reduce((sum, shift) => {
    const part = (colour >> shift) & 255;
    return sum | (Math.round(part + (255 - part) * 0.42) << shift);
  }, 0);

/** In the order in which they were melted. */
export function colour(lump: Node, [first = 0xffffff, ...others]: readonly number[]): void {
  lump.need('look').color = first;
  lump.need('pattern').color = paler(first);
  for (const [index, name] of VEINS.entries()) {
    const veins = lump.need(name);
    veins.active = others[index] !== undefined;
    veins.color = others[index] ?? first;
  }
}

export function stamp(lump: Node, number: number, isPainted = false): void {
  showPicture(lump.need('pattern'), `pattern${number}`);
  lump.need('pattern').active = true;
  if (isPainted) showPicture(lump.need('paint'), `paint${number}`);
  lump.need('paint').active = isPainted;
}

export function smooth(lump: Node): void {
  lump.need('pattern').active = lump.need('paint').active = false;
}

/** Its colours run round, and the light on it stays where it is: so it lies flat, however it is seen. */
export function swirl(lump: Node, seconds: number): void {
  for (const name of ['look', ...VEINS]) lump.need(name).run(by(seconds, { angle: 720 }, sineInOut));
}
