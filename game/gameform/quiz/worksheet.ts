import { call, Component, instantiate, sineOut, to, type Label, type Node, type Point, type Prefab } from '../../../engine';
import { numberItem } from './cell';
import { EQUALS, type Operator, type Problem } from './problem';

/** In the order of a row. */
const CELLS = { a: 0, operator: 1, b: 2, equals: 3, answer: 4 };
const ANSWER_WIDTH = 168;
const MOVE_SECONDS = 0.2;
/** Rows before and after this many are out of sight, and made when they come into it. */
const IN_SIGHT = 2;
const PALE = 110;
/** Inks: of the questions, of a sign that has changed, and of the count in the margin. */
const PRINT = 0x5b3a2a;
const CHANGED = 0xe8554a;
const COUNT = 0xc9a58c;

/** A row of the worksheet. */
export class examinItem extends Component {
  /** Holds the cells. */
  examinItemLayout!: Node;
  /** In the margin. */
  count!: Label;
}

/** The questions, one below the other; the one that is due stands in the middle of the page. */
export class Worksheet extends Component {
  /** Holds the rows, in a column. */
  examinLayout!: Node;
  examinItem!: Prefab;
  numberItem!: Prefab;
  /** Height of a row. */
  step = 150;
  private problems: readonly Problem[] = [];
  private current = 0;

  fill(problems: readonly Problem[]): void {
    this.examinLayout.destroyChildren();
    this.problems = problems;
    this.current = 0;
    this.examinLayout.y = 0;
    this.showRows();
  }

  change(row: number, operator: Operator): numberItem {
    const cell = this.cell(row, CELLS.operator);
    cell.showSign(operator, CHANGED);
    return cell;
  }

  answerCell(row: number): numberItem {
    return this.cell(row, CELLS.answer);
  }

  /** Where the answer of the row that is due will stand once the sheet has moved on. */
  placeOfAnswer(): Point {
    const way = (this.current + 1) * this.step - this.examinLayout.y;
    return this.answerCell(this.current).node.toWorld({ x: 0, y: way });
  }

  /** Moves on to the next row. A quick answer may come while it still moves: then `moved` runs for the last one only. */
  advance(moved: () => void): void {
    this.current += 1;
    this.showRows();
    this.examinLayout.stopActions();
    this.examinLayout.run(to(MOVE_SECONDS, { y: this.current * this.step }, sineOut), call(moved));
  }

  private cell(row: number, index: number): numberItem {
    return this.examinLayout.children[row]!.getComponent(examinItem)!.examinItemLayout.children[index]!.getComponent(numberItem)!;
  }

  private addRow({ a, operator, b }: Problem, index: number): void {
    const row = instantiate(this.examinItem);
    row.y = -index * this.step;
    const { examinItemLayout: holder, count } = row.getComponent(examinItem)!;
    count.text = String(index + 1);
    count.node.color = COUNT;
    const cells = Object.keys(CELLS).map(() => instantiate(this.numberItem).getComponent(numberItem)!);
    cells[CELLS.answer]!.node.width = ANSWER_WIDTH;
    for (const { node } of cells) holder.addChild(node);
    cells[CELLS.a]!.write(String(a), PRINT);
    cells[CELLS.operator]!.showSign(operator, PRINT);
    cells[CELLS.b]!.write(String(b), PRINT);
    cells[CELLS.equals]!.showSign(EQUALS, PRINT);
    this.examinLayout.addChild(row);
  }

  private showRows(): void {
    const { length } = this.examinLayout.children;
    this.problems.slice(length, this.current + IN_SIGHT + 1).forEach((problem, index) => this.addRow(problem, length + index));
    this.examinLayout.children.forEach((row, index) => {
      row.active = Math.abs(index - this.current) <= IN_SIGHT;
      row.stopActions();
      row.run(to(MOVE_SECONDS, { opacity: index === this.current ? 255 : PALE }));
    });
  }
}
