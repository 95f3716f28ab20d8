import { backOut, Component, to, type Label } from '../../../engine';

/** One of ten letters to choose from. */
export class LetterTile extends Component {
  text!: Label;

  get letter(): string {
    return this.text.text;
  }

  /** Another letter pops up in its place. */
  write(letter: string, after: number): void {
    const { node } = this;
    node.stopActions();
    this.text.text = letter;
    node.active = true;
    node.scale = 0;
    node.run(to(after, {}), to(0.16, { scale: 1 }, backOut));
  }
}
