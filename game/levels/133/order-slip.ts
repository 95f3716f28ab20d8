import { Component, Label, type Node } from '../../../engine';
import { hop } from '../../gameform/items/feedback';
import type { Recipe } from './recipes';

const COLUMNS = 3;
const CELL = { width: 66, height: 84 };
const ROOM = { width: 226, height: 252 };
/** A few things can be larger. */
const LARGE = 1.4;

/** The order as pictures. What is on the pancake gets a tick. */
export class OrderSlip extends Component {
  private left = new Map<string, number>();

  write(recipe: Recipe): void {
    this.left = new Map(Object.entries(recipe));
    const lines = [...this.left.keys()];
    const rows = Math.ceil(lines.length / COLUMNS);
    const columns = Math.ceil(lines.length / rows);
    const scale = Math.min(LARGE, ROOM.width / columns / CELL.width, ROOM.height / rows / CELL.height);
    for (const line of this.lines) line.active = this.left.has(line.name);
    for (const [index, name] of lines.entries()) {
      const line = this.node.need(name);
      line.scale = scale;
      line.x = ((index % columns) - (columns - 1) / 2) * CELL.width * scale;
      line.y = ((rows - 1) / 2 - Math.floor(index / columns)) * CELL.height * scale - 4;
      this.show(line);
    }
    hop(this.node, 16);
  }

  /** One more of it is on the pancake. Nobody minds more than was ordered. */
  tick(name: string): void {
    const left = this.left.get(name);
    if (left === undefined || left <= 0) return;
    this.left.set(name, left - 1);
    const line = this.node.need(name);
    this.show(line);
    hop(line, 12);
  }

  wants(name: string): boolean {
    return (this.left.get(name) ?? 0) > 0;
  }

  get isMet(): boolean {
    return [...this.left.values()].every((left) => left <= 0);
  }

  /** Points at what is missing. */
  callForRest(): void {
    for (const line of this.lines) if (this.wants(line.name)) hop(line, 18);
  }

  private get lines(): readonly Node[] {
    return this.node.children;
  }

  private show(line: Node): void {
    const left = this.left.get(line.name)!;
    line.need('tick').active = left <= 0;
    line.need('icon').opacity = left > 0 ? 255 : 110;
    line.need('times').getComponent(Label)!.text = left > 1 ? `×${left}` : '';
  }
}
