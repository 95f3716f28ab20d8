import { dice, type Roll } from '../dice';
import { blob, line, type Point } from '../style';
import { many, oval, range, shape, stroke } from '../shapes';
import { Landscape, type Spare } from './landscape';

export interface Looks {
  /** Of a patch, in units. */
  size: number;
  stretch?: number;
  turn?: number;
}

export interface Amount {
  seed: number;
  covers: number;
  spares: readonly Spare[];
}

/** A colour between two others. */
export const mix = (one: string, other: string, part: number): string =>
  `#${[1, 3, 5].map((at) => {
    const [from, to] = [one, other].map((hue) => parseInt(hue.slice(at, at + 2), 16)) as [number, number];
    return Math.round(from + (to - from) * part).toString(16).padStart(2, '0');
  }).join('')}`;
export const lighter = (hue: string, part = 0.35): string => mix(hue, '#fff3dc', part);
export const darker = (hue: string, part = 0.35): string => mix(hue, '#3a1c14', part);

/** A place for something small. Its luck stays with it, so that it looks the same in every grade. */
export interface Spot {
  x: number;
  y: number;
  /** From 0 to 1: the lowest are there first. */
  luck: number;
  roll: Roll;
}

const round = (value: number): number => Math.round(value * 10) / 10;

/** One kind of dirt on one picture: where its patches lie, and what hangs on their edges. */
export class Lay {
  private readonly roll: Roll;
  private readonly land: Landscape;

  constructor(readonly width: number, readonly height: number, readonly size: number, looks: Looks, readonly amount: Amount) {
    const { seed, spares } = amount;
    this.land = new Landscape({ width, height, seed, spares, ...looks, size: looks.size * size });
    this.roll = dice(seed + 0.25);
  }

  /** The edges of its patches, or of their thicker middles: so much `part` of what it covers. */
  edges(part = 1): Point[][] {
    return this.land.contours(this.land.lineFor(this.amount.covers * part));
  }

  /** Path data of the same. */
  patches(part = 1): string {
    return this.edges(part).map(blob).join('');
  }

  /** So much `part` of the places in a grid, a little off its middles. */
  spots(cell: number, part = 1, isWanted: (height: number) => boolean = () => true): Spot[] {
    const step = cell * this.size;
    const columns = Math.ceil(this.width / step);
    return range(columns * Math.ceil(this.height / step)).flatMap((index) => {
      const roll = dice(this.amount.seed * 1000 + index);
      const [x, y] = [((index % columns) + roll(0.05, 0.95)) * step, (Math.floor(index / columns) + roll(0.05, 0.95)) * step];
      const luck = roll();
      return luck < part && this.isFree(x, y) && isWanted(this.land.heightAt(x, y)) ? [{ x, y, luck, roll }] : [];
    });
  }

  /** On the patches, or on their thicker middles. */
  upon(cell: number, part = 1, thick = 1): Spot[] {
    const line = this.land.lineFor(this.amount.covers * thick);
    return this.spots(cell, part, (height) => height > line);
  }

  /** Close to the patches. */
  beside(cell: number, part = 1): Spot[] {
    const { land, amount } = this;
    const [edge, shore] = [land.lineFor(amount.covers), land.lineFor(Math.min(amount.covers * 1.7 + 0.04, 0.95))];
    return this.spots(cell, part, (height) => height < edge * 0.94 && height > shore);
  }

  /** Round drops, with a light on each. */
  drops(spots: readonly Spot[], fill: string, [small, large]: readonly [number, number], light = '#ffffff'): string {
    return many(spots, ({ x, y, roll }) => {
      const r = roll(small, large) * this.size;
      return oval(round(x), round(y), round(r), round(r * 0.9), fill) + oval(round(x - r * 0.3), round(y - r * 0.35), round(r * 0.32), round(r * 0.2), light, 'opacity=".8"');
    });
  }

  private isFree(x: number, y: number): boolean {
    return this.amount.spares.every(([middleX, middleY, halfWidth, halfHeight]) => Math.hypot((x - middleX) / halfWidth, (y - middleY) / halfHeight) > 1.1);
  }

  /** Runs down from the lowest points of patches: `long` in units, where there is much of it. */
  runs(edges: readonly (readonly Point[])[], fill: string, long: readonly [number, number], wide: number): string {
    const lowest = edges.filter(({ length }) => length > 14).flatMap((edge) => edge.filter(([x, y], index) => {
      const near = [-4, -2, 2, 4].map((step) => edge[(index + step + edge.length) % edge.length]!);
      return near.every((other) => other[1] <= y) && near[0]![0] < x && near[3]![0] > x;
    }));
    return many(lowest, ([x, y]) => {
      const half = (wide / 2) * this.size * this.roll(0.7, 1.2);
      const way = this.roll(...long) * this.size * Math.min(1, this.amount.covers * 2);
      if (![0.4, 1].every((part) => this.isFree(x, y + way * part))) return '';
      const end = y + way;
      return shape(`M${x - half * 1.7} ${y - half * 1.8}C${x - half} ${y} ${x - half} ${end - half * 3} ${x - half * 1.15} ${end - half}` +
        `A${half * 1.15} ${half * 1.25} 0 0 0 ${x + half * 1.15} ${end - half}C${x + half} ${end - half * 3} ${x + half} ${y} ${x + half * 1.7} ${y - half * 1.8}Z`, fill);
    });
  }

  /** Light along the edges that face it: a short line inside of each. */
  glints(edges: readonly (readonly Point[])[], hue: string, { inside = 9, wide = 4, opacity = 0.6 } = {}): string {
    return many(edges, (edge) => {
      const lit = edge.map(([x, y], index): Point | null => {
        const [before, after] = [edge.at(index - 2)!, edge[(index + 2) % edge.length]!];
        const [dx, dy] = [after[0] - before[0], after[1] - before[1]];
        const length = Math.hypot(dx, dy) || 1;
        // What is higher lies to the left of the line.
        const [inX, inY] = [dy / length, -dx / length];
        return inX * 0.55 + inY * 0.83 > 0.78 ? [x + inX * inside * this.size, y + inY * inside * this.size] : null;
      });
      return runsOf(lit).filter((run) => run.length > 4).map((run) => stroke(line(run.slice(1, 12)), wide * this.size, hue, `opacity="${opacity}"`)).join('');
    });
  }
}

function runsOf(places: readonly (Point | null)[]): Point[][] {
  const runs: Point[][] = [[]];
  for (const place of places) {
    if (place) runs.at(-1)!.push(place);
    else if (runs.at(-1)!.length > 0) runs.push([]);
  }
  return runs;
}
