import { backOut, by, call, sineInOut, to, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { dropIn, follow } from '../../gameform/items/feedback';
import { vanish } from '../../gameform/level/moves';
import type { level96Box } from './box';
import type { Layout } from './layouts';
import { ASIDE, asidePlace, IN_BAR, onBoard, slot } from './places';
import type { Table } from './table';
import type { Tile } from './tiles';

/** A board falls into its place layer by layer. */
const FALL = { height: 700, layer: 0.03 };
const WHIRL = { seconds: 1.6, turn: 720, x: 260, y: 160 };

interface Holders {
  /** The tiles of the running board. */
  map: Node;
  /** The rack, and the tiles in it. */
  boxGroup: Node;
  boxContent: Node;
  /** The tiles that step aside. */
  boxOther3: Node;
}

/** The tiles as the player sees them: whatever the rules do at once, they glide there. */
export class Desk {
  private boxes = new Map<Tile, level96Box>();
  /** With those that are about to leave it. */
  private rack: readonly Tile[] = [];

  constructor(
    private readonly holders: Holders,
    private readonly table: Table,
    private readonly layout: Layout,
    private readonly onTap: (tile: Tile, at: Point) => void,
  ) {}

  /** All at once would hold up the play. Tells whether there are still others to come. */
  layNextLayer(falls: boolean): boolean {
    const { holders, layout, onTap, table } = this;
    const waiting = table.tiles.filter((tile) => !this.boxes.has(tile));
    const lowest = Math.min(...waiting.map(({ spot }) => spot[0]));
    // Within a layer the nearer one lies before the one behind it.
    const layer = waiting.filter(({ spot }) => spot[0] === lowest).sort((a, b) => b.spot[2] - a.spot[2]);
    for (const tile of layer) {
      const [x, y] = onBoard(tile.spot, layout.middle);
      const box = Lite.entity.showEntity<level96Box>('level96Box', holders.map, { x, y, tile, onTap })!;
      if (falls) dropIn(box.node, FALL.height, lowest * FALL.layer);
      this.boxes.set(tile, box);
    }
    return layer.length < waiting.length;
  }

  clear(): void {
    for (const { node } of this.boxes.values()) vanish(node);
    Lite.entity.hideAllEntity('level96Box', true);
  }

  nodeOf(tile: Tile): Node {
    return this.boxes.get(tile)!.node;
  }

  /** Behind its neighbour, or at the end. */
  toRack(tile: Tile, neighbour: Tile | undefined, seconds: number): void {
    const place = neighbour ? this.rack.indexOf(neighbour) + 1 : this.rack.length;
    this.rack = [...this.rack.slice(0, place), tile, ...this.rack.slice(place)];
    this.move(tile, this.holders.boxContent, slot(place), IN_BAR, seconds);
  }

  toBoard(tile: Tile): void {
    this.leaveRack([tile]);
    this.move(tile, this.holders.map, onBoard(tile.spot, this.layout.middle), 1);
  }

  toSide(tile: Tile): void {
    this.leaveRack([tile]);
    const [x, y] = asidePlace(tile.place);
    this.move(tile, this.holders.boxOther3, [x, y], IN_BAR);
    // The second row stands behind the first.
    this.nodeOf(tile).zIndex = -y;
  }

  /** Out of the rack, and nobody's business any more. */
  release(tiles: readonly Tile[]): Node[] {
    this.leaveRack(tiles);
    const nodes = tiles.map((tile) => this.nodeOf(tile));
    for (const tile of tiles) this.boxes.delete(tile);
    return nodes;
  }

  /** The rack closes its gaps and makes room for what stands aside, and the light falls on what is free. */
  settle(): void {
    const { boxGroup } = this.holders;
    this.rack.forEach((tile, index) => {
      const node = this.nodeOf(tile);
      const [x] = slot(index);
      if (node.x !== x) follow(node, () => (node.x = x));
    });
    const x = this.table.aside.length > 0 ? ASIDE.shift : 0;
    if (boxGroup.x !== x) boxGroup.run(to(0.3, { x }, backOut));
    for (const box of this.boxes.values()) box.light();
  }

  /** The tiles fly about, and come back as others. */
  whirl(tiles: readonly Tile[], done: () => void): void {
    const half = WHIRL.seconds / 2;
    for (const [index, tile] of tiles.entries()) {
      const box = this.boxes.get(tile)!;
      const [x, y] = [Math.cos(index * 2.4) * WHIRL.x, Math.sin(index * 2.4) * WHIRL.y];
      box.node.run(
        by(half, { x, y }, sineInOut),
        call(() => box.dress()),
        by(half, { x: -x, y: -y }, sineInOut),
      );
    }
    const { map } = this.holders;
    const end = (): void => {
      map.angle = 0;
      done();
    };
    map.run(to(WHIRL.seconds, { angle: WHIRL.turn }, sineInOut), call(end));
  }

  private leaveRack(tiles: readonly Tile[]): void {
    this.rack = this.rack.filter((tile) => !tiles.includes(tile));
  }

  private move(tile: Tile, holder: Node, [x, y]: readonly [number, number], scale: number, seconds = 0.3): void {
    const node = this.nodeOf(tile);
    // The last three may still be growing.
    node.stopActions();
    follow(node, () => (holder.addChild(node, 0), Object.assign(node, { x, y, scale })), seconds);
  }
}
