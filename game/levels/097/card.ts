import { Component, type Node } from '../../../engine';
import { Words } from '../../core/widgets/words';
import { showPicture, turnOver } from '../../gameform/level/changes';
import { vanish } from '../../gameform/level/moves';
import { words, type Word } from './word-texts';

/** Shows a word that is still to be found. */
export class WordCard extends Component {
  thing!: Node;
  text!: Words;
  word: Word | null = null;

  /** Turns over to the next one, and goes when there is none. */
  turnTo(word: Word | null): void {
    this.word = word;
    if (word) turnOver(this.node, () => this.write(word), 0.3);
    else vanish(this.node);
  }

  write(word: Word): void {
    const number = words.indexOf(word);
    this.word = word;
    showPicture(this.thing, `thing${number}`);
    this.text.show(`word${number}`);
  }
}
