import { backOut, Component, hide, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Words } from '../../core/widgets/words';
import type { Face } from './face';

/** Around the words, the tail of the bubble included. */
const PADDING = { width: 96, height: 96 };
const SMALLEST = { width: 180, height: 150 };

/** There is a clip of each length: "lowVoice3". */
type Seconds = 1 | 2 | 3 | 4;
export type Voice = 'lowVoice' | 'middleVoice' | 'highVoice';

/** A bubble for what somebody says. The mouth moves and a voice babbles, in no language: the words stand in the bubble. */
export class Speech extends Component {
  face!: Face;
  words!: Words;
  paper!: Node;
  voice: Voice = 'highVoice';

  /** The name of a text of the level's bundle. Its bubble stays until something else is said, or nothing more. */
  says(text: string, seconds: Seconds = 2, then = (): void => {}): void {
    const { node, face, words } = this;
    this.unscheduleAll();
    node.stopActions();
    words.show(text);
    node.active = true;
    node.opacity = 255;
    this.fit();
    node.scale = 0.4;
    node.run(to(0.25, { scale: 1 }, backOut));
    face.talk();
    Lite.audio?.playAudio(`${this.voice}${seconds}`);
    this.scheduleOnce(() => {
      face.hush();
      then();
    }, seconds);
  }

  fallSilent(): void {
    this.node.run(to(0.2, { opacity: 0 }), hide);
  }

  override onLoad(): void {
    // In another language the words are longer, or shorter.
    this.words.node.events.on('size', this.fit, this);
  }

  private fit(): void {
    const { paper, words } = this;
    const width = Math.max(SMALLEST.width, words.node.width + PADDING.width);
    const height = Math.max(SMALLEST.height, words.node.height + PADDING.height);
    paper.setSize(width, height);
    words.node.x = (paper.scaleX * width) / 2;
    words.node.y = height / 2 + 14;
  }
}
